namespace Dusmere.Game;

using System.Collections.Generic;
using System.Linq;
using Dusmere.QellData;

// What a cell holds is drawn once, when the cell is made, and stored with it.
public static partial class MapDataExtern
{
    private const int RuneShopSource = 21;

    /// <summary>Begins the map of the floor in play.</summary>
    public static void Init(Mapdata map)
    {
        var floor = Run.Floor;
        map.level = floor.level;
        map.width = floor.gridWidth;
        map.height = floor.gridHeight;
        map.monsters.AddRange(floor.monsters.OrderBy(id => Tables.GetMonster(id)?.level));
        map.LevelRunes = 0;
    }

    /// <summary>Takes the cells in and stocks their buildings, in the order given.</summary>
    public static void InitFromGrids(Mapdata map, IEnumerable<GridData> grids, GridData playerGrid)
    {
        RuneManager.Instance.ThisLevelShowedRunes.Clear();
        map.playerGridx = playerGrid.x;
        map.playerGridy = playerGrid.y;
        map.allGrids.Clear();
        List<GridData> cells = [.. grids];
        foreach (var column in cells.OrderBy(cell => cell.x).ThenBy(cell => cell.y).GroupBy(cell => cell.x))
        {
            map.allGrids.Add(new row());
            map.allGrids[^1].datas.AddRange(column);
        }

        List<int> stories = [];
        cells.ForEach(cell => Stock(cell, stories));
    }

    /// <summary>Gives a monster's record its monster, at full life.</summary>
    public static void Init(GridData.Enermy enemy, int id)
    {
        enemy.monsterID = id;
        enemy.health = Tables.GetAllMonster().GetValueOrDefault(id)?.hp ?? enemy.health;
    }

    /// <summary>Takes the next of the monsters that wait for a cell; 0 when none does.</summary>
    public static int PopMonster(Mapdata map)
    {
        if (map.monsters is not [int next, ..])
        {
            return 0;
        }

        map.monsters.RemoveAt(0);
        return next;
    }

    /// <summary>Puts a monster on the cell. Without a monster the cell is ground: an empty blocker could never be beaten.</summary>
    public static void PutMonster(GridData cell, int id)
    {
        cell.gridType = id > 0 ? GridType.Enemy : GridType.Ground;
        if (id > 0)
        {
            Init(cell.enermy = new GridData.Enermy(), id);
        }
    }

    /// <summary>Draws what the cell's kind of building offers. <paramref name="stories"/> are those that other houses have already.</summary>
    public static void Stock(GridData cell, List<int>? stories = null)
    {
        var offers = BuildingsShowMgr.Instance;
        switch (cell.gridType)
        {
            case GridType.Enemy:
                cell.enermy ??= new GridData.Enermy();
                break;
            case GridType.Chest:
                cell.chest = new GridData.Chest();
                cell.chest.contents.AddRange(offers.RandomBaoXiangData(1));
                break;
            case GridType.Anvil:
                cell.upgradeShop = new GridData.UpgradeShop();
                break;
            case GridType.CardShop:
                cell.shop = new GridData.CardShop();
                cell.shop.cards.AddRange(offers.RandomShopDataNew());
                break;
            case GridType.AttributeShop:
                cell.lab = new GridData.Lab();
                cell.lab.medicamentIds.AddRange(offers.GetMedicentPool(Tables.defaultConfig.MedicineShopOnceSkillNumLimit));
                break;
            case GridType.Monastery:
                cell.deleteShop = new GridData.DeleteShop();
                break;
            case GridType.HealthPool:
                cell.healthPool = new GridData.HealthPool();
                break;
            case GridType.RamdomBuild:
                cell.ramdomBuild = new GridData.RamdomBuild { randomId = RandomEventsManager.Instance.RandomOneID(Run.Floor.level, stories ?? [], RandomEventsManager.HousePool) };
                stories?.Add(cell.ramdomBuild.randomId);
                break;
            case GridType.RuneShop:
                var runes = RuneManager.Instance.GetConditionRunes(Run.Job.jobType, RuneShopSource, 1, true, true, null);
                cell.runeShopData = new GridData.RuneShopData { resultRuneId = runes.RandomPop() };
                break;
            case GridType.WishingWell:
                int level = new List<int> { 0, 1, 2, 3 }.RandomPop(Tables.defaultConfig.RandomReplaceCardWeigh.ToIntList('|'));
                cell.wishingWellData = new GridData.WishingWellData { reseultCardId = CardManager.Instance.GetRandomOrderLvCard(level, null, false) };
                break;
            case GridType.EquipShop:
                cell.equipShopData = new GridData.EquipShopData();
                break;
            case GridType.ArtifactShop:
                cell.artifactShopData = new GridData.ArtifactShopData();
                cell.artifactShopData.data.AddRange(offers.RandomArtifactShopDataNew());
                break;
        }
    }
}
