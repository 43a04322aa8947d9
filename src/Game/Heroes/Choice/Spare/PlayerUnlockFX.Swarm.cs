namespace Dusmere.Game;

using Dusmere.Engine;

/// <summary>Asks every hero on a stage for his swarm of butterflies.</summary>
public sealed class EffectEventLoadButterFly : BaseEvent;

public sealed partial class PlayerUnlockFX
{
    /// <summary>The swarm lives beside the figure, so that it does not turn with him.</summary>
    public void LoadButterFly()
    {
        if (Templates.Current.Find("FXprefabs/EffectsButterfly")?.Make("EffectsButterfly", Object) is { } swarm)
        {
            swarm.SetParent(Object.Parent);
            swarm.GetAllBelow<ButterFly>().ForEach(flyer => flyer.target = Object);
            AtEnd(swarm.Destroy);
        }
    }

    protected override void OnCreated() => this.Listen<EffectEventLoadButterFly>(LoadButterFly);
}
