namespace Dusmere.Game;

using System;
using System.Collections.Generic;
using System.Linq;
using Dusmere.Engine;
using Dusmere.InAppPurchase;

/// <summary>The merchant's stall: goods for star dust on its shelves, the day's gifts and goods for stamps on its counter.</summary>
[TemplatePath("StarShop/NewStarDustShop01Panel")]
public sealed partial class UIStarDustShop : PopupWindow
{
    private readonly List<StarDustShopItem> items = [];

    public UIStarDustShop() => isOpaque = false;

    public SceneObject Shelves { get; set; } = null!;

    public SceneObject Counter { get; set; } = null!;

    /// <summary>Stands on the counter when nothing lies there.</summary>
    public SceneObject ComeTomorrow { get; set; } = null!;

    public StarDustShopItem ItemTemplate { get; set; } = null!;

    public StarShopItemView starShopItemView { get; set; } = null!;

    public SceneObject TransMeteorIcon { get; set; } = null!;

    public SceneObject TransDarkMeteorIcon { get; set; } = null!;

    private static ShopItemManager Shop => ShopItemManager.Instance;

    /// <summary>Takes away what is no longer offered, brings the rest up to date and lays out what is new.</summary>
    public void FreshUI()
    {
        var offers = Shop.GetOffers();
        foreach (var gone in items.Where(item => !offers.Contains(item.ShopItem)).ToList())
        {
            items.Remove(gone);
            gone.Object.Destroy();
        }

        items.ForEach(static item => item.Refresh());
        ComeTomorrow.SetActive(offers.TrueForAll(static offer => offer.BuyMode == BuyMode.DUST));
        StopRoutine(nameof(Fill));
        StartRoutine(Fill(offers), nameof(Fill));
    }

    /// <summary>Opens the closer look at a job's star box.</summary>
    public void ShowBoxOf(int job) => ShowOffer(offer => offer.Config.GetBoxType() == job);

    /// <summary>Nobody buys a box blindly: from the shelf the price only opens the closer look.</summary>
    public void BuyShopItem(ShopItemData newShopItem)
    {
        if (newShopItem.Config.GetBoxType() is not null && !starShopItemView.Object.ActiveSelf)
        {
            Input.Current.Pointer.SpendClick();
            starShopItemView.Show(newShopItem);
            return;
        }

        starShopItemView.Hide();
        Shop.BuyShopItem(newShopItem, isNeedPopwindow: true);
    }

    public override bool OnBackKey()
    {
        if (!starShopItemView.Object.ActiveSelf)
        {
            return base.OnBackKey();
        }

        starShopItemView.Hide();
        return true;
    }

    protected override void OnStarted()
    {
        starShopItemView.starDustShopItem.onClickItemBuy = BuyShopItem;
        this.Listen(DataChangeType.OnDustCoinChanged, FreshUI);
        this.Listen(DataChangeType.OnShopItemDataChange, FreshUI);
        FreshUI();
        StartRoutine(WatchDiscounts());
    }

    private void ShowOffer(Predicate<ShopItemData> isWanted)
    {
        if (Shop.GetOffers().Find(isWanted) is { } item)
        {
            starShopItemView.Show(item);
        }
    }

    /// <summary>One ware a frame, so that opening the stall stalls nothing.</summary>
    private IEnumerator<Wait> Fill(List<ShopItemData> offers)
    {
        foreach (var offer in offers.Where(offer => !items.Exists(item => item.ShopItem == offer)))
        {
            var shelf = offer.BuyMode == BuyMode.DUST ? Shelves : Counter;
            var ware = ItemTemplate.Object.Copy(shelf);
            ware.Name = offer.Config.name;
            ware.SiblingIndex = items.Count(item => item.Object.Parent == shelf && offers.IndexOf(item.ShopItem) < offers.IndexOf(offer));
            ware.SetActive(true);
            var item = ware.Get<StarDustShopItem>()!;
            item.onClickShopItem = starShopItemView.Show;
            item.onClickItemBuy = BuyShopItem;
            item.SetShopItem(offer);
            items.Add(item);
            yield return Wait.Frame;
        }
    }

    private IEnumerator<Wait> WatchDiscounts()
    {
        while (Shop.AllItems.Exists(static item => item.Config.DiscountTime.IsHasContent()))
        {
            yield return Wait.Seconds(1);
            NetworkTimeManager.Instance.GetTimeAsync(() => items.ForEach(static item => item.Refresh()));
        }
    }
}
