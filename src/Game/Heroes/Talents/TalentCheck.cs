namespace Dusmere.Game;

/// <summary>Whether a talent can be learnt now, and why not.</summary>
public enum TalentCheck
{
    Learnable,
    Owned,

    /// <summary>The hero isn't awake, or the talent isn't his.</summary>
    Closed,

    /// <summary>One before it on its path is missing.</summary>
    OutOfReach,
    Unaffordable,
}
