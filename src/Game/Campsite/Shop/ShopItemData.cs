namespace Dusmere.InAppPurchase;

using System;
using Dusmere.Game;
using Dusmere.ProtoConfig;

/// <summary>An entry of the campsite's shop and how often it was bought.</summary>
public sealed class ShopItemData(NewShopItem config, int buyTimes)
{
    private const int VideoRow = 1036;

    public NewShopItem Config { get; } = config;

    public BuyMode BuyMode { get; init; } = config.type is 2 or 3 ? (BuyMode)config.type : BuyMode.DUST;

    public int BuyTimes { get; private set; } = buyTimes;

    /// <summary>What the next purchase costs; the last price of the list repeats.</summary>
    public int GetPrice(bool getOriginPrice) =>
        Config.GetPrices(getOriginPrice) is { Count: > 0 } prices ? prices[Math.Min(BuyTimes, prices.Count - 1)] : 0;

    public bool IsFree() => Config.price == "0";

    public bool IsGetByAd() => Config.id == VideoRow;

    /// <summary>Hands out what one purchase brings, and notes it in the account.</summary>
    public void DoEffect()
    {
        Debug.Log("ShopItem: doEffect" + Config.id);
        BuyTimes++;
        foreach (int item in Config.GetItems())
        {
            AccountDataManager.Instance.AddItem(item);
            if (Config.isGet == 1)
            {
                ItemLogicManager.Instance.RecordBoughtItem(item);
            }
        }

        AccountDataExtern.UpdatePriceAfterBuy(Config);
        DataChangeBroadcast.Instance.RaiseEvent(DataChangeType.OnShopItemDataChange);
    }
}
