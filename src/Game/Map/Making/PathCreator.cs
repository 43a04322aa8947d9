namespace Dusmere.Data.MapCreate;

using System.Collections.Generic;
using System.Linq;

/// <summary>The path search of the map maker. Which of two equal ways it takes is part of every stored seed.</summary>
public static class PathCreator
{
    public delegate bool CanPassFunc(Node node);

    /// <summary>The cost of a step, and the estimate of a whole way.</summary>
    public delegate float DistanceFunc(Node from, Node to);

    /// <summary>The way without its start and with its end; empty when there is none.</summary>
    public static List<Node> FindingPath(Node startNode, Node endNode, CanPassFunc passFuncFunc, DistanceFunc distanceFunc)
    {
        List<Node> open = [startNode];
        HashSet<Node> closed = [];
        while (open.MinBy(node => node.FCost) is { } current)
        {
            open.Remove(current);
            closed.Add(current);
            if (current == endNode)
            {
                return WayBack(startNode, endNode);
            }

            foreach (var next in current.Neibours)
            {
                if (closed.Contains(next) || !passFuncFunc(next))
                {
                    continue;
                }

                float cost = current.GCost + distanceFunc(current, next);
                if (!open.Contains(next))
                {
                    open.Add(next);
                }
                else if (next.GCost <= cost)
                {
                    continue;
                }

                next.GCost = cost;
                next.HCost = distanceFunc(next, endNode);
                next.Parent = current;
            }
        }

        return [];
    }

    private static List<Node> WayBack(Node start, Node end)
    {
        var way = new List<Node>();
        for (var node = end; node != start; node = node.Parent!)
        {
            way.Add(node);
        }

        way.Reverse();
        return way;
    }
}
