namespace Dusmere.Game;

using Dusmere.Engine;

/// <summary>A curve that is found by its name.</summary>
[Authored]
public sealed class CustomAnimationCurve
{
    public string CurName { get; set; } = "";

    public Curve? Curve { get; set; }
}
