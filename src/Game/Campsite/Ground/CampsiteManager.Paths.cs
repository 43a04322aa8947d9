namespace Dusmere.Game;

using System;
using System.Collections.Generic;
using System.Linq;

// The paths of the camp are lanes that meet at crossings. A walk takes the nodes between its ends and strings them together.
public sealed partial class CampsiteManager
{
    /// <summary>Misses after which the search leaves the rest out: a camp whose nodes are not joined must not hang.</summary>
    private const int LongestSearch = 100;

    /// <summary>Sends the hero to a node; the call runs when he stands there.</summary>
    public void FindPath(CampsiteNode target, Action? onArrive)
    {
        if (CampMapdata.PlayerNode is { } from && from != target && Agent is not null)
        {
            Agent.UpdatePathAndMove(new Stack<CampsiteNode>(Enumerable.Reverse(PathBetween(from, target))), onArrive);
        }
    }

    /// <summary>The nodes of a building's own path.</summary>
    public List<CampsiteNode> FindPathNodes(int lane) => Nodes.FindAll(node => node.SignY > 0 && node.SignX.Contains(lane));

    public CampsiteNode? FindNode(int lane, int place) => Nodes.Find(node => node.SignY == place && node.SignX.Contains(lane));

    private List<CampsiteNode> PathBetween(CampsiteNode from, CampsiteNode target)
    {
        var candidates = Candidates(from, target);
        candidates.Remove(from);
        var path = new List<CampsiteNode> { from };
        int misses = 0;
        while (candidates.Count > 0 && misses <= LongestSearch)
        {
            int next = candidates.FindIndex(path[^1].Neighbord.Contains);
            misses += next < 0 ? candidates.Count : next;
            if (next >= 0)
            {
                path.Add(candidates[next]);
                candidates.RemoveAt(next);
            }
        }

        return path;
    }

    private List<CampsiteNode> Candidates(CampsiteNode from, CampsiteNode target)
    {
        var shared = from.SignX.FindAll(target.SignX.Contains);
        if (shared.Count > 0)
        {
            return Nodes.FindAll(node => node.SignX.Exists(shared.Contains) && IsBetween(node, from, target));
        }

        var crossing = InterNode;
        List<int> all = [.. from.SignX.Union(target.SignX)];
        foreach (var node in Nodes)
        {
            if (node.SignY > crossing.SignY && all.TrueForAll(node.SignX.Contains))
            {
                crossing = node;
            }
        }

        return Nodes.FindAll(node =>
            (node.SignX.Exists(from.SignX.Contains) && IsBetween(node, crossing, from))
            || (node.SignX.Exists(target.SignX.Contains) && IsBetween(node, crossing, target)));
    }

    private static bool IsBetween(CampsiteNode node, CampsiteNode a, CampsiteNode b) =>
        node.SignY >= Math.Min(a.SignY, b.SignY) && node.SignY <= Math.Max(a.SignY, b.SignY);
}
