namespace Dusmere.ContentBuilder;

using System;
using System.Collections.Generic;
using System.Linq;
using Dusmere.Game;
using Dusmere.ProtoConfig;

/// <summary>Two columns that say how many of a thing stand on the floors: a range for each floor, and one for all together.</summary>
internal sealed record FloorCounts(string Table, string Floors, string Total)
{
    /// <summary>Those of the houses, as their list reads them, and those of the stories on the cells.</summary>
    public static IReadOnlyList<FloorCounts> All { get; } =
    [
        .. Houses.All.Select(house => house.Columns).OfType<HouseColumns>().SelectMany(Of),
        new(nameof(ChapterConfig), nameof(ChapterConfig.RandomEventNum), nameof(ChapterConfig.RandomEventtotal)),
        new(nameof(GameDifficulty), nameof(GameDifficulty.RandomEventNum), nameof(GameDifficulty.RandomEventtotal)),
    ];

    private static IEnumerable<FloorCounts> Of(HouseColumns columns) =>
        columns.OfDifficulty is { } ofDifficulty ? [Read(columns.OfChapter), Read(ofDifficulty)] : [Read(columns.OfChapter)];

    // In a row whose texts are the names of their columns, a house reads those names.
    private static FloorCounts Read<TRow>(Func<TRow, (string? Floors, string? Total)> read)
        where TRow : new()
    {
        var row = new TRow();
        foreach (var column in typeof(TRow).GetProperties().Where(column => column.PropertyType == typeof(string)))
        {
            column.SetValue(row, column.Name);
        }

        var (floors, total) = read(row);
        return new(typeof(TRow).Name, floors!, total!);
    }
}
