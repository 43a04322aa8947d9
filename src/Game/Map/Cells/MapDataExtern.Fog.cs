namespace Dusmere.Game;

using System.Collections.Generic;
using System.Linq;
using Dusmere.QellData;

// Where the hero stands and what he has seen. Cells that open together share one sound's volume.
public static partial class MapDataExtern
{
    public static void SetPlayerPos(Mapdata map, GridData cell, bool needSound)
    {
        map.playerGridx = cell.x;
        map.playerGridy = cell.y;
        Announce(DataChangeType.PlayerPosChanged, cell);
        Reveal([cell], needSound);
        Reveal(GetCrossNeibours(map, cell), needSound);
    }

    public static void SetAllSearched(Mapdata? map) => Reveal([.. map.Cells()], needSound: true);

    /// <summary>Lifts the fog from the rectangle that two cells span.</summary>
    public static void SetSearchedBetween(Mapdata map, GridData from, GridData to) => Reveal(
        [.. map.Cells().Where(cell =>
            MapPaths.StepsBetween(from, cell) + MapPaths.StepsBetween(cell, to) == MapPaths.StepsBetween(from, to))], needSound: true);

    private static void Reveal(List<GridData> cells, bool needSound)
    {
        int covered = cells.Count(cell => cell.isSearched == 0);
        foreach (var cell in cells.Where(cell => cell.isSearched == 0))
        {
            cell.isSearched = 1;
            Announce(DataChangeType.mapPosSearched, cell, needSound ? 1f / covered : 0f);
        }
    }
}
