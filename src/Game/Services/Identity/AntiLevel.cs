namespace Dusmere.Game;

/// <summary>Which of the market's limits apply to the player.</summary>
public enum AntiLevel
{
    None = 0,
    AdultMode = 1,
    NotAdult = 2,
    GuestMode = 3,
}
