namespace Dusmere.Game;

using System.Linq;
using Dusmere.QellData;

public static partial class MapDataExtern
{
    /// <summary>Takes in the cells that stand on the screen, and stocks their buildings.</summary>
    public static void InitFromNode(Mapdata map, MapNode[,] nodes, MapNode playerNode) =>
        InitFromGrids(map, nodes.Cast<MapNode>().Select(static node => node.data), playerNode.data);
}
