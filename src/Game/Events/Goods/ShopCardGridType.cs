namespace Dusmere.Game;

/// <summary>What a slot of the card shop may hold.</summary>
public enum ShopCardGridType
{
    /// <summary>A card that has no advanced form.</summary>
    BasicNormalCard = 0,

    /// <summary>A card in its basic form, also when it has another.</summary>
    BasicAdvancedCard = 1,

    /// <summary>A card in its advanced form, if the job has learned that.</summary>
    AdvancedCard = 2,
}
