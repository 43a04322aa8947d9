namespace Dusmere.InAppPurchase;

using System.Collections.Generic;
using System.Linq;
using Dusmere.Game;

/// <summary>The campsite's shop.</summary>
public sealed class ShopItemManager : Singleton<ShopItemManager>
{
    private List<ShopItemData>? allItems;

    /// <summary>All entries in table order, with what the account has bought of each.</summary>
    public List<ShopItemData> AllItems => allItems ??=
    [
        .. ConfigureManager.Instance.GetNewShopItems().Values.Select(row => new ShopItemData(
            row,
            AccountDataManager.Instance.AccountData.shopItemHistory.Find(note => note.id == row.id)?.buyNum ?? 0)),
    ];

    /// <summary>The shop's panel shall show itself for the next entry.</summary>
    public bool isNeedPopView { get; set; }

    /// <summary>Gives an entry's items without payment.</summary>
    public void AddShopItem(int configId, bool isNeedPopwindow, int num)
    {
        isNeedPopView = isNeedPopwindow;
        var row = ConfigureManager.Instance.GetNewShopItem(configId);
        Debug.LogFormat("获得物品物品{0}：{1}", configId, row is null ? "不存在" : "存在");
        for (int i = 0; row is not null && i < num; i++)
        {
            var entry = new ShopItemData(row, 0);
            EventCenter.instance.Raise(new UIEventShowShopBuyPanel(entry, isNeedPopwindow, action: null));
            entry.DoEffect();
        }
    }
}
