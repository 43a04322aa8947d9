namespace Dusmere.ContentBuilder;

using System;
using System.Collections.Generic;
using System.IO;
using System.Linq;

/// <summary>
/// Reads the authored rows of one table. An entry named "default" gives the columns that the rows below it leave out:
/// those of its own file, or of the whole table when it stands in a file "default.yaml". There, {name} stands for what
/// the row has in column "name", and {key} for its key. "like: 101" takes over the columns of an earlier row,
/// and each of its numbers.
/// </summary>
internal sealed class TableReader(RowType type, Report report)
{
    private const string Default = "default";
    private const string Like = "like";
    private const string Key = "key";

    private readonly Dictionary<string, TableRow> rows = [];

    /// <summary>False when a file could not be read.</summary>
    public bool IsWhole { get; private set; } = true;

    public IReadOnlyList<TableRow> Read(IEnumerable<string> files)
    {
        Dictionary<string, YamlEntry> tableDefaults = [];
        foreach (string file in files.OrderBy(file => !IsDefaultFile(file)))
        {
            if (new YamlFile(file, report).Read() is not { } entries)
            {
                IsWhole = false;
            }
            else if (type.KeyCount == 0)
            {
                AddRow(new YamlEntry("", new Place(file, 1), null, entries, null), tableDefaults);
            }
            else
            {
                var defaults = ReadRows(entries, tableDefaults);
                tableDefaults = IsDefaultFile(file) ? defaults : tableDefaults;
            }
        }

        return [.. rows.Values];
    }

    private static bool IsDefaultFile(string file) => Path.GetFileName(file) == Default + ".yaml";

    /// <summary>Gives the defaults that hold at the end of the file.</summary>
    private Dictionary<string, YamlEntry> ReadRows(IReadOnlyList<YamlEntry> entries, Dictionary<string, YamlEntry> defaults)
    {
        foreach (var entry in entries)
        {
            if (entry.Key == Default)
            {
                defaults = Merge(defaults, entry);
                var columns = defaults.Values.SelectMany(cell => Placeholders.In(cell.Text ?? "")).Where(name => name != Key);
                report.Errors(entry.Place, "", columns.Where(name => type.Column(name) == null).Select(NoColumn));
            }
            else if (type.KeyCount == 1)
            {
                AddRow(entry, defaults, entry.Key);
            }
            else
            {
                foreach (var inner in Below(entry))
                {
                    AddRow(inner, defaults, entry.Key, inner.Key);
                }
            }
        }

        return defaults;
    }

    private void AddRow(YamlEntry entry, Dictionary<string, YamlEntry> defaults, params string[] keys)
    {
        string key = string.Join('/', keys);
        var row = type.Create();
        if (!keys.Index().All(part => type.SetKey(row, part.Index, part.Item)))
        {
            report.Error(entry.Place, $"the key of {type.Name} is a whole number, not \"{key}\"");
            return;
        }

        var own = Merge(ModelOf(entry), entry);
        var cells = Complete(own, key, entry.Place, defaults);
        if (!rows.TryAdd(key, new TableRow(row, key, entry.Place, cells, own)))
        {
            report.Error(entry.Place, $"{type.Name} {key} stands already in {rows[key].Place}");
        }
    }

    private IReadOnlyDictionary<string, YamlEntry> ModelOf(YamlEntry entry)
    {
        if (entry.Entries?.FirstOrDefault(cell => cell.Key == Like) is { } like)
        {
            if (rows.TryGetValue(like.Text ?? "", out var row))
            {
                return row.OwnCells;
            }

            report.Error(like.Place, $"no row {like.Text} stands above this one" + Spelling.Hint(like.Text ?? "", rows.Keys));
        }

        return new Dictionary<string, YamlEntry>();
    }

    // A default that is filled from the row counts as written there: that is where its mistakes are mended.
    private static Dictionary<string, YamlEntry> Complete(
        Dictionary<string, YamlEntry> own, string key, Place place, Dictionary<string, YamlEntry> defaults)
    {
        var cells = new Dictionary<string, YamlEntry>(own);
        foreach (var (name, cell) in defaults)
        {
            cells.TryAdd(name, cell.Text?.Contains('{') == true
                ? cell with { Text = Placeholders.Fill(cell.Text, ValueOf), Place = place }
                : cell);
        }

        return cells;

        // A default may build on another one that is filled from the row itself.
        string ValueOf(string name) => own.ContainsKey(name) || !defaults.TryGetValue(name, out var other)
            ? OwnValueOf(name)
            : Placeholders.Fill(other.Text ?? "", OwnValueOf);

        string OwnValueOf(string name) => name == Key ? key : own.GetValueOrDefault(name)?.Text ?? "";
    }

    /// <summary>The cells, with those of the entry in their places.</summary>
    private Dictionary<string, YamlEntry> Merge(IReadOnlyDictionary<string, YamlEntry> cells, YamlEntry entry)
    {
        var merged = new Dictionary<string, YamlEntry>(cells);
        var seen = new HashSet<string>();
        foreach (var cell in Below(entry).Where(cell => cell.Key != Like))
        {
            bool isNumbers = cell.Key == RowNumbers.Column;
            string? mistake = !isNumbers && type.Column(cell.Key) == null ? NoColumn(cell.Key)
                : isNumbers && (cell.Entries == null || type.Name == "Intention")
                    ? "the row of a card, buff or the like gives its numbers as \"numbers: { damage: 6 }\""
                : type.IsKey(cell.Key) ? $"\"{cell.Key}\" repeats the row's key and is filled by itself"
                : !seen.Add(cell.Key) ? $"\"{cell.Key}\" stands twice in this row"
                : null;
            if (mistake == null)
            {
                merged[cell.Key] = isNumbers ? MergeNumbers(merged.GetValueOrDefault(cell.Key), cell) : cell;
            }
            else
            {
                report.Error(cell.Place, mistake);
            }
        }

        return merged;
    }

    /// <summary>A number that is given anew keeps its place, so that a card and its upgrade can share a text.</summary>
    private static YamlEntry MergeNumbers(YamlEntry? inherited, YamlEntry own) =>
        own with
        {
            Entries = [.. (inherited?.Entries ?? []).Concat(own.Entries!).GroupBy(number => number.Key, (_, given) => given.Last())],
        };

    private IReadOnlyList<YamlEntry> Below(YamlEntry entry)
    {
        if (entry is { Entries: null, Text: not "" })
        {
            report.Error(entry.Place, $"below \"{entry.Key}\" stand its columns, each as \"column: cell\"");
        }

        return entry.Entries ?? [];
    }

    private string NoColumn(string name) => $"{type.Name} has no column \"{name}\"" + Spelling.Hint(name, type.Columns);
}
