namespace Dusmere.InAppPurchase;

using System;
using Dusmere.Game;

/// <summary>Asks the screen to show what a purchase has brought, and to say when that is over.</summary>
public sealed class UIEventShowGainedItems(ShopItemDataInfo view, Action afterShown) : BaseEvent
{
    public ShopItemDataInfo View { get; } = view;

    public Action AfterShown { get; } = afterShown;
}
