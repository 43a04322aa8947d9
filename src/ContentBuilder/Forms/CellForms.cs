namespace Dusmere.ContentBuilder;

using System.Collections.Generic;
using System.Linq;
using Dusmere.Game;

/// <summary>
/// Is every cell written in the form of its column, and does everything exist that it names? Names become the game's numbers on the way.
/// </summary>
internal static class CellForms
{
    public static void Check(ContentTables tables, BuildContext context)
    {
        var parser = new FormWords(tables, context).Parser;
        var told = new HashSet<(IRow, string)>();
        foreach (var (heading, columns, notation) in FormFile.Read("Columns.txt").Concat(FloorCounts.All.SelectMany(FormsOf)))
        {
            var form = parser.Parse(notation.TrimEnd('!'));
            foreach (var row in heading[0].Split(',')
                .SelectMany(table => tables[table])
                .Where(row => heading.Skip(1).All(filter => Fits(row, filter))))
            {
                foreach (string pattern in columns.Split(' ').Select(column => column.Contains('{') ? column : $"{{{column}}}"))
                {
                    string column = Placeholders.In(pattern)[0];
                    foreach (string fault in ReadCell(row, pattern, form, isRequired: notation.EndsWith('!')))
                    {
                        row.HasMistakes = true;
                        told.Add((row.Row, column));
                        context.Report.Error(row.PlaceOf(column), $"{column}: {fault}");
                    }
                }
            }
        }

        foreach (var row in RowType.All.Keys.SelectMany(table => tables[table]))
        {
            row.TellOfStrayNames(context.Report, column => told.Contains((row.Row, column)));
        }
    }

    private static IEnumerable<(string[] Heading, string Columns, string Notation)> FormsOf(FloorCounts counts) =>
        [([counts.Table], counts.Floors, "range|floors!"), ([counts.Table], counts.Total, "range!")];

    // The pattern "{name}" is a cell as it stands, "{name}_lock" something that the game makes of it.
    private static IEnumerable<string> ReadCell(TableRow row, string pattern, Form form, bool isRequired)
    {
        string[] columns = Placeholders.In(pattern);
        if (row[columns[0]] is "" or "NULL")
        {
            return isRequired ? [$"row {row.Key} needs a value"] : [];
        }

        string text = Text(row, pattern);
        var reading = form(text, row);
        if (reading.Text != text)
        {
            // Of two joined cells, the first is a key and the second holds its parameters.
            row.Rewrite(columns[^1], columns.Length == 1 ? reading.Text : reading.Text[(row[columns[0]].Length + 1)..]);
        }

        return reading.Faults;
    }

    // Two joined cells of which the second is empty leave no separator behind.
    private static string Text(TableRow row, string pattern) =>
        Placeholders.In(pattern) is [var first, var second] && row[second] == ""
            ? row[first]
            : Placeholders.Fill(pattern, name => row[name]);

    /// <summary>"type=1,2" takes the rows with one of the values, "type!=1,2" all others.</summary>
    private static bool Fits(TableRow row, string filter)
    {
        string[] sides = filter.Split('=');
        return sides[1].Split(',').Contains(row[sides[0].TrimEnd('!')]) != sides[0].EndsWith('!');
    }
}
