/*
 * Shows two priced offers and hands the chosen one to the opener through OnBuy. Both are filled
 * when the window starts, and FreshUi has to be called again if the ids change after that. An id
 * without a row leaves its label and button untouched.
 */
namespace Dusmere.Game;

using System;
using Dusmere.Engine;
using Dusmere.InAppPurchase;

/// <summary>Two offers of resurgence coins. It buys nothing itself: the opener is handed the chosen one.</summary>
[TemplatePath("StarShop/BuyLife")]
public sealed class UIBuyLifePanel : PopupWindow
{
    private const int PaidInStarDust = 1;

    public UIBuyLifePanel() => isOpaque = false;

    public int LifeId1 { get; set; } = 20;

    public int LifeId2 { get; set; } = 21;

    [NotAuthored]
    public Action<ShopItemData>? OnBuy { get; set; }

    public Label PriceText1 { get; set; } = null!;

    public Label PriceText2 { get; set; } = null!;

    public Button BtnBuy1 { get; set; } = null!;

    public Button BtnBuy2 { get; set; } = null!;

    public void FreshUi()
    {
        Offer(LifeId1, PriceText1, BtnBuy1);
        Offer(LifeId2, PriceText2, BtnBuy2);
    }

    protected override void OnStarted() => FreshUi();

    private void Offer(int id, Label price, Button buy)
    {
        if (ConfigureManager.Instance.GetNewShopItem(id) is { } row)
        {
            // Only a row paid in star dust shows a price: the text "450" is parsed to the number
            // 450 and then formatted. Other types leave the label empty.
            price.Text = row.type == PaidInStarDust ? row.price.ToInt().ToDustStr() : "";
            // OnBuy is read at the click and not here, so the opener may set it after the start.
            // While it is null, a click does nothing.
            buy.Click.AddNewListener(() => OnBuy?.Invoke(new ShopItemData(row, 0)));
        }
    }
}
