namespace Dusmere.Game;

using System;
using Dusmere.Engine;
using Dusmere.InAppPurchase;

/// <summary>A purchase of several items: its bag shakes for a moment, then they come out one by one.</summary>
[TemplatePath("StarShop/GiftBag")]
public sealed class UIGiftBag : Dialog
{
    private const float OpeningTime = 1.3f;

    public Image Picture { get; set; } = null!;

    /// <summary>Shows what a purchase has brought; a single item needs no bag.</summary>
    public static void Show(ShopItemDataInfo view, Action afterShown)
    {
        if (view.ItemList.Count < 2 || PopupWindowManager.Instance.showPopupWindow<UIGiftBag>() is not { } bag)
        {
            NewBuyShopItemPanle.ShowAll(view.ItemList, view.HasItem, afterShown, view.Count);
            return;
        }

        bag.Picture.Sprite = RunIcons.Find(view.ItemData.Config.imgGroup, view.ItemData.Config.img);
        bag.windowCloseListener += afterShown;
        TimerManager.Instance.addDelayTimerf(OpeningTime, _ => bag.Open(view), bag);
    }

    private void Open(ShopItemDataInfo view)
    {
        Object.SetActive(false);
        NewBuyShopItemPanle.ShowAll(view.ItemList, view.HasItem, Close, view.Count);
    }
}
