namespace Dusmere.Game;

using System.Collections.Generic;
using Dusmere.QellData;

/// <summary>The way that the hero takes towards a cell.</summary>
/// <param name="path">From the cell he starts on to the one he stops on, which is the last before the fog.</param>
/// <param name="clickNode">The monster that he stops short of.</param>
/// <param name="IsBlocked">There is no way to the cell; this one leads as near as he can get.</param>
public sealed record MoveData(IReadOnlyList<GridData> path, GridData? clickNode, bool IsBlocked)
{
    public GridData End => path[^1];

    public int Steps => path.Count - 1;
}
