/*
 * Scatters walls over the free cells, then mends the floor so that the hero can walk it. HoleWall
 * must run before PatchWall, which fills whatever ground is still cut off. Both start from the
 * hero's cell, so that has to be drawn first.
 */
namespace Dusmere.Data.MapCreate;

using System;
using System.Collections.Generic;
using System.Linq;
using Dusmere.Game;
using Dusmere.QellData;

public sealed partial class MapCreator2
{
    private void BuildWall()
    {
        // A share of the whole grid, rounded up: 0.2 of 6 by 7 cells is 8.4, so 9 walls, or fewer
        // when the free cells run out.
        int walls = (int)MathF.Ceiling(Dun.wallDen * Dun.gridHeight * Dun.gridWidth);
        for (int i = 0; i < walls && _emptyNodes.RandMgrPop(popout: true, isUseSeed: true) is { } node; i++)
        {
            node.Data.gridType = GridType.Wall;
        }

        HoleWall();
        PatchWall();
    }

    /// <summary>Opens a way to every building, round the walls where that is cheaper than through them.</summary>
    private void HoleWall()
    {
        var costs = ConfigureManager.Instance.defaultConfig;
        // Walls opened for one building count as ground in the search for the next.
        foreach (var building in Buildings())
        {
            foreach (var node in WayTo(building, _ => true, to => IsWall(to) ? costs.HoleWallOfWall : costs.HoleWallOfBuild).Where(IsWall))
            {
                node.Data.gridType = GridType.Ground;
            }
        }
    }

    /// <summary>Ground that cannot be reached becomes wall.</summary>
    private void PatchWall()
    {
        HashSet<Node> reached = [_playerSpawnNode];
        var queue = new Queue<Node>(reached);
        while (queue.TryDequeue(out var node))
        {
            foreach (var next in node.Neibours.Where(next => !IsWall(next) && reached.Add(next)))
            {
                queue.Enqueue(next);
            }
        }

        foreach (var node in _allNodes.Except(reached).Where(IsGround))
        {
            node.Data.gridType = GridType.Wall;
        }
    }
}
