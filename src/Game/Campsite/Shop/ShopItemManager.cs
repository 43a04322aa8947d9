namespace Dusmere.InAppPurchase;

using System.Collections.Generic;
using System.Linq;
using Dusmere.Game;
using Dusmere.QellData;

/// <summary>
/// The campsite's shop. Payment and goods change hands in one call, so they reach the disk in one save; windows only tell
/// of it afterwards (ShopItemManager.Views.cs).
/// </summary>
public sealed partial class ShopItemManager : Singleton<ShopItemManager>
{
    private List<ShopItemData>? allItems;

    /// <summary>All entries in the shop's order, with what the account has bought of each.</summary>
    public List<ShopItemData> AllItems => allItems ??=
    [
        .. ConfigureManager.Instance.GetNewShopItems().Values.OrderBy(static row => row.shopOrder)
            .Select(static row => new ShopItemData(row, Account.shopItemHistory.Find(note => note.id == row.id)?.buyNum ?? 0)),
    ];

    private static AccountDataManager Accounts => AccountDataManager.Instance;

    private static AccountData Account => Accounts.AccountData;

    public void Init() => EventCenter.instance.AddListener<UIEventShowShopBuyPanel>(ExcuteViewList);

    public ShopItemData? Find(int configId) => AllItems.Find(item => item.Config.id == configId);

    public void BuyShopItem(int configId, bool isNeedPopwindow)
    {
        var item = Find(configId);
        Debug.LogFormat("购买物品{0}：{1}", configId, item is null ? "不存在" : "存在");
        if (item is not null)
        {
            BuyShopItem(item, isNeedPopwindow);
        }
    }

    /// <summary>Takes the price and hands the goods over. What is sold out, or too dear, changes nothing.</summary>
    public void BuyShopItem(ShopItemData itemData, bool isNeedPopwindow)
    {
        isNeedPopView = isNeedPopwindow;
        Debug.Log($"BuyShopItem item: {itemData.BuyMode} id{itemData.Config.id}");
        if (!Accounts.IsCanBuy(itemData.Config))
        {
            return;
        }

        int price = itemData.GetPrice(getOriginPrice: false);
        switch (itemData.BuyMode)
        {
            case BuyMode.DUST when AntiAddictionManager.Instance.IsCanBuy(price) && Accounts.TryUseStarDust(price):
                HandOver(itemData, checkRefund: true);
                EventCenter.instance.Raise(new StatEventBuyShopItemWithDust(itemData.Config, 1, price));
                break;
            case BuyMode.SkinStamps when Accounts.TryUseSkinStamps(price):
                HandOver(itemData, checkRefund: true);
                break;
            case BuyMode.TEST when itemData.IsGetByAd():
                AdSdkManager.Instance.RewardDesc = "商城看广告获取每日奖励";
                AdSdkManager.Instance.OnSuccessWatch = () => Give(itemData);
                AdSdkManager.Instance.PlayAd(AdType.RewardVideo);
                break;
            case BuyMode.TEST when Give(itemData) && itemData.Config.IsDaily():
                DataChangeBroadcast.Instance.RaiseEvent(DataChangeType.OnDailyTaskWatchAd);
                break;
        }
    }

    /// <summary>Gives an entry's items without payment; its price doesn't move for that before the next start.</summary>
    public void AddShopItem(int configId, bool isNeedPopwindow, int num)
    {
        isNeedPopView = isNeedPopwindow;
        var row = Find(configId)?.Config;
        Debug.LogFormat("获得物品物品{0}：{1}", configId, row is null ? "不存在" : "存在");
        if (row is not null && num > 0)
        {
            HandOver(new ShopItemData(row, 0) { BuyMode = BuyMode.TEST }, isNeedPopwindow, num);
        }
    }

    private static bool Give(ShopItemData item)
    {
        if (item.Config.IsDaily())
        {
            Accounts.ReFreshDayFirstReward();
            if (IsTakenToday(item.Config))
            {
                return false;
            }

            Account.DayOnlyShopItemId.Add(item.Config.id);
        }

        HandOver(item, checkRefund: true);
        Debug.Log("在商城中购买了道具并进行数据存储");
        EventCenter.instance.Raise(new CampsiteUiEventRefreshRedPoint());
        return true;
    }

    /// <summary>The view is asked for first: it has to know what was owned before.</summary>
    private static void HandOver(ShopItemData item, bool checkRefund, int count = 1)
    {
        EventCenter.instance.Raise(new UIEventShowShopBuyPanel(item, checkRefund, count));
        for (int i = 0; i < count; i++)
        {
            item.DoEffect();
        }
    }
}
