namespace Dusmere.InAppPurchase;

using Dusmere.ProtoConfig;

/// <summary>An entry of the campsite's shop and how often it was bought.</summary>
public sealed class ShopItemData(NewShopItem config, int buyNum)
{
    public NewShopItem Config { get; } = config;

    public int BuyNum { get; set; } = buyNum;
}
