namespace Dusmere.Data.MapCreate;

using System;
using System.Collections.Generic;
using Dusmere.QellData;

/// <summary>A cell while its map is being made, with what the last path search noted on it.</summary>
public sealed class Node(int xpos, int ypos)
{
    private const int BuildingDistance = 4;

    public GridData Data { get; } = new() { x = xpos, y = ypos };

    public List<Node> Neibours { get; } = [];

    public float GCost { get; set; }

    public float HCost { get; set; }

    public float FCost => GCost + HCost;

    public Node? Parent { get; set; }

    /// <summary>Whether the two are too near for a building each.</summary>
    public bool ISQuardNeibour(Node orther) => Math.Abs(Data.x - orther.Data.x) + Math.Abs(Data.y - orther.Data.y) < BuildingDistance;
}
