namespace Dusmere.InAppPurchase;

using Dusmere.Game;

/// <summary>An entry is about to be handed over: its view joins the queue.</summary>
public sealed class UIEventShowShopBuyPanel(ShopItemData itemData, bool needCheckRestrunStarDustAni = true, int count = 1) : BaseEvent
{
    public ShopItemData ItemData { get; } = itemData;

    /// <summary>So many at once are told in one go.</summary>
    public int Count { get; } = count;

    /// <summary>Whether items that are owned already are shown as paid back.</summary>
    public bool NeedCheckRestrunStarDustAni { get; } = needCheckRestrunStarDustAni;
}
