/*
 * Adds up the lows and the highs of a row's floor ranges, for each pair of columns in
 * FloorCounts.All, and reports the row when that span shares no number with its total range.
 */
namespace Dusmere.ContentBuilder;

using System;
using System.Linq;
using Dusmere.Game;

/// <summary>Can the numbers of a kind of building on all floors add up to their total?</summary>
internal sealed class TotalRanges : ICheck
{
    public void Run(ContentTables tables, BuildContext context)
    {
        foreach (var (table, floors, total) in FloorCounts.All)
        {
            foreach (var row in tables[table])
            {
                var ranges = row[floors].ToParaList('|').ConvertAll(range => range.ToIntList(';'));
                if (ranges.TrueForAll(range => range.Count == 2) && row[total].ToIntList(';') is [int low, int high])
                {
                    var (least, most) = (ranges.Sum(range => range[0]), ranges.Sum(range => range[1]));
                    // Floors of 1;2 and 0;1 give 1 to 3; with a total of 4;5 the greater low, 4,
                    // exceeds the lesser high, 3, so no number suits both.
                    if (low <= high && Math.Max(least, low) > Math.Min(most, high))
                    {
                        context.Report.Error(
                            row.PlaceOf(total), $"{total}: the floors have {least} to {most} together, never {low} to {high}");
                    }
                }
            }
        }
    }
}
