/*
 * Reaches the stall by the shop manager's own jump, with 7 as its target, and then looks up the
 * window that this opened.
 */
namespace Dusmere.Game;

using Dusmere.InAppPurchase;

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
