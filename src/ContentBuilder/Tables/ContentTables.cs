namespace Dusmere.ContentBuilder;

using System.Collections.Generic;
using System.IO;
using System.Linq;
using Dusmere.Game;

/// <summary>All authored rows, by table.</summary>
internal sealed class ContentTables
{
    private readonly Dictionary<string, IReadOnlyList<TableRow>> tables = [];
    private readonly Dictionary<string, HashSet<string>> keys;

    public ContentTables(BuildContext context)
    {
        foreach (string file in context.Files("Tables"))
        {
            if (!RowType.All.ContainsKey(TableOf(context, file)))
            {
                context.Report.Error(new Place(file, 1), $"there is no table \"{TableOf(context, file)}\"" + Spelling.Hint(TableOf(context, file), RowType.All.Keys));
            }
        }

        var files = context.Files("Tables").ToLookup(file => TableOf(context, file));
        foreach (var (name, rows) in RowType.All.Values.AsParallel()
            .Select(type => (type.Name, new TableReader(type, context.Report).Read(files[type.Name]))))
        {
            tables.Add(name, rows);
        }

        keys = tables.ToDictionary(table => table.Key, table => table.Value.Select(row => row.Key).ToHashSet());
    }

    public IReadOnlyList<TableRow> this[string table] => tables[table];

    /// <summary>The keys of a table as they are written; two keys are joined by a stroke.</summary>
    public IReadOnlySet<string> Keys(string table) => keys[table];

    public IEnumerable<(TRow Row, TableRow Source)> Rows<TRow>()
        where TRow : class, IRow => tables[typeof(TRow).Name].Select(source => ((TRow)source.Row, source));

    /// <summary>A table is a file, or a folder of files.</summary>
    private static string TableOf(BuildContext context, string file) =>
        Path.GetRelativePath(Path.Combine(context.Content, "Tables"), file).Split('/', '\\', '.')[0];
}
