/*
 * Gives each kind of map cell a fixed number, so that maps already stored keep their meaning.
 */
namespace Dusmere.QellData;

/// <summary>What a cell of the map is; stored as its number.</summary>
public enum GridType
{
    Ground = 0,
    Wall = 1,
    Enemy = 2,
    BigEnemy = 3,
    Chest = 4,
    Anvil = 5,
    CardShop = 6,
    AttributeShop = 7,
    Monastery = 8,
    CardExchangeShop = 9,
    Altar = 10,
    Mushroom = 11,
    HealthPool = 12,
    Bandage = 13,
    Boss = 14,
    RandomEvent = 15,
    RamdomBuild = 16,
    InvisibleMonster = 17,
    RuneShop = 18,
    WatchTower = 19,
    Chancel = 20,
    WishingWell = 21,
    EquipShop = 22,
    ArtifactShop = 23,
    /// <summary>
    /// The highest number in use: a new kind can take 25 without changing stored cells.
    /// </summary>
    BuildRecoverHp = 24,
}
