namespace Dusmere.InAppPurchase;

/// <summary>How an entry of the shop is obtained.</summary>
public enum BuyMode
{
    DUST = 0,

    /// <summary>Given without payment.</summary>
    TEST = 2,
    SkinStamps = 3,
}
