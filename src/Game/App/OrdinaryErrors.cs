namespace Dusmere.Game;

/// <summary>What ordinary play logs as an error although nothing is wrong. Every other error fails a test, a picture or a script.</summary>
public static class OrdinaryErrors
{
    public static readonly string[] All =
    [
        // A hero's record is made.
        "Init chapter ",
    ];
}
