namespace Dusmere.Game;

using System;
using Dusmere.Engine;

public sealed partial class UIStarDustShop
{
    /// <summary>Brings the shelf with the resurgence coins into view, if the stall has any.</summary>
    public void FocusResurgenceCoinItem()
    {
        var wares = items.FindAll(item => item.Object.Parent == Shelves);
        if (wares.FindIndex(static item => item.ShopItem.Config.name == "GetExtraLife") is >= 0 and var place)
        {
            int columns = Shelves.Get<GridLayout>()!.Columns;
            Shelves.Parent!.Get<ScrollView>()!.AutoFocusVertical(1 - (place / columns / (float)Math.Max(1, (wares.Count - 1) / columns)));
        }
    }

    public void ShowShopItemById(int itemid) => ShowOffer(offer => offer.Config.id == itemid);
}
