namespace Dusmere.ProtoConfig;

/// <summary>Kinds of buildings on the map; the number is the key of the Building row.</summary>
public enum BuildingType
{
    Anvil = 1,
    CardShop = 2,
    Chest = 3,
    AttributeShop = 4,
    Monastery = 5,
    CardExchangeShop = 6,
    Altar = 7,
    Mushroom = 8,
    HealthPool = 9,
    Bandage = 10,
    Wall = 11,
    RandomEventBuilding = 12,
    RuneShop = 13,
    WatchTower = 14,
    Chancel = 15,
    WishingWell = 16,
    EquipShop = 17,
    ArtifactShop = 18,
    BuildRecoverHp = 19,
}
