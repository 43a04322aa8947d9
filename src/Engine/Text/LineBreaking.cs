namespace Dusmere.Engine;

using System;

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

    /// <summary>Whether a line holds a single sign, perhaps with marks beside it.</summary>
    public static bool IsLoneSign(ReadOnlySpan<TextItem> line)
    {
        int signs = 0;
        for (int i = 0; i < line.Length && signs < 2; i++)
        {
            signs += IsMark(line[i]) ? 0 : 1;
        }

        return signs == 1;
    }

    private static bool IsMark(in TextItem item) =>
        item.IsSpace || item.IsOverlay || IsOneOf(NeverFirst, item.Character) || IsOneOf(NeverLast, item.Character);

    private static bool IsOneOf(string marks, int character) => character is > 0 and < 0xFFFF && marks.Contains((char)character);

    /// <summary>Letters and digits of scripts that write words; a picture beside a number belongs to it.</summary>
    private static bool IsWord(int character) => character is -1 or (> ' ' and < 0x2E80);
}
