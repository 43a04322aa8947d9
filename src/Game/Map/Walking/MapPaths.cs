namespace Dusmere.Game;

using System;
using System.Collections.Generic;
using System.Linq;
using Dusmere.QellData;

/// <summary>Finds the hero's ways. It knows only what he knows: whatever lies under the fog counts as open.</summary>
public static class MapPaths
{
    private const int StepCost = 10;

    /// <summary>A bandage is crossed only where no other way leads.</summary>
    private const int BandageFactor = 1000;

    public static int GetDistanceNodes(GridData a, GridData b) => StepCost * Math.Max(Math.Abs(a.x - b.x), Math.Abs(a.y - b.y));

    public static int StepsBetween(GridData a, GridData b) => Math.Abs(a.x - b.x) + Math.Abs(a.y - b.y);

    public static bool cantMove(GridData cell) => cell is { isSearched: 1, gridType: GridType.Wall or GridType.Enemy };

    public static MoveData FindingPath(Mapdata map, GridData start, GridData end)
    {
        var found = new Dictionary<GridData, (GridData? From, int Cost)> { [start] = (null, 0) };
        List<GridData> open = [start];
        List<GridData> closed = [];
        while (open.Count > 0)
        {
            // Of equal ways the newest is followed, which keeps to one direction.
            var cell = Enumerable.Reverse(open).MinBy(candidate => found[candidate].Cost + GetDistanceNodes(candidate, end))!;
            open.Remove(cell);
            closed.Add(cell);
            if (cell == end)
            {
                return new MoveData(GeneratePath(cell), null, IsBlocked: false);
            }

            foreach (var next in map.Beside(cell))
            {
                if (next == end && next.gridType == GridType.Enemy)
                {
                    return new MoveData(GeneratePath(cell), next, IsBlocked: false);
                }

                int cost = found[cell].Cost + (next is { isSearched: 1, gridType: GridType.Bandage } ? StepCost * BandageFactor : StepCost);
                bool isKnown = found.TryGetValue(next, out var known);
                if (cantMove(next) || (isKnown && (known.Cost <= cost || !open.Contains(next))))
                {
                    continue;
                }

                found[next] = (cell, cost);
                if (!isKnown)
                {
                    open.Add(next);
                }
            }
        }

        return new MoveData(GeneratePath(FindClosestRevealedGrid(end, closed)), null, IsBlocked: true);

        List<GridData> GeneratePath(GridData last)
        {
            var way = new List<GridData>();
            for (var cell = last; cell is not null; cell = found[cell].From)
            {
                way.Add(cell);
            }

            way.Reverse();
            return [start, .. way.Skip(1).TakeWhile(cell => cell.isSearched == 1)];
        }
    }

    /// <summary>The open cells that can be walked to without fog or fight, the nearest first.</summary>
    public static List<GridData> Reachable(Mapdata map, GridData start)
    {
        List<GridData> cells = [start];
        HashSet<GridData> seen = [start];
        for (int i = 0; i < cells.Count; i++)
        {
            cells.AddRange(map.Beside(cells[i]).Where(next => next.isSearched == 1 && !cantMove(next) && seen.Add(next)));
        }

        return cells;
    }

    /// <summary>Where a walk ends whose goal cannot be reached.</summary>
    private static GridData FindClosestRevealedGrid(GridData goal, List<GridData> nodes) => nodes.MinBy(cell => StepsBetween(cell, goal))!;
}
