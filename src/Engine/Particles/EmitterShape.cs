namespace Dusmere.Engine;

/// <summary>Where in an emitter particles begin.</summary>
public enum EmitterShape
{
    Point,

    /// <summary>Anywhere in an ellipse.</summary>
    Disc,

    /// <summary>On the edge of an ellipse.</summary>
    Ring,

    /// <summary>Anywhere in a rectangle.</summary>
    Box,
}
