namespace Dusmere.Simulator;

/// <summary>When the player plays the cards that were added to his deck.</summary>
public enum Habit
{
    /// <summary>Like any other card: by what its preview promises.</summary>
    Weigh,
    First,
    Early,
    Late,
}
