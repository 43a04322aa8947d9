namespace Dusmere.Game;

/// <summary>What ordinary play logs as an error although nothing is wrong. Every other error fails a test, a picture or a script.</summary>
public static class OrdinaryErrors
{
    public static readonly string[] All =
    [
        // A hero's record is made.
        "Init chapter ",

        // The tables hold too few cards of a class and level, or too few stories; the draw makes do without.
        "can not get drop card!",
        "There is NO MORE RandomEvent Config",
        "random event is zero",
    ];
}
