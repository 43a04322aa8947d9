/*
 * One table describes each house of the map, and the lookups below it turn a cell's kind into a
 * row. A row lives through two moments: when the cell is made, Stock writes the drawn goods into
 * the cell, and when the hero comes, TriggerBuild runs Enter or else asks the Prompt, which reads
 * those goods back from the same cell. What Stock draws is therefore settled before the visit. To
 * add a house, append a row with its own Kind, and give it Enter or Prompt, or its door does
 * nothing.
 */
namespace Dusmere.Game;

using System.Collections.Generic;
using System.Linq;
using Dusmere.ProtoConfig;
using Dusmere.QellData;

/// <summary>The houses of the map, and what lies behind their doors.</summary>
public static class Houses
{
    /// <summary>In the order in which they take their places on a floor. Stored seeds rest on it: a new house comes last.</summary>
    public static readonly IReadOnlyList<House> All =
    [
        new(GridType.Chest, BuildingType.Chest, HouseUse.Find, "baoxiang", Letter: null)
        {
            // The first function reads the chapter's row and the second the difficulty's; in each
            // pair the range for one floor comes first and the one for all floors second, so
            // swapping them would still compile but plan wrong numbers. Bandage passes no
            // difficulty function and so keeps the chapter's ranges on harder difficulties.
            // Monastery, HealthPool, Bandage and RamdomBuild leave SkipsBoss at its default,
            // false.
            Columns = new("ChestNum", row => (row.ChestNum, row.ChestNumTotal), row => (row.ChestNum, row.ChestNumTotal), SkipsBoss: true),
            Count = (floor, more) => floor.chestNum += more,
            Stock = (cell, _) => (cell.chest = new()).contents.AddRange(Goods.RandomBaoXiangData(1)),
            Prompt = cell => new ChestPrompt(cell, isTrueGrid: true),
            Enter = ChestDoor.Open,
        },
        new(GridType.Anvil, BuildingType.Anvil, HouseUse.Trade, "UIAnvil", 'A')
        {
            Columns = new(
                "blacksmith",
                row => (row.blacksmith, row.blacksmithTotal),
                row => (row.blacksmith, row.blacksmithTotal),
                SkipsBoss: true),
            Count = (floor, more) => floor.blackSmithNum += more,
            Stock = (cell, _) => cell.upgradeShop = new(),
            Prompt = cell => new AnvilPrompt(cell),
        },
        new(GridType.CardShop, BuildingType.CardShop, HouseUse.Trade, "CardShop", 'C')
        {
            Columns = new(
                "CardshopNum",
                row => (row.CardshopNum, row.CardshopTotal),
                row => (row.CardshopNum, row.CardshopTotal),
                SkipsBoss: true),
            Count = (floor, more) => floor.cardShopNum += more,
            Stock = (cell, _) => (cell.shop = new()).cards.AddRange(Goods.RandomShopDataNew()),
            Prompt = cell => new ShopPrompt(cell),
        },
        new(GridType.ArtifactShop, BuildingType.ArtifactShop, HouseUse.Trade, "CardShop", 'R')
        {
            Columns = new(
                "runeShopNum",
                row => (row.runeShopNum, row.runeShopTotal),
                row => (row.runeShopNum, row.runeShopTotal),
                SkipsBoss: true),
            Count = (floor, more) => floor.artifactShopNum += more,
            Stock = (cell, _) => (cell.artifactShopData = new()).data.AddRange(Goods.RandomArtifactShopDataNew()),
            Prompt = cell => new ShopPrompt(cell),
        },
        new(GridType.AttributeShop, BuildingType.AttributeShop, HouseUse.Rest, "UIAttributeShop", Letter: null)
        {
            Columns = new(
                "attributeShop",
                row => (row.attributeShop, row.attributeShopTotal),
                row => (row.attributeShop, row.attributeShopTotal),
                SkipsBoss: true),
            Count = (floor, more) => floor.attributeNum += more,
            Stock = (cell, _) => (cell.lab = new()).medicamentIds.AddRange(Goods.GetMedicentPool(Settings.MedicineShopOnceSkillNumLimit)),
            Prompt = cell => new MedicineShopPrompt(cell),
        },
        new(GridType.Monastery, BuildingType.Monastery, HouseUse.Find, "Monastery", 'M')
        {
            Columns = new("Monastery", row => (row.Monastery, row.MonasteryTotal), row => (row.Monastery, row.MonasteryTotal)),
            Count = (floor, more) => floor.MonasteryNum += more,
            Stock = (cell, _) => cell.deleteShop = new(),
            Prompt = cell => new MonasteryPrompt(cell),
        },
        new(GridType.HealthPool, BuildingType.HealthPool, HouseUse.Rest, "Notice", 'P')
        {
            Columns = new("Healthpool", row => (row.Healthpool, row.HealthpoolTotal), row => (row.Healthpool, row.HealthpoolTotal)),
            Count = (floor, more) => floor.healthPoolNum += more,
            Stock = (cell, _) => cell.healthPool = new(),
            Prompt = cell => new HealthPoolPrompt(cell),
        },
        new(GridType.Bandage, BuildingType.Bandage, HouseUse.Rest, "Bandage", Letter: null)
        {
            Columns = new("bandage", row => (row.bandage, row.bandageTotal), OfDifficulty: null),
            Count = (floor, more) => floor.bandageNum += more,
            Stock = null,
            Prompt = null,
            Enter = FreeHouses.Bandage,
        },
        new(GridType.RamdomBuild, BuildingType.RandomEventBuilding, HouseUse.Find, "suijishijianxiaowu", Letter: null)
        {
            Columns = new(
                "RandomEventBuildingNum",
                row => (row.RandomEventBuildingNum, row.RandomEventBuildingtotal),
                row => (row.RandomEventBuildingNum, row.RandomEventBuildingtotal)),
            Count = (floor, more) => floor.randomBuildingNum += more,
            Stock = (cell, told) =>
            {
                // Drawn with the level of the current floor and the stories told so far, so the
                // player's floor must be set before cells are stocked. The draw happens here and
                // not at the door, which means that the story is fixed with the map.
                int story = RandomEventsManager.Instance.RandomOneID(PlayerData.Instance.Floor.level, told, RandomEventsManager.HousePool);
                cell.ramdomBuild = new() { randomId = story };
                // The caller's list is changed on purpose: it is how the next house of this kind
                // learns that the story is taken. If the first house draws story 7, the second is
                // handed a list that contains 7. Leave this out and the draw has nothing to tell
                // it of earlier houses.
                told.Add(cell.ramdomBuild.randomId);
            },
            Prompt = null,
            Enter = cell => RandomEventsManager.Instance.RandomBuildRun(cell),
        },
        new(GridType.WishingWell, BuildingType.WishingWell, HouseUse.Trade, "HealthPool", 'W')
        {
            Columns = null,
            Count = (floor, more) => floor.wishingWellNum += more,
            Stock = (cell, _) => cell.wishingWellData = new() { reseultCardId = Goods.DrawWellCard() },
            Prompt = cell => new WishingWellPrompt(cell),
        },

        // One of these four belongs to each page of the book (exclusiveBuild).
        new(GridType.RuneShop, BuildingType.RuneShop, HouseUse.Trade, "ciyuanshangren", Letter: null)
        {
            Columns = null,
            Count = null,
            Stock = (cell, _) => cell.runeShopData = new() { resultRuneId = Goods.DrawPackedRune() },
            Prompt = cell => new RuneShopPrompt(cell),
        },
        new(GridType.WatchTower, BuildingType.WatchTower, HouseUse.Find, "ForestDefog", Letter: null)
        {
            Columns = null,
            Count = null,
            Stock = null,
            Prompt = cell => new WatchTowerPrompt(cell),
        },
        new(GridType.Chancel, BuildingType.Chancel, HouseUse.Trade, "shengtan", 'L')
        {
            Columns = null,
            Count = null,
            Stock = null,
            Prompt = cell => new ChancelPrompt(cell),
        },
        new(GridType.EquipShop, BuildingType.EquipShop, HouseUse.Trade, "UIAnvil", 'E')
        {
            Columns = null,
            Count = null,
            Stock = (cell, _) => cell.equipShopData = new(),
            Prompt = cell => new EquipShopPrompt(cell),
        },

        // Comes up beside a hero who is badly hurt.
        new(GridType.BuildRecoverHp, BuildingType.BuildRecoverHp, HouseUse.Rest, "Bandage", Letter: null)
        {
            Columns = null,
            Count = null,
            Stock = null,
            Prompt = null,
            Enter = FreeHouses.Heal,
        },

        // Known to older maps; nothing puts them up today.
        Empty(GridType.Altar, BuildingType.Altar, "Notice"),
        Empty(GridType.CardExchangeShop, BuildingType.CardExchangeShop),
        Empty(GridType.Mushroom, BuildingType.Mushroom),
    ];

