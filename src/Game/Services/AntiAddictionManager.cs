namespace Dusmere.Game;

/// <summary>Knows whether the player's time counts at the moment: not while the window is in the background or the opening film runs.</summary>
public sealed class AntiAddictionManager : Singleton<AntiAddictionManager>
{
    /// <summary>Set once the first film is over or was left out.</summary>
    public bool IsInit { get; set; }

    /// <summary>While it is set, the back key does nothing.</summary>
    public bool PauseCountTime { get; private set; }

    public void PauseCount() => PauseCountTime = true;

    public void ResumeCount() => PauseCountTime = false;
}
