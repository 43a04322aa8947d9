namespace Dusmere.ContentBuilder;

using System;
using System.Linq;
using Dusmere.Game;

/// <summary>Can the numbers of a kind of building on all floors add up to their total?</summary>
internal sealed class TotalRanges : ICheck
{
    public void Run(ContentTables tables, BuildContext context)
    {
        foreach (var row in tables["ChapterConfig"].Concat(tables["GameDifficulty"]))
        {
            var columns = row.Row.GetType().GetProperties().Select(property => property.Name).ToHashSet();
            foreach (string total in columns.Where(name => name.EndsWith("total", StringComparison.OrdinalIgnoreCase)))
            {
                // "ChestNumTotal" adds up "ChestNum", and "CardshopTotal" adds up "CardshopNum".
                string stem = total[..^"total".Length];
                string floors = columns.Contains(stem) ? stem : stem + "Num";
                var ranges = row[floors].ToParaList('|').ConvertAll(range => range.ToIntList(';'));
                if (ranges.TrueForAll(range => range.Count == 2) && row[total].ToIntList(';') is [int low, int high])
                {
                    var (least, most) = (ranges.Sum(range => range[0]), ranges.Sum(range => range[1]));
                    if (low <= high && Math.Max(least, low) > Math.Min(most, high))
                    {
                        context.Report.Error(row.PlaceOf(total), $"{total}: the floors have {least} to {most} together, never {low} to {high}");
                    }
                }
            }
        }
    }
}
