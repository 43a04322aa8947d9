/*
 * Turns a notation such as "int;>=int" into a Form, the function that reads cells of that shape.
 * Parse looks for the outermost separator and leaves the cutting to Parts, which calls Parse again
 * for the pieces; a piece without separators is a word for findWord. All this happens when the
 * form is made, before it reads any cell.
 */
namespace Dusmere.ContentBuilder;

using System;
using System.Collections.Generic;
using System.Globalization;
using System.Linq;

/// <summary>Reads the notation of forms.</summary>
internal sealed class FormParser(Func<string, Form> findWord, NamedLists lists)
{
    // The outermost separator first: a cell is cut at bars, its parts at semicolons, and so on.
    private const string Separators = "|;:-\\";
    private const string NotLess = ">=";

    public Form Parse(string notation)
    {
        foreach (char separator in Separators.Where(notation.Contains))
        {
            return Parts(notation, separator);
        }

        var word = findWord(notation.Replace(NotLess, "").TrimEnd('?'));
        // With "?" these three texts pass before the word sees them, even if it would refuse them.
        return notation.EndsWith('?') ? (text, row) => text is "0" or "-1" or "NULL" ? new(text) : word(text, row) : word;
    }

    private Form Parts(string notation, char separator)
    {
        string[] words = notation.Split(separator);
        string last = words[^1];
        // The last word can say how many instead of what: "int;3" wants three numbers, "int;..."
        // at least one, and "floors" as many as the row's sceneLevel has. The form before it then
        // serves for all further parts.
        bool repeats = last is "..." or "floors" || int.TryParse(last, out _);
        Form[] forms = [.. words[..(repeats ? ^1 : ^0)].Select(Parse)];
        int upperBound = Array.FindIndex(words, word => word.StartsWith(NotLess, StringComparison.Ordinal));
        return (text, row) =>
        {
            // The entries of a named list replace its name before the parts are counted, and so
            // end up in the cell.
            string[] parts = repeats ? [.. text.Split(separator).SelectMany(lists.Spread)] : text.Split(separator);
            int wanted = last switch
            {
                "..." => Math.Max(parts.Length, forms.Length),
                "floors" => row["sceneLevel"].Split(';').Length,
                _ => repeats ? int.Parse(last) : forms.Length,
            };

            if (parts.Length != wanted)
            {
                string found = $"\"{text}\" has {parts.Length} {(parts.Length == 1 ? "part" : "parts")} between \"{separator}\"";
                return new(text, last == "floors" ? $"{found}, for {wanted} floors" : $"{found} and needs {wanted}: {notation}");
            }

            var reading = Reading.Join(separator.ToString(), parts.Select((part, i) => forms[Math.Min(i, forms.Length - 1)](part, row)));
            return upperBound > 0 && Size(parts[upperBound]) < Size(parts[upperBound - 1])
                ? reading with { Faults = reading.Faults.Append($"\"{text}\" is no range: write it from low to high") }
                : reading;
        };
    }

    /// <summary>
    /// Null for what is neither number nor date. A comparison with null is false, so such bounds
    /// are not called reversed.
    /// </summary>
    private static double? Size(string bound) =>
        double.TryParse(bound, CultureInfo.InvariantCulture, out double number) ? number : FormWords.Date(bound)?.Ticks;
}
