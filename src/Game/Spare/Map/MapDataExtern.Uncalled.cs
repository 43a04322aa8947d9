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

    /// <summary>Every chest, once for each monster in it.</summary>
    public static List<GridData> GetAllMimicChest(Mapdata? map) =>
        [.. GetAllChest(map).SelectMany(cell =>
            cell.chest?.contents.Where(content => content.type == (int)ChestContentType.Monster).Select(_ => cell) ?? [])];

    /// <summary>The stories that wait in the floor's houses.</summary>
    public static List<int> GetExitRandoms(Mapdata? map) =>
        [.. map.GetAll(GridType.RamdomBuild).Select(cell => cell.ramdomBuild?.randomId ?? 0).Where(id => id != 0)];
}
