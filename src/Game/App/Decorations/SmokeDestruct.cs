namespace Dusmere.Game;

using Dusmere.Engine;

/// <summary>Ends its object after a while.</summary>
public sealed class SmokeDestruct : Component
{
    public float killtime { get; set; } = 5;

    protected override void OnStarted() => Object.Destroy(killtime);
}
