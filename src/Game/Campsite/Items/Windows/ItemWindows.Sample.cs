/*
 * Fills windows with rows from the real tables, so that they can be shown without a purchase: the
 * item window with a new item and with a refunded one, and the gift bag.
 */
namespace Dusmere.Game;

using Dusmere.ProtoConfig;

internal sealed class NewBuyShopItemPanleSample : WindowSample<NewBuyShopItemPanle>
{
    public override string WayOut => "BtnOK";

    protected override void Fill(NewBuyShopItemPanle window) =>
        window.setInfo([ConfigureManager.Instance.GetItem(ConfigureManager.Instance.GetJob(Job_Type.Samurai)!.itemID)!]);
}

internal sealed class RefundedItemSample : WindowSample<NewBuyShopItemPanle>
{
    public override string? WayOut => null;

    protected override void Fill(NewBuyShopItemPanle window)
    {
        var treasure = StarBoxLogicManager.Instance.GetContents((int)Job_Type.Warrior)[^1];
        // Must come before setInfo, which looks the id up in hasItems to decide whether a refund
        // is shown.
        window.hasItems = [treasure.id];
        window.setInfo([treasure]);
    }
}

internal sealed class UIGiftBagSample : WindowSample<UIGiftBag>
{
    public override string? WayOut => null;

    public override bool StaysAtBackKey => true;

    /// <summary>
    /// UIGiftBag.Show starts the opening timer; setting only the picture leaves the bag unopened.
    /// </summary>
    protected override void Fill(UIGiftBag window) => window.Picture.Sprite = RunIcons.Find("ShopItemImages", "shop_sparks_many");
}
