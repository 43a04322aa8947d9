/*
 * Cuts a file into descriptions and hands their lines to whoever reads them. Split keeps blank
 * lines and comments in Text, and ForEachLine skips them only when reading, so a position in Text
 * still leads back to the line of the file. Readers just throw FormatException, and ForEachLine
 * adds the place.
 */
namespace Dusmere.ContentBuilder;

using System;
using System.Collections.Generic;
using System.Text;

/// <summary>The description of one sound, cut out of its file.</summary>
internal sealed record SoundText(Place Place, string Kind, string Name, string Text)
{
    /// <summary>Splits a file at its headings ("sound", "tune", "music", "instrument" at the beginning of a line).</summary>
    public static List<SoundText> Split(string file, string content, Report report)
    {
        var found = new List<SoundText>();
        var text = new StringBuilder();
        (int Line, string Kind, string Name)? heading = null;
        string[] lines = content.Split('\n');
        // One round more than there are lines, so that the last description is closed as well.
        for (int i = 0; i <= lines.Length; i++)
        {
            string line = i < lines.Length ? lines[i].TrimEnd() : "";
            if (i == lines.Length || (line.Length > 0 && !char.IsWhiteSpace(line[0]) && line[0] != '#'))
            {
                if (heading is { } last)
                {
                    found.Add(new SoundText(new Place(file, last.Line), last.Kind, last.Name, text.ToString()));
                }

                string[] words = line.Split(' ', StringSplitOptions.RemoveEmptyEntries);
                // A wrong heading leaves null, so the indented lines below it are gathered but
                // dropped at the next heading.
                heading = words is ["sound" or "tune" or "music" or "instrument", _] ? (i + 1, words[0], words[1]) : null;
                if (i < lines.Length && heading is null)
                {
                    report.Error(
                        new Place(file, i + 1),
                        "write \"sound\", \"tune\", \"music\" or \"instrument\" and a name; what belongs to it is indented");
                }

                text.Clear();
            }
            else
            {
                text.Append(line).Append('\n');
            }
        }

        return found;
    }

    /// <summary>Goes through the words of every line that says something; what goes wrong gets its file and line.</summary>
    public void ForEachLine(Action<string[], string> read)
    {
        string[] lines = Text.Split('\n');
        for (int i = 0; i < lines.Length; i++)
        {
            // Only a "#" after a space begins a comment here, so one inside a word, as in "F#4",
            // stays.
            string line = lines[i].Split(" #")[0].Trim();
            if (line.Length == 0 || line[0] == '#')
            {
                continue;
            }

            try
            {
                read(line.Split(' ', StringSplitOptions.RemoveEmptyEntries), line);
            }
            catch (FormatException problem)
            {
                throw new MistakeException(Place with { Line = Place.Line + i + 1 }, problem.Message);
            }
        }
    }
}
