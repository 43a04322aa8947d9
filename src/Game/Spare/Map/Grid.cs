namespace Dusmere.Game;

using System;
using System.Collections.Generic;
using System.Linq;

/// <summary>Ways over a plain grid, whose cells are numbered x + y × width.</summary>
public sealed class Grid(int w, int h)
{
    private const int Straight = 10;
    private const int Diagonal = 14;
    private const int Wandering = 5;

    public int width => w;

    public int height => h;

    public int manhattan(int a, int b) => int.Max(Apart(a, b).X, Apart(a, b).Y) * Straight;

    public int getDistanceNodes(int a, int b)
    {
        var (x, y) = Apart(a, b);
        return (Diagonal * int.Min(x, y)) + (Straight * Math.Abs(x - y));
    }

    /// <summary>The way without its start and with its end; empty when there is none. With a list, all other cells are walls.</summary>
    public List<int> Take(List<int>? emptyNodes, int start, int end)
    {
        List<NodeItem> open = [new(start, 0, manhattan(start, end), null)];
        HashSet<int> closed = [];
        while (open.Count > 0)
        {
            var current = open.Aggregate(static (best, next) => next.fCost <= best.fCost && next.hCost < best.hCost ? next : best);
            open.Remove(current);
            closed.Add(current.Cell);
            if (current.Cell == end)
            {
                return current.Way();
            }

            foreach (int cell in Beside(current.Cell).Where(cell => !closed.Contains(cell) && emptyNodes?.Contains(cell) != false))
            {
                var item = new NodeItem(cell, current.gCost + manhattan(current.Cell, cell), manhattan(cell, end), current);
                int known = open.FindIndex(other => other.Cell == cell);
                if (known < 0)
                {
                    open.Add(item);
                }
                else if (item.gCost < open[known].gCost)
                {
                    open[known] = item;
                }
            }
        }

        return [];
    }

    /// <summary>All cells of two random walks, one from each end, and of the way that joins them.</summary>
    public List<int> RandomMove(int start, int end, int Deep)
    {
        List<int> visited = [start, end];
        var (from, to) = (Wander(start), Wander(end));
        return [.. visited.Union(Take(null, from, to))];

        int Wander(int cell)
        {
            for (int step = 0; step < Deep; step++)
            {
                // No step up or down enters the last row.
                var steps = Beside(cell).Where(next => !visited.Contains(next) && (next / w == cell / w || next / w != h - 1)).ToList();
                if (steps.Count > 0)
                {
                    visited.Add(cell = steps.RandomPop());
                }
            }

            return cell;
        }
    }

    public List<int> RandomTake(int start, int end) => Take(RandomMove(start, end, Wandering), start, end);

    private (int X, int Y) Apart(int a, int b) => (Math.Abs((a % w) - (b % w)), Math.Abs((a / w) - (b / w)));

    private IEnumerable<int> Beside(int cell) =>
        new[] { cell - 1, cell + 1, cell - w, cell + w }.Where(next => next >= 0 && next < w * h && Apart(cell, next) is (1, 0) or (0, 1));

    private sealed record NodeItem(int Cell, int gCost, int hCost, NodeItem? parent)
    {
        public int fCost => gCost + hCost;

        public List<int> Way() => parent is null ? [] : [.. parent.Way(), Cell];
    }
}
