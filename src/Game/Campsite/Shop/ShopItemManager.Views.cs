namespace Dusmere.InAppPurchase;

using System.Collections.Generic;
using System.Linq;
using Dusmere.Game;

// What was handed over is shown afterwards, one entry at a time.
public sealed partial class ShopItemManager
{
    private const int StarBoxRow = 2;

    private readonly Queue<ShopItemDataInfo> viewList = [];
    private bool isShowItemPanel;

    /// <summary>Whether views are shown or dropped; it follows the latest purchase or gift.</summary>
    public bool isNeedPopView { get; set; } = true;

    /// <summary>False until the player is in the camp: so long the views only queue up.</summary>
    public bool CanPopBuyItemView { get; set; }

    /// <summary>Shows the oldest view that waits, unless one is being shown.</summary>
    public void CheckBuyItemView()
    {
        while (CanPopBuyItemView && !isShowItemPanel && viewList.TryDequeue(out var view))
        {
            // A star box has an opening of its own.
            if (isNeedPopView && view.ItemData.Config.isGet != StarBoxRow && view.ItemList.Count > 0)
            {
                isShowItemPanel = true;
                EventCenter.instance.Raise(new UIEventShowGainedItems(view, ShowNext));
            }
        }
    }

    private void ShowNext()
    {
        isShowItemPanel = false;
        CheckBuyItemView();
    }

    private void ExcuteViewList(UIEventShowShopBuyPanel e)
    {
        var items = e.ItemData.Config.GetItems().Select(ConfigureManager.Instance.GetItem).OfType<ProtoConfig.Item>().ToList();
        var repeated = items.Where(item => e.NeedCheckRestrunStarDustAni && item.isPutInBag == 1 && Account.itemHistory.Contains(item.id));
        viewList.Enqueue(new ShopItemDataInfo(e.ItemData, e.Count, items, [.. repeated.Select(static item => item.id)]));
        CheckBuyItemView();
    }
}
