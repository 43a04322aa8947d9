namespace Dusmere.Game;

/// <summary>Acts each time it is switched on, and switches itself off again.</summary>
public abstract class OneShotSwitch<T> : RefSingleton<T>
    where T : OneShotSwitch<T>
{
    protected abstract void Act();

    protected sealed override void OnEnabled()
    {
        Act();
        Enabled = false;
    }
}
