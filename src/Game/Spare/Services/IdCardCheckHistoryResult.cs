namespace Dusmere.Game;

/// <summary>What the account remembers of a name and a number.</summary>
public enum IdCardCheckHistoryResult
{
    Match = 0,
    NotMatch = 1,
    DontHave = 2,
}
