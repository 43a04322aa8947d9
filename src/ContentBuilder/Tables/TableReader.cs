namespace Dusmere.ContentBuilder;

using System;
using System.Collections.Generic;
using System.Globalization;
using System.IO;
using System.Linq;
using System.Text.RegularExpressions;
using Dusmere.Game;
using Dusmere.ProtoConfig;

/// <summary>
/// Reads the authored rows of one table. An entry named "default" gives the columns that the rows below it leave out:
/// those of its own file, or of the whole table when it stands in a file "default.yaml". There, {name} stands for what
/// the row has in column "name", and {key} for its key. "like: 101" takes over the columns of an earlier row.
/// </summary>
internal sealed partial class TableReader(RowType type, Report report)
{
    private const string Default = "default";
    private const string Like = "like";

    private readonly Dictionary<string, TableRow> rows = [];

    public IReadOnlyList<TableRow> Read(IEnumerable<string> files)
    {
        IReadOnlyDictionary<string, YamlEntry> tableDefaults = new Dictionary<string, YamlEntry>();
        foreach (string file in files.OrderBy(file => Path.GetFileName(file) == Default + ".yaml" ? 0 : 1))
        {
            var entries = new YamlFile(file, report).Read();
            if (type.KeyCount == 0)
            {
                AddRow("", new YamlEntry("", new Place(file, 1), null, entries, null), tableDefaults, []);
                continue;
            }

            var defaults = tableDefaults;
            foreach (var entry in entries)
            {
                if (entry.Key == Default)
                {
                    defaults = Merge(defaults, entry);
                }
                else if (type.KeyCount == 1)
                {
                    AddRow(entry.Key, entry, defaults, [entry.Key]);
                }
                else
                {
                    foreach (var inner in entry.Entries ?? [])
                    {
                        AddRow(entry.Key + "/" + inner.Key, inner, defaults, [entry.Key, inner.Key]);
                    }
                }
            }

            if (Path.GetFileName(file) == Default + ".yaml")
            {
                tableDefaults = defaults;
            }
        }

        return [.. rows.Values];
    }

    private void AddRow(string key, YamlEntry entry, IReadOnlyDictionary<string, YamlEntry> defaults, string[] keys)
    {
        var own = OwnCells(entry);
        var cells = Complete(own, key, defaults);
        var row = type.Create();
        for (int i = 0; i < keys.Length; i++)
        {
            if (!type.SetKey(row, i, keys[i]))
            {
                report.Error(entry.Place, $"the key of {type.Name} is a whole number, not \"{keys[i]}\"");
            }
        }

        foreach (var cell in cells.Values)
        {
            Fill(row, cell);
        }

        if (!rows.TryAdd(key, new TableRow(row, key, entry.Place, cells, own)))
        {
            report.Error(entry.Place, $"{type.Name} {key} stands already in {rows[key].Place}");
        }
    }

    private Dictionary<string, YamlEntry> OwnCells(YamlEntry entry)
    {
        IReadOnlyDictionary<string, YamlEntry> model = new Dictionary<string, YamlEntry>();
        if (entry.Entries?.FirstOrDefault(cell => cell.Key == Like) is { } like)
        {
            if (rows.TryGetValue(like.Text ?? "", out var row))
            {
                model = row.OwnCells;
            }
            else
            {
                report.Error(like.Place, $"no row {like.Text} stands above this one" + Spelling.Hint(like.Text ?? "", rows.Keys));
            }
        }

        var own = Merge(model, entry);
        own.Remove(Like);
        return own;
    }

    private static Dictionary<string, YamlEntry> Complete(Dictionary<string, YamlEntry> own, string key, IReadOnlyDictionary<string, YamlEntry> defaults)
    {
        var cells = new Dictionary<string, YamlEntry>(own);
        foreach (var (name, cell) in defaults)
        {
            cells.TryAdd(name, cell.Text?.Contains('{') == true ? cell with { Text = Placeholder().Replace(cell.Text, Fill) } : cell);
        }

        return cells;

        string Fill(Match found) => found.Groups[1].Value is var name && name == "key" ? key : own.GetValueOrDefault(name)?.Text ?? "";
    }

    private static Dictionary<string, YamlEntry> Merge(IReadOnlyDictionary<string, YamlEntry> cells, YamlEntry entry)
    {
        var merged = new Dictionary<string, YamlEntry>(cells);
        foreach (var cell in entry.Entries ?? [])
        {
            merged[cell.Key] = cell;
        }

        return merged;
    }

    [GeneratedRegex(@"\{(\w+)\}")]
    private static partial Regex Placeholder();

    private void Fill(IRow row, YamlEntry cell)
    {
        if (type.Column(cell.Key) is not { } column)
        {
            report.Error(cell.Place, $"{type.Name} has no column \"{cell.Key}\"" + Spelling.Hint(cell.Key, type.Columns));
            return;
        }

        switch (column.GetValue(row))
        {
            case List<string> texts when cell.Items != null:
                texts.AddRange(cell.Items.Select(item => item.Text ?? ""));
                break;
            case List<IntentionCondition> conditions when cell.Items != null:
                conditions.AddRange(cell.Items.Select(Condition));
                break;
            case int when int.TryParse(cell.Text, NumberStyles.AllowLeadingSign, CultureInfo.InvariantCulture, out int number):
                column.SetValue(row, number);
                break;
            case float when float.TryParse(cell.Text, NumberStyles.Float, CultureInfo.InvariantCulture, out float number):
                column.SetValue(row, number);
                break;
            case string or null when cell.Entries == null && cell.Items == null:
                column.SetValue(row, cell.Text);
                break;
            default:
                report.Error(cell.Place, $"column \"{cell.Key}\" holds {Describe(column.PropertyType)}, not \"{cell.Text}\"");
                break;
        }
    }

    private static IntentionCondition Condition(YamlEntry entry)
    {
        var condition = new IntentionCondition();
        condition.conditionParams.AddRange((entry.Items ?? [entry]).Select(item => item.Text ?? ""));
        return condition;
    }

    private static string Describe(Type type) =>
        type == typeof(int) ? "a whole number" : type == typeof(float) ? "a number" : type == typeof(string) ? "a text" : "a list in [ ]";
}
