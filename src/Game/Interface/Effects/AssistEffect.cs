namespace Dusmere.Game;

using Dusmere.Engine;

/// <summary>An effect that a figure shows while it has a buff.</summary>
[Authored]
public sealed class AssistEffect
{
    public int BuffId { get; set; }

    /// <summary>Where on the body it plays.</summary>
    public int PosType { get; set; }

    public string EffectName { get; set; } = "";
}
