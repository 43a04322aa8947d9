/*
 * Replaces the longest known word at each position and copies what the table doesn't hold. The
 * constructor fills the table once, and Convert only reads it.
 */
namespace Dusmere.ContentBuilder;

using System;
using System.Collections.Generic;
using System.Linq;
using System.Text;

/// <summary>Turns simplified Chinese into traditional by a table of signs and words.</summary>
internal sealed class Traditional
{
    private readonly Dictionary<string, string> words = [];
    private readonly Dictionary<string, string>.AlternateLookup<ReadOnlySpan<char>> lookup;
    private readonly int longest;

    public Traditional(IEnumerable<string> lines)
    {
        foreach (string pair in lines
            .Where(line => !line.StartsWith('#'))
            .SelectMany(line => line.Split(' ', StringSplitOptions.RemoveEmptyEntries)))
        {
            // "ab" turns a into b; words of several signs need the form "ab=cd".
            string[] sides = pair.Contains('=') ? pair.Split('=') : [pair[..1], pair[1..]];
            words[sides[0]] = sides[1];
        }

        // An empty table gives 0, and Convert then returns its text unchanged.
        longest = words.Keys.Select(word => word.Length).DefaultIfEmpty().Max();
        lookup = words.GetAlternateLookup<ReadOnlySpan<char>>();
    }

    public string Convert(string text)
    {
        var result = new StringBuilder(text.Length);
        for (int i = 0; i < text.Length;)
        {
            int length = Math.Min(longest, text.Length - i);
            string? other = null;
            // With "aA" and "ab=XY" in the table, "aba" becomes "XYA": two signs match first, then
            // the one that is left.
            while (length > 0 && !lookup.TryGetValue(text.AsSpan(i, length), out other))
            {
                length--;
            }

            result.Append(other ?? text[i].ToString());
            // Without a match length is 0, yet the loop must still move on by one sign.
            i += Math.Max(length, 1);
        }

        return result.ToString();
    }
}
