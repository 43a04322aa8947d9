namespace Dusmere.ProtoConfig;

/// <summary>Kinds of map templates in the Resource table.</summary>
public enum ResType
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
}
