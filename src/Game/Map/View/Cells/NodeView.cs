namespace Dusmere.Game;

using Dusmere.Engine;
using Dusmere.QellData;

/// <summary>Answers a click on a cell that the hero has seen: a ring on open ground, a sign over a wall.</summary>
public sealed class NodeView : Component
{
    public Template EffectPrefab { get; set; } = null!;

    public Template StopWalkIcon { get; set; } = null!;

    public float HoldTime { get; set; }

    public void ShowClickEffect(GridData cell)
    {
        if (cell is { isSearched: 1, gridType: GridType.Ground or GridType.Wall })
        {
            (cell.gridType == GridType.Wall ? StopWalkIcon : EffectPrefab).Copy(Object).Destroy(HoldTime);
        }
    }
}
