namespace Dusmere.InAppPurchase;

using System;
using Dusmere.Game;

/// <summary>Opens the shop's panel for one entry.</summary>
public sealed class UIEventShowShopBuyPanel(ShopItemData item, bool needCheckAni, Action? action) : BaseEvent
{
    public ShopItemData Item { get; } = item;

    public bool NeedCheckAni { get; } = needCheckAni;

    public Action? Action { get; } = action;
}
