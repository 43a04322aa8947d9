/*
 * Reads the embedded list Forms.txt and tests the cells of each listed column against the form
 * beside it. Run takes the lines in order: a heading in brackets picks the table, and the column
 * lines after it belong to that table. Form.Parse builds the tester for a column, and the first
 * fault it finds in a cell becomes the error there.
 */
namespace Dusmere.ContentBuilder;

using System;
using System.Collections.Generic;
using System.IO;

/// <summary>Is every cell written in the form of its column, and does everything exist that it names?</summary>
internal sealed class Forms : ICheck
{
    public void Run(ContentTables tables, BuildContext context)
    {
        var names = new Names(tables, context);
        string table = "";
        foreach (string line in Lines())
        {
            if (line.StartsWith('['))
            {
                table = line.Trim('[', ']');
                continue;
            }

            // A line such as "x = a;b!" gives the column x, the form "a;b" and, by the exclamation
            // mark, a value that must be there.
            string[] sides = line.Split(" = ");
            var column = RowType.All[table].Column(sides[0]) ?? throw new InvalidDataException($"Forms.txt: {table} has no column {sides[0]}");
            bool isRequired = sides[1].EndsWith('!');
            var form = Form.Parse(sides[1].TrimEnd('!'), names);
            foreach (var row in tables[table])
            {
                string cell = Convert.ToString(column.GetValue(row.Row), System.Globalization.CultureInfo.InvariantCulture) ?? "";
                var place = row.PlaceOf(sides[0]);
                // NULL is a written none and satisfies even a required column; only an empty cell
                // fails there. Neither goes on to the form.
                if (cell is "" or "NULL")
                {
                    if (isRequired && cell == "")
                    {
                        context.Report.Error(place, $"{table} {row.Key} needs a value in \"{sides[0]}\"");
                    }
                }
                else if (form.FindFault(cell, row, place) is { } fault)
                {
                    context.Report.Error(place, $"\"{sides[0]}\" is written {sides[1].TrimEnd('!')}: {fault}");
                }
            }
        }
    }

    private static IEnumerable<string> Lines()
    {
        using var text = new StreamReader(typeof(Forms).Assembly.GetManifestResourceStream("Forms.txt")!);
        while (text.ReadLine() is { } line)
        {
            if (line.Length > 0 && !line.StartsWith('#'))
            {
                yield return line;
            }
        }
    }
}
