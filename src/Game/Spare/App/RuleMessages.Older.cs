/*
 * Opens a popup for each of three events and hands it the event's data; when no window comes back,
 * the data is dropped.
 */
namespace Dusmere.Game;

internal static partial class RuleMessages
{
    static partial void ListenToOlderRules(EventCenter bus)
    {
        bus.AddListener<UIEventShowStarDust>(static e =>
            PopupWindowManager.Instance.showPopupWindow<GetStarDustPanle>()?.setGetStarDust(e.Num));
        bus.AddListener<UIEventShowShopItem>(static e =>
            PopupWindowManager.Instance.showPopupWindow<UIStarDustShop>()?.ShowShopItemById(e.Id));
        bus.AddListener<UIEventOldDataConverted>(static e =>
            PopupWindowManager.Instance.showPopupWindow<UINoticeUpgradeOldData>()?.Converted = e);
    }
}
