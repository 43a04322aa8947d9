/*
 * Names the operators that a condition text may use, from "<" to "!#".
 */
namespace Dusmere.Game;

public enum IntentionContrast
{
    Smaller = 0,
    SmallerOrEqual = 1,
    Equal = 2,
    GreaterOrEqual = 3,
    Greater = 4,
    Notequal = 5,
    StrContain = 6,
    StrNotContain = 7,
}
