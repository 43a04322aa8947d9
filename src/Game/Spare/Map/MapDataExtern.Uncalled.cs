namespace Dusmere.Game;

using System;
using System.Collections.Generic;
using System.Linq;
using Dusmere.QellData;

public static partial class MapDataExtern
{
    public static void SummonShop(Mapdata? map, int num) => Summon(map, num, cell => Build(cell, GridType.CardShop));

    public static void SummonArtifactShop(Mapdata? map, int num) => Summon(map, num, cell => Build(cell, GridType.ArtifactShop));

    public static void SummonRandomBuild(Mapdata? map, int num) => Summon(map, num, cell => Build(cell, GridType.RamdomBuild));

    public static void ForEach(Mapdata? map, Action<int, int, GridData> onItem)
    {
        foreach (var cell in map.Cells())
        {
            onItem(cell.x, cell.y, cell);
        }
    }

    public static int GetInvisibleMonGridNum(Mapdata? map) => map.GetAll(GridType.InvisibleMonster).Count;

    /// <summary>The stories that wait in the floor's houses.</summary>
    public static List<int> GetExitRandoms(Mapdata? map) =>
        [.. map.GetAll(GridType.RamdomBuild).Select(cell => cell.ramdomBuild?.randomId ?? 0).Where(id => id != 0)];

    /// <summary>Puts the hero on a cell, or on the nearest ground beside it; false when there is none.</summary>
    public static bool JumpToGrid(Mapdata map, GridData cell)
    {
        Reveal([cell], needSound: true);
        var ground = GetCrossNeibours(map, cell).Prepend(cell).Concat(GetCornerNeibours(map, cell))
            .FirstOrDefault(near => near.gridType == GridType.Ground);
        if (ground is not null)
        {
            SetPlayerPos(map, ground, needSound: true);
        }

        return ground is not null;
    }

    public static List<GridData> GetCornerNeibours(Mapdata map, GridData target) => map.Around(target, (-1, -1), (-1, 1), (1, -1), (1, 1));
}
