/*
 * Reads one file of texts into a dictionary that the caller shares between files, so a key must be
 * unique across all of them. A bad line is reported and skipped, and reading goes on.
 */
namespace Dusmere.ContentBuilder;

using System.Collections.Generic;
using System.IO;

/// <summary>Authored texts: lines of the form key = "value", with # before a remark.</summary>
internal static class TextFile
{
    public static void Read(string file, Dictionary<string, TextEntry> texts, Report report)
    {
        int number = 0;
        foreach (string line in File.ReadLines(file))
        {
            number++;
            var place = new Place(file, number);
            if (string.IsNullOrWhiteSpace(line) || line.StartsWith('#'))
            {
                continue;
            }

            int sign = line.IndexOf('=');
            string key = sign < 0 ? "" : line[..sign].Trim();
            string value = line[(sign + 1)..].Trim();
            // A lone quote would be both first and last sign, hence the least length of 2. Without
            // an equals sign the key is empty and fails here too.
            if (key.Length == 0 || value.Length < 2 || value[0] != '"' || value[^1] != '"')
            {
                report.Error(place, "a text is written as key = \"value\" on one line, with \\n for a new line");
            }
            else if (!texts.TryAdd(key, new TextEntry(place, value[1..^1])))
            {
                // The entry that was read first stays.
                report.Error(place, $"the text \"{key}\" stands already in {texts[key].Place}");
            }
        }
    }
}

internal sealed record TextEntry(Place Place, string Text);
