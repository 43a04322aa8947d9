namespace Dusmere.Game;

/// <summary>What becomes of an entry that has more parameters than its function reads.</summary>
public enum Surplus
{
    Refused,

    /// <summary>An error is logged, and the entry works all the same.</summary>
    Reported,

    Ignored,

    /// <summary>They are more of the last parameter.</summary>
    Repeated,
}
