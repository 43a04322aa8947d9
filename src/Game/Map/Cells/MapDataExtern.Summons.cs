/*
 * Each public summoner passes a change to the shared Summon loop, which draws cells at random,
 * applies the change and announces it through Changed. Candidates are the map's ground cells,
 * except for the healing house, which takes cells in the hero's view. A null map yields no
 * candidates, so nothing happens.
 */
namespace Dusmere.Game;

using System;
using System.Collections.Generic;
using Dusmere.QellData;

// New things on free ground, seen or not; never under the hero.
public static partial class MapDataExtern
{
    private static SpecialMonsterManager Special => SpecialMonsterManager.Instance;

    public static void SummonMonsters(Mapdata? map, int needNum) =>
        Summon(map, needNum, cell => PutMonster(cell, Special.GetRandomMonsterByType(SpecialMonsterManager.OrdinaryType)));

    public static void SummonHideMonsters(Mapdata? map, int needNum) => Summon(map, needNum, cell =>
    {
        // With no monster to give, the cell stays ground, yet it still counts towards needNum.
        if (Special.GetAInvisibleMonster() is var id and not SpecialMonsterManager.None)
        {
            cell.gridType = GridType.InvisibleMonster;
            // Fog returns even to a cell already seen, so Reveal will announce it again once the
            // hero has it in view.
            cell.isSearched = 0;
            cell.invisible = new GridData.Invisible { monId = id };
        }
    });

    public static void SummonMimic(Mapdata? map, int needNum) => Summon(map, needNum, cell =>
    {
        if (Special.GetAChestMonster() is var id and not SpecialMonsterManager.None)
        {
            PutChest(cell, (int)ChestContentType.Monster, id);
        }
    });

    public static void SummonChest(Mapdata? map, int needNum) => Summon(map, needNum, cell =>
    {
        Build(cell, GridType.Chest);
        if (cell.chest!.contents.Count == 0)
        {
            // Back to ground, since TakeChestGift clears a chest only after giving a gift and
            // would leave an empty one standing.
            cell.gridType = GridType.Ground;
        }
    });

    public static void SummonOrderChest(Mapdata? map, int type, int id, int needNum) =>
        Summon(map, needNum, cell => PutChest(cell, type, id));

    /// <summary>
    /// A healing house in the hero's sight, in the place of anything but the monster with the key, or one that the boss is waiting for.
    /// </summary>
    public static void SummonBuildRecoverHp(Mapdata map, int num)
    {
        var near = GetCrossNeibours(map, GetPlayerGrid(map)!);
        bool takesMonsters = HasMonsterToSpare(map);
        // With 5 alive, DungkillMonsterNum 3 and needKillNum 8, 8 > 8 fails and all monster cells
        // drop out.
        near.RemoveAll(cell => cell.gridType == GridType.Enemy && (!takesMonsters || IsKeyMonster(cell)));
        Summon(map, near, num, cell => cell.gridType = GridType.BuildRecoverHp);
    }

    /// <summary>Whether the boss could still be woken with one monster less.</summary>
    public static bool HasMonsterToSpare(Mapdata map) => GetAliveMonsterNum(map) + Run.Floor.DungkillMonsterNum > Run.Floor.needKillNum;

    private static void Build(GridData cell, GridType kind)
    {
        // The kind must be set first, because Stock picks the house by it.
        cell.gridType = kind;
        Stock(cell);
    }

    private static void PutChest(GridData cell, int type, int id)
    {
        cell.gridType = GridType.Chest;
        cell.chest = new GridData.Chest();
        cell.chest.contents.Add(new GridData.ChestContent { type = type, id = id });
    }

    private static void Summon(Mapdata? map, int count, Action<GridData> change) => Summon(map, GetAllGround(map), count, change);

    private static void Summon(Mapdata? map, List<GridData> candidates, int count, Action<GridData> change)
    {
        // Popping removes the candidate, so the loop ends even when fewer cells than count are
        // usable. The hero's cell is discarded without lowering count.
        while (count > 0 && candidates.RandMgrPop(popout: true, isUseSeed: true) is { } cell)
        {
            if (IsthisGridCanPut(map!, cell))
            {
                change(cell);
                Changed(cell);
                count--;
            }
        }
    }
}
