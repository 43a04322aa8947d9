namespace Dusmere.ContentBuilder;

using System.Linq;

/// <summary>Is every cell written in the form of its column, and does everything exist that it names?</summary>
internal static class CellForms
{
    public static void Check(ContentTables tables, BuildContext context)
    {
        var parser = new FormWords(tables, context.Assets).Parser;
        foreach (var (heading, columns, notation) in FormFile.Read("Columns.txt"))
        {
            var form = parser.Parse(notation.TrimEnd('!'));
            foreach (var row in heading[0].Split(',').SelectMany(table => tables[table]).Where(row => heading.Skip(1).All(filter => Fits(row, filter))))
            {
                foreach (string column in columns.Split(' '))
                {
                    CheckCell(row, column.Contains('{') ? column : $"{{{column}}}", form, isRequired: notation.EndsWith('!'), context.Report);
                }
            }
        }
    }

    // The pattern "{name}" is a cell as it stands, "{name}_lock" something that the game makes of it.
    private static void CheckCell(TableRow row, string pattern, Form form, bool isRequired, Report report)
    {
        string column = Placeholders.In(pattern)[0];
        var faults = row[column] is not ("" or "NULL") ? form(Text(row, pattern), row)
            : isRequired ? [$"row {row.Key} needs a value"]
            : [];
        foreach (string fault in faults)
        {
            row.HasMistakes = true;
            report.Error(row.PlaceOf(column), $"{column}: {fault}");
        }
    }

    // Two joined cells of which the second is empty leave no separator behind.
    private static string Text(TableRow row, string pattern) =>
        Placeholders.In(pattern) is [var first, var second] && row[second] == "" ? row[first] : Placeholders.Fill(pattern, name => row[name]);

    /// <summary>"type=1,2" takes the rows with one of the values, "type!=1,2" all others.</summary>
    private static bool Fits(TableRow row, string filter)
    {
        string[] sides = filter.Split('=');
        return sides[1].Split(',').Contains(row[sides[0].TrimEnd('!')]) != sides[0].EndsWith('!');
    }
}
