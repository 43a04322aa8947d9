namespace Dusmere.Engine;

/// <summary>What a <see cref="TweenAnimation"/> changes.</summary>
public enum TweenKind
{
    /// <summary>The place: measured from the anchor for interface objects, within the parent for others.</summary>
    Move,
    WorldMove,

    /// <summary>Degrees; more than half a turn goes all the way round.</summary>
    Turn,
    Scale,

    /// <summary>Transparency of the alpha group, or of the object's own picture or text.</summary>
    Fade,
    Color,

    /// <summary>The shown part of an image, or the value of a slider as a part of its way.</summary>
    Fill,

    /// <summary>Through all points.</summary>
    Path,
    PunchMove,
    PunchTurn,
    PunchScale,
    ShakeMove,
    ShakeTurn,
    ShakeScale,
}
