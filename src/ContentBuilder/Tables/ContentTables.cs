namespace Dusmere.ContentBuilder;

using System.Collections.Generic;
using System.IO;
using System.Linq;
using Dusmere.Game;

/// <summary>All authored rows, by table.</summary>
internal sealed class ContentTables
{
    private readonly BuildContext context;
    private readonly Dictionary<string, Table> tables;

    public ContentTables(BuildContext context)
    {
        this.context = context;
        var files = context.Files("Tables").ToLookup(TableOf);
        foreach (var strangers in files.Where(table => !RowType.All.ContainsKey(table.Key)))
        {
            context.Report.Error(new Place(strangers.First(), 1), $"there is no table \"{strangers.Key}\"" + Spelling.Hint(strangers.Key, RowType.All.Keys));
        }

        tables = RowType.All.Values.AsParallel().Select(type => Read(type, files[type.Name])).ToDictionary(table => table.Name);
    }

    /// <summary>False when a file could not be read: then nobody can say which rows there are.</summary>
    public bool AreWhole => tables.Values.All(table => table.IsWhole);

    public IReadOnlyList<TableRow> this[string table] => tables[table].Rows;

    public IEnumerable<(TRow Row, TableRow Source)> Rows<TRow>()
        where TRow : class, IRow => this[typeof(TRow).Name].Select(source => ((TRow)source.Row, source));

    /// <summary>Where to tell of a row that the table lacks.</summary>
    public Place PlaceOf(string table) => new(this[table] is [var first, ..] ? first.Place.File : Path.Combine(context.Content, "Tables", table + ".yaml"), 1);

    /// <summary>Nothing when there is such a row, else what to tell the author. Two keys are joined by a stroke.</summary>
    public IEnumerable<string> Need(string table, string key) =>
        tables[table] is { IsWhole: true, Keys: var keys } && !keys.Contains(key) && !context.Assets.Awaited.Has("row", $"{table}/{key}")
            ? [$"there is no {table} {key}" + Spelling.Hint(key, keys)]
            : [];

    private Table Read(RowType type, IEnumerable<string> files)
    {
        var reader = new TableReader(type, context.Report);
        var rows = reader.Read(files);
        return new Table(type.Name, rows, [.. rows.Select(row => row.Key)], reader.IsWhole);
    }

    /// <summary>A table is a file, or a folder of files.</summary>
    private string TableOf(string file) => Path.GetRelativePath(Path.Combine(context.Content, "Tables"), file).Split('/', '\\', '.')[0];

    private sealed record Table(string Name, IReadOnlyList<TableRow> Rows, HashSet<string> Keys, bool IsWhole);
}
