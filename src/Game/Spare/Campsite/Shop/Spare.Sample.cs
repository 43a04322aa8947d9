namespace Dusmere.Game;

using Dusmere.InAppPurchase;
using Dusmere.ProtoConfig;

/// <summary>The shop's table sells no coins, since no tale takes them: the sample brings its two offers along.</summary>
internal sealed class UIBuyLifePanelSample : WindowSample<UIBuyLifePanel>
{
    protected override void Prepare()
    {
        var rows = ConfigureManager.Instance.GetNewShopItems();
        rows.TryAdd(20, new NewShopItem { id = 20, type = 1, price = "100" });
        rows.TryAdd(21, new NewShopItem { id = 21, type = 1, price = "450" });
    }
}

/// <summary>The stall, opened at its bag of sparks.</summary>
internal sealed class GotoShopPanelSample : UIStarDustShopSample
{
    public override string? WayOut => null;

    public override bool StaysAtBackKey => true;

    protected override UIStarDustShop? Show()
    {
        ShopItemManager.Instance.GotoShopPanel(7);
        return PopupWindowManager.Instance.Find<UIStarDustShop>();
    }
}
