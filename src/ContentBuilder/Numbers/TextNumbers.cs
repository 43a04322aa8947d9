namespace Dusmere.ContentBuilder;

using System.Collections.Generic;
using System.IO;
using System.Linq;
using System.Text;
using System.Text.RegularExpressions;
using Dusmere.ProtoConfig;

/// <summary>
/// What {damage} in a text stands for: the number of the row that names the text. For a card it becomes {1}, which the game fills
/// with the value of the moment. Any text may show another row's number, {buff_keen.damage}.
/// </summary>
internal sealed partial class TextNumbers(RowNumbers numbers, BuildContext context)
{
    // The tables' step leaves the answers here for the texts' step.
    private const string Answers = ".stamps/TextNumbers";

    private readonly Dictionary<(string Text, string Name), (string Value, TableRow Row)> bound = [];

    public static string FileIn(BuildContext context) => Path.Combine(context.Output, Answers);

    /// <summary>The texts of a language with their numbers in them.</summary>
    public static Dictionary<string, TextEntry> Fill(Dictionary<string, TextEntry> texts, BuildContext context)
    {
        var values = File.ReadLines(FileIn(context))
            .Select(line => line.Split('\t'))
            .ToDictionary(cells => (cells[0], cells[1]), cells => cells[2]);
        return texts.ToDictionary(text => text.Key, text => text.Value with
        {
            Text = Shown().Replace(text.Value.Text, shown => values.GetValueOrDefault((text.Key, shown.Groups[1].Value), shown.Value)),
        });
    }

    /// <summary>Gives a text the numbers of a row that names it.</summary>
    /// <returns>What is wrong.</returns>
    public IEnumerable<string> Bind(string key, TableRow row)
    {
        // A medicine in a shop may just repeat the text of its skill.
        if (row.Numbers.Count == 0 && row.Row is not NewCard)
        {
            yield break;
        }

        foreach (string name in NamesIn(key).Where(name => !name.Contains('.')))
        {
            if (!row.Numbers.TryGetValue(name, out string? value))
            {
                bound.TryAdd((key, name), ("?", row));
                yield return $"the text \"{key}\" shows {{{name}}}, but the row has no such number"
                    + Spelling.Choices(name, row.Numbers.Keys);
                continue;
            }

            value = row.Row is NewCard ? $"{{{row.Numbers.IndexOf(name) + 1}}}" : value;
            if (!bound.TryAdd((key, name), (value, row)) && bound[(key, name)] is { Value: not "?" } first && first.Value != value)
            {
                string what = row.Row is NewCard ? "place among the numbers" : "value";
                yield return $"the text \"{key}\" is shared with {first.Row.Place}, where \"{name}\" has another {what}";
            }
        }
    }

    /// <summary>Once all rows have bound their texts.</summary>
    public void Write(bool areTablesWhole)
    {
        var lines = new StringBuilder();
        foreach (var (key, entry) in context.Assets.Texts)
        {
            foreach (string name in NamesIn(key))
            {
                if ((bound.TryGetValue((key, name), out var own) ? own.Value : numbers.Borrow(name)) is { } value)
                {
                    lines.Append($"{key}\t{name}\t{value}\n");
                }
                else if (areTablesWhole)
                {
                    context.Report.Error(
                        entry.Place,
                        name.Contains('.')
                            ? $"no row has the number {{{name}}}"
                            : $"the text shows {{{name}}}, but no row with numbers names the text");
                }
            }
        }

        context.WriteAtOnce(Answers, Encoding.UTF8.GetBytes(lines.ToString()));
    }

    private IEnumerable<string> NamesIn(string key) =>
        context.Assets.Texts.TryGetValue(key, out var entry)
            ? Shown().Matches(entry.Text).Select(shown => shown.Groups[1].Value).Distinct()
            : [];

    [GeneratedRegex(@"\{([A-Za-z][A-Za-z0-9_.]*)\}")]
    private static partial Regex Shown();
}
