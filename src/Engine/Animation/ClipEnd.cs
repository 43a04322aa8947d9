namespace Dusmere.Engine;

/// <summary>What follows the end of a clip.</summary>
public enum ClipEnd
{
    /// <summary>The model goes back to its resting state.</summary>
    Rest,
    Loop,

    /// <summary>The last picture stays.</summary>
    Hold,
}
