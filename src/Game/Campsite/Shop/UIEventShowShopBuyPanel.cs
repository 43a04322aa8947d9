namespace Dusmere.InAppPurchase;

using Dusmere.Game;

/// <summary>An entry is about to be handed over: its view joins the queue.</summary>
public sealed class UIEventShowShopBuyPanel(ShopItemData itemData, bool needCheckRestrunStarDustAni = true) : BaseEvent
{
    public ShopItemData ItemData { get; } = itemData;

    /// <summary>Whether items that are owned already are shown as paid back.</summary>
    public bool NeedCheckRestrunStarDustAni { get; } = needCheckRestrunStarDustAni;
}
