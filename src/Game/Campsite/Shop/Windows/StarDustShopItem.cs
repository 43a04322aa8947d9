/*
 * Fills one ware's tag from an offer and passes presses on to whoever laid the ware out.
 * SetShopItem has to come first: it stores the offer, sets what stays the same, and ends in
 * Refresh, which redoes the button, the price, the discount and the count. Refresh can then be
 * called alone whenever the account or the time changes. Look and Buy decide nothing themselves;
 * they hand the stored offer to the two callbacks.
 */
namespace Dusmere.Game;

using System;
using System.Globalization;
using Dusmere.Engine;
using Dusmere.InAppPurchase;

/// <summary>One ware of the stall: its picture on a tag, and the button with its price.</summary>
public sealed class StarDustShopItem : Component, IInterfaceElement
{
    private const string DiscountColour = "#FDE15B";

    public Image Frame { get; set; } = null!;

    /// <summary>Hangs on the three special frames.</summary>
    public Image Badge { get; set; } = null!;

    public Image Icon { get; set; } = null!;

    /// <summary>Takes the place of the other for what is large.</summary>
    public Image Icon1 { get; set; } = null!;

    public LocalizedText txt_name { get; set; } = null!;

    /// <summary>How much a box still holds, or how many there are in a bag.</summary>
    public LocalizedText TextLeft { get; set; } = null!;

    public Button btn_buy { get; set; } = null!;

    public Label TextPrice { get; set; } = null!;

    public SceneObject Icon_ForDiscount { get; set; } = null!;

    public Label TextForDiscount { get; set; } = null!;

    [NotAuthored]
    public Action<ShopItemData>? onClickShopItem { get; set; }

    [NotAuthored]
    public Action<ShopItemData>? onClickItemBuy { get; set; }

    public ShopItemData ShopItem { get; private set; } = null!;

    public void SetShopItem(ShopItemData item)
    {
        ShopItem = item;
        // Both images get the same sprite, and isIcon1 picks the one that is seen; a value other
        // than 0 or 1 shows neither.
        Icon.Sprite = Icon1.Sprite = RunIcons.Find(item.Config.imgGroup, item.Config.img);
        Icon.Object.SetActive(item.Config.isIcon1 == 0);
        Icon1.Object.SetActive(item.Config.isIcon1 == 1);
        txt_name.SetTextByKey(item.Config.name);
        (string frame, string? badge) = item.Config.appearType switch
        {
            1 => ("bairikuang", "badge_cloud"),
            2 => ("shouchongkuang", "badge_value"),
            3 => ("meirikuang", "badge_day"),
            _ => ("gift_frame", null),
        };
        Frame.Sprite = RunIcons.Find("ShopItemImages", frame);
        // Types other than 1, 2 and 3 have no badge; the image is disabled then, whatever the
        // lookup gives for null.
        Badge.Sprite = RunIcons.Find("ShopItemImages", badge);
        Badge.Enabled = badge is not null;
        Refresh();
    }

    public void Refresh()
    {
        var row = ShopItem.Config;
        var texts = LocalizationManager.Instance;
        // What can't be bought wins over what is free: such a gift gets the plain button and the
        // owned text, not the green one.
        bool canBuy = AccountDataManager.Instance.IsCanBuy(row);
        bool isGift = ShopItem.IsFree() || ShopItem.BuyMode == BuyMode.TEST;
        btn_buy.Interactable = canBuy;
        btn_buy.Get<Image>()!.Sprite = RunIcons.Find("Common", !canBuy ? "ButtonPlain" : isGift ? "ButtonGreen" : "ButtonRed");
        TextPrice.Text = !canBuy ? texts.GetString("UIAlreadyOwned") : isGift ? texts.GetString("UIBtnGet") : PriceLabel();
        TextForDiscount.Text = row.GetDiscountRate();
        Icon_ForDiscount.SetActive(TextForDiscount.Text.Length > 0);

        // A box tells how many things are left in it. Otherwise the first number of the row's list
        // counts if it is above 0: "5|2" shows 5, while "0|3" falls through to the plain daily
        // text or to none.
        if (row.GetBoxType() is { } box)
        {
            int left = StarBoxLogicManager.Instance.GetRemaining(box).Count;
            TextLeft.SetTextByKey(left == 0 ? "UIBoxEmpty" : "UIBoxLeft", left);
        }
        else if (row.includeIconNumText.ToIntList('|') is [> 0 and var count, ..])
        {
            TextLeft.SetTextByKey(row.IsDaily() ? "UIShopDailyCount" : "UIShopCount", count);
        }
        else
        {
            TextLeft.SetTextByKey(row.IsDaily() ? "UIShopDaily" : "");
        }
    }

    public void Look() => onClickShopItem?.Invoke(ShopItem);

    public void Buy() => onClickItemBuy?.Invoke(ShopItem);

    /// <summary>
    /// During a discount the current price stands in colour, followed by the original one, smaller,
    /// struck through and as a bare number.
    /// </summary>
    private string PriceLabel()
    {
        int price = ShopItem.GetPrice(getOriginPrice: false);
        string label = ShopItem.BuyMode == BuyMode.SkinStamps ? price.ToSkinStampsStr() : price.ToDustStr();
        return ShopItem.Config.IsInDiscount()
            ? $"{label.ToColorByStr(DiscountColour)} "
                + $"<size=80%>{ShopItem.GetPrice(getOriginPrice: true).ToString(CultureInfo.InvariantCulture).ToStrikethrough()}"
            : label;
    }
}
