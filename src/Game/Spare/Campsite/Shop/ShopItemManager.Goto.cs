namespace Dusmere.InAppPurchase;

using Dusmere.Analytics;
using Dusmere.Game;

public sealed partial class ShopItemManager
{
    /// <summary>Opens the stall, from anywhere, at the closer look at one of its entries.</summary>
    public void GotoShopPanel(int id)
    {
        NetworkTimeManager.Instance.RefreshNowNetTimeOpenStarShop();
        EventCenter.instance.Raise(new UIEventShowShopItem(id));
        AnalyticsManager.Instance.RaiseCustomEvent(new AnalyticsStepFirstEnterStarDustShop());
    }
}
