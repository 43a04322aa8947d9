namespace Dusmere.Game;

/// <summary>How much is let through: the higher, the more.</summary>
public enum LogLevel
{
    Exception = 0,
    Error = 1,
    Assert = 2,
    Warning = 3,
    Log = 4,
    Combat = 5,
}
