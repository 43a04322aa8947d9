namespace Dusmere.Engine;

/// <summary>
/// Where a line may end: between any two Chinese characters, never before a closing or after an opening mark, never in a word.
/// </summary>
internal static class LineBreaking
{
    private const string NeverFirst = "，。、；：？！）》〉」』】〕］｝”’…—～·％%,.;:?!)]}>+";
    private const string NeverLast = "（《〈「『【〔［｛“‘([{<￥$#";

    /// <summary>Whether the line may be broken between two neighbours.</summary>
    public static bool IsAllowed(in TextItem before, in TextItem after)
    {
        if (after.IsJoined || after.IsOverlay || before.IsOverlay)
        {
            return false;
        }

        if (before.IsSpace)
        {
            return true;
        }

        if (after.IsSpace || IsOneOf(NeverFirst, after.Character) || IsOneOf(NeverLast, before.Character))
        {
            return false;
        }

        return !(IsWord(before.Character) && IsWord(after.Character));
    }

    private static bool IsOneOf(string marks, int character) => character is > 0 and < 0xFFFF && marks.Contains((char)character);

    /// <summary>Letters and digits of scripts that write words; a picture beside a number belongs to it.</summary>
    private static bool IsWord(int character) => character is -1 or (> ' ' and < 0x2E80);
}
