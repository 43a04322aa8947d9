/*
 * Names fixed cells of the tutorial's map by their coordinates. Each access looks the cell up anew
 * in the player's current map, so a map must be loaded, and a cell is not carried over from an
 * earlier one.
 */
namespace Dusmere.Guide;

using Dusmere.Game;
using Dusmere.QellData;

/// <summary>The cells of the tutorial's map that the stages know.</summary>
public static class GuideCells
{
    public static GridData[] Bushes => [At(3, 11), At(3, 10)];

    public static GridData FirstGoal => At(3, 9);

    public static GridData FirstMonster => At(3, 8);

    public static GridData Chest => At(4, 5);

    public static GridData SecondMonster => At(5, 5);

    public static GridData Pool => At(6, 3);

    public static GridData ThirdMonster => At(6, 2);

    /// <summary>
    /// Works only while a MapGenerator exists, thus on the map scene.
    /// </summary>
    public static MapNode NodeOf(GridData cell) => MapGenerator.Instance!.GetMapNode(cell.x, cell.y);

    private static GridData At(int x, int y) => PlayerData.Instance.CurrentMap!.At(x, y)!;
}
