namespace Dusmere.Game;

using Dusmere.Engine;

public sealed partial class PlayerUnlockFX
{
    /// <summary>The swarm stands beside the figure, so that it doesn't turn with him, and goes when he goes.</summary>
    public void LoadButterFly(EffectEventLoadButterFly e)
    {
        if (Templates.Current.Find("FXprefabs/EffectsButterfly")?.Copy(Object.Parent) is { } swarm)
        {
            swarm.Name = "EffectsButterfly";
            swarm.Position = Object.Position;
            swarm.GetAllBelow<ButterFly>().ForEach(butterfly => butterfly.target = Object);
            AtEnd(() => swarm.OrNone()?.Destroy());
        }
    }

    protected override void OnStarted() => this.Listen<EffectEventLoadButterFly>(LoadButterFly);
}
