namespace Dusmere.ContentBuilder;

using System;
using System.Collections.Generic;
using System.Linq;

/// <summary>The written form of a cell: a single value, or parts between separators. Columns.txt explains the notation.</summary>
/// <returns>Everything that is wrong with the text.</returns>
internal delegate IEnumerable<string> Form(string text, TableRow row);

/// <summary>Reads the notation of forms.</summary>
internal sealed class FormParser(Func<string, Form> findWord)
{
    // The outermost separator first: a cell is cut at bars, its parts at semicolons, and so on.
    private const string Separators = "|;:-\\";

    public Form Parse(string notation)
    {
        foreach (char separator in Separators.Where(notation.Contains))
        {
            return Parts(notation, separator);
        }

        var word = findWord(notation.TrimEnd('?'));
        return notation.EndsWith('?') ? (text, row) => text is "0" or "-1" or "NULL" ? [] : word(text, row) : word;
    }

    private Form Parts(string notation, char separator)
    {
        string[] words = notation.Split(separator);
        string last = words[^1];
        bool repeats = last is "..." or "floors" || int.TryParse(last, out _);
        Form[] forms = [.. words[..(repeats ? ^1 : ^0)].Select(Parse)];
        return (text, row) =>
        {
            string[] parts = text.Split(separator);
            int wanted = last switch
            {
                "..." => Math.Max(parts.Length, forms.Length),
                "floors" => row["sceneLevel"].Split(';').Length,
                _ => repeats ? int.Parse(last) : forms.Length,
            };

            if (parts.Length == wanted)
            {
                return parts.SelectMany((part, i) => forms[Math.Min(i, forms.Length - 1)](part, row));
            }

            string found = $"\"{text}\" has {parts.Length} {(parts.Length == 1 ? "part" : "parts")} between \"{separator}\"";
            return [last == "floors" ? $"{found}, for {wanted} floors" : $"{found} and needs {wanted}: {notation}"];
        };
    }
}
