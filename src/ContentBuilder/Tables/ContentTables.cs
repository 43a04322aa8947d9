namespace Dusmere.ContentBuilder;

using System;
using System.Collections.Generic;
using System.IO;
using System.Linq;
using Dusmere.Game;
using Dusmere.ProtoConfig;

/// <summary>All authored rows, by table.</summary>
internal sealed class ContentTables
{
    private readonly BuildContext context;
    private readonly Dictionary<string, Table> tables;
    private readonly HashSet<(string Table, string Key)> needed = [];

    public ContentTables(BuildContext context)
    {
        this.context = context;
        var files = context.Files("Tables").ToLookup(TableOf);
        foreach (var strangers in files.Where(table => !RowType.All.ContainsKey(table.Key)))
        {
            context.Report.Error(
                new Place(strangers.First(), 1),
                $"there is no table \"{strangers.Key}\"" + Spelling.Hint(strangers.Key, RowType.All.Keys));
        }

        tables = RowType.All.Values.AsParallel().Select(type => Read(type, files[type.Name])).ToDictionary(table => table.Name);
        TextNumbers = new TextNumbers(PutInNumbers(), context);
        foreach (var row in tables.Values.SelectMany(table => table.Rows))
        {
            row.Fill(context.Report);
        }
    }

    public TextNumbers TextNumbers { get; }

    /// <summary>False when a file could not be read: then nobody can say which rows there are.</summary>
    public bool AreWhole => tables.Values.All(table => table.IsWhole);

    public IReadOnlyList<TableRow> this[string table] => tables[table].Rows;

    public IEnumerable<(TRow Row, TableRow Source)> Rows<TRow>()
        where TRow : class, IRow => this[typeof(TRow).Name].Select(source => ((TRow)source.Row, source));

    /// <summary>Where to tell of a row that the table lacks.</summary>
    public Place PlaceOf(string table) =>
        new(this[table] is [var first, ..] ? first.Place.File : Path.Combine(context.Content, "Tables", table + ".yaml"), 1);

    /// <summary>Nothing when there is such a row, else what to tell the author. Two keys are joined by a stroke.</summary>
    public IEnumerable<string> Need(string table, string key)
    {
        needed.Add((table, key));
        return tables[table] is { IsWhole: true, Keys: var keys } && !keys.Contains(key)
            ? [$"there is no {table} {key}" + Spelling.Hint(key, keys.Concat(this[table].Select(row => row.Name)))]
            : [];
    }

    public bool IsNeeded(TableRow row) => needed.Contains((row.Table, row.Key));

    /// <summary>
    /// The key of the row that a cell means, by that key or by the row's name. Where a file could not be read, any name may be right.
    /// </summary>
    public Reading KeyOf(string table, string text) =>
        (tables[table].Keys.Contains(text) ? [] : tables[table].KeysByName[text].ToList()) switch
        {
            [var key] => new(key, Need(table, key)),
            [] when !tables[table].IsWhole => new("0"),
            [] => new(text, Need(table, text)),
            var keys => new(text, $"\"{text}\" is the name of {table} {string.Join(" and ", keys)}: write the key"),
        };

    private RowNumbers PutInNumbers()
    {
        List<TableRow> owners = [.. tables.Values.Where(table => table.Name != nameof(Intention))
            .OrderBy(table => table.Name, StringComparer.Ordinal).SelectMany(table => table.Rows)];
        var numbers = new RowNumbers(owners, context.Report);
        var patterns = new IntentionPatterns(this[nameof(Intention)], numbers);
        owners.ForEach(numbers.Apply);
        owners.ForEach(patterns.Serve);
        tables[nameof(Intention)] = new Table(nameof(Intention), patterns.Rows, tables[nameof(Intention)].IsWhole);
        if (AreWhole)
        {
            numbers.TellOfIdleNumbers();
            LeftOvers.Tell(patterns.Idle, context);
        }

        return numbers;
    }

    private Table Read(RowType type, IEnumerable<string> files)
    {
        var reader = new TableReader(type, context.Report);
        var rows = reader.Read(files);
        return new Table(type.Name, rows, reader.IsWhole);
    }

    /// <summary>A table is a file, or a folder of files.</summary>
    private string TableOf(string file) => Path.GetRelativePath(Path.Combine(context.Content, "Tables"), file).Split('/', '\\', '.')[0];

    private sealed record Table(string Name, IReadOnlyList<TableRow> Rows, bool IsWhole)
    {
        public HashSet<string> Keys { get; } = [.. Rows.Select(row => row.Key)];

        public ILookup<string, string> KeysByName { get; } = Rows.Where(row => row.Name != "").ToLookup(row => row.Name, row => row.Key);
    }
}
