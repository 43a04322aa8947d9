namespace Dusmere.InAppPurchase;

using Dusmere.Game;
using Dusmere.ProtoConfig;

/// <summary>An entry of the campsite's shop and how often it was bought.</summary>
public sealed class ShopItemData(NewShopItem config, int buyNum)
{
    public NewShopItem Config { get; } = config;

    public int BuyNum { get; set; } = buyNum;

    /// <summary>Hands out what one purchase brings, and notes it in the account.</summary>
    public void DoEffect()
    {
        Debug.Log("ShopItem: doEffect" + Config.id);
        BuyNum++;
        foreach (int item in Config.getItemID.ToIntList('|'))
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
