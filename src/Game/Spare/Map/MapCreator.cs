namespace Dusmere.Data.MapCreate;

using System;
using System.Collections.Generic;
using System.Linq;
using Dusmere.Game;
using Dusmere.QellData;

/// <summary>
/// The first maker of floors: walls by chance, opened until all ground hangs together, and everything else on cells drawn
/// blindly. No seed decides any of it, and it saves nothing.
/// </summary>
public sealed class MapCreator(Dungeon floor) : IMapCreator
{
    private const int Tries = 3;

    private readonly Grid ways = new(floor.gridWidth, floor.gridHeight);
    private List<GridData> cells = [];

    public Mapdata GenerateMap()
    {
        var map = new Mapdata();
        MapDataExtern.Init(map);
        var free = LayGround(needed: 1 + map.monsters.Count);
        var spawn = free.RandomPop(popout: true) ?? cells[0];
        spawn.gridType = GridType.Ground;
        Place(free, map.monsters.Count, cell => MapDataExtern.PutMonster(cell, MapDataExtern.PopMonster(map)));
        foreach (var (kind, count) in Buildings())
        {
            Place(free, count, cell => cell.gridType = kind);
        }

        List<GridData> covered = [];
        Place(free, (int)MathF.Round((floor.maxIndexPara - floor.minIndexPara) * free.Count), covered.Add);
        covered.ForEach(static cell => cell.isRandomNode = 1);
        Place(covered, DungeonExtern.GetRandomItemNum(floor), static cell => cell.gridType = GridType.RandomEvent);
        Place(covered, DungeonExtern.GetInvisibleMonsterNum(floor), static cell => cell.gridType = GridType.InvisibleMonster);
        MapDataExtern.InitFromGrids(map, cells, spawn);
        return map;
    }

    private static bool IsGround(GridData cell) => cell.gridType == GridType.Ground;

    private static void Place(List<GridData> free, int count, Action<GridData> put)
    {
        for (; count > 0 && free.RandomPop(popout: true) is { } cell; count--)
        {
            put(cell);
        }
    }

    private (GridType Kind, int Count)[] Buildings() =>
    [
        (GridType.Chest, DungeonExtern.GetChestNum(floor)),
        (GridType.Anvil, DungeonExtern.GetBlackSmithNum(floor)),
        (GridType.CardShop, DungeonExtern.GetCardShopNum(floor)),
        (GridType.AttributeShop, DungeonExtern.GetAttributeNum(floor)),
        (GridType.Monastery, DungeonExtern.GetMonasteryNum(floor)),
        (GridType.HealthPool, DungeonExtern.GetHealthPoolNum(floor)),
        (GridType.Bandage, DungeonExtern.GetBandageNum(floor)),
        (GridType.RamdomBuild, DungeonExtern.GetRandomBuildNum(floor)),
    ];

    private List<GridData> LayGround(int needed)
    {
        for (int attempt = 0; attempt < Tries; attempt++)
        {
            ScatterWalls();
            Connect();
            if (cells.Count(IsGround) >= needed)
            {
                return cells.FindAll(IsGround);
            }
        }

        Debug.Log(" 一次也不成功?!!");
        return cells.FindAll(IsGround);
    }

    private void ScatterWalls()
    {
        float chance = ConfigureManager.Instance.defaultConfig.wallProbability;
        cells =
        [
            .. Enumerable.Range(0, ways.width * ways.height).Select(number => new GridData
            {
                x = number % ways.width,
                y = number / ways.width,
                gridType = GlobalRandom.Current.Value < chance ? GridType.Wall : GridType.Ground,
            }),
        ];
    }

    /// <summary>Digs from the first piece of ground to each cell that cannot be reached from it.</summary>
    private void Connect()
    {
        List<int> open = [.. Enumerable.Range(0, cells.Count).Where(number => IsGround(cells[number]))];
        foreach (int cell in open.Skip(1).ToList().Where(cell => ways.Take(open, open[0], cell).Count == 0))
        {
            foreach (int step in ways.Take(null, cell, open[0]).Except(open).ToList())
            {
                cells[step].gridType = GridType.Ground;
                open.Add(step);
            }
        }
    }
}