    /// <summary>
    /// Must stay below All, because static fields are initialised in the order of the text; above
    /// it, All would still be null and the whole class would fail to load. ToDictionary also throws
    /// on a duplicate key, so two rows with the same Kind break every use of the class, not just
    /// that house.
    /// </summary>
    private static readonly Dictionary<GridType, House> ByKind = All.ToDictionary(house => house.Kind);

    /// <summary>
    /// A property and not a field, so the manager is looked up when a Stock function runs and not
    /// while the table is being built.
    /// </summary>
    private static BuildingsShowMgr Goods => BuildingsShowMgr.Instance;

    /// <summary>
    /// Read anew at each use for the same reason: loading this class doesn't need the configuration
    /// to be there yet.
    /// </summary>
    private static DefaultConfigure Settings => ConfigureManager.Instance.defaultConfig;

    /// <summary>The house of a kind of cell; none for ground, walls, monsters and covered cells.</summary>
    public static House? Of(GridType kind) => ByKind.GetValueOrDefault(kind);

    /// <summary>Enters the house of a cell; nothing for a cell that holds none.</summary>
    public static void TriggerBuild(GridData cell)
    {
        // Enter wins over Prompt, and a row may have both. The chest does: its Enter,
        // ChestDoor.Open, first settles whether the chest is a monster, and only for an honest one
        // calls Keeper to ask the chest's prompt. Calling Keeper directly for a chest would skip
        // the fight.
        if (Of(cell.gridType)?.Enter is { } enter)
        {
            enter(cell);
        }
        else
        {
            // Two cases end here without doing anything: a kind that is not in the table, and a
            // row with neither Enter nor Prompt, such as Altar. Otherwise a new prompt is made for
            // each visit, so what must outlast the visit has to be kept in the cell or the run.
            Keeper(cell)?.Ask();
        }
    }

    /// <summary>What the house of a cell asks; none for those that ask nothing.</summary>
    internal static Prompt? Keeper(GridData cell) => Of(cell.gridType)?.Prompt?.Invoke(cell);

    /// <summary>
    /// Builds a row for a kind that is still recognised but does nothing. Of finds it, so an old
    /// map with such a cell can be read and entered without an error, while the missing Columns,
    /// Count and Stock mean that no chapter plans it, no floor counts it and no goods are drawn for
    /// it.
    /// </summary>
    private static House Empty(GridType kind, BuildingType building, string? sound = null) =>
        new(kind, building, HouseUse.Trade, sound, Letter: null) { Columns = null, Count = null, Stock = null, Prompt = null };
}
