namespace Dusmere.ContentBuilder;

using System.Collections.Generic;
using Dusmere.Game;

/// <summary>A table row with the cells it was made of: all of them, and those that don't come from a default.</summary>
internal sealed record TableRow(
    IRow Row, string Key, Place Place, IReadOnlyDictionary<string, YamlEntry> Cells, IReadOnlyDictionary<string, YamlEntry> OwnCells)
{
    /// <summary>Where the column stands, or the row's head when it was left out.</summary>
    public Place PlaceOf(string column) => Cells.TryGetValue(column, out var cell) ? cell.Place : Place;
}
