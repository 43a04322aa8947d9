namespace Dusmere.Game;

using Dusmere.ProtoConfig;

/// <summary>What the campsite's shop knows about owned items.</summary>
public sealed class ItemLogicManager : Singleton<ItemLogicManager>
{
    /// <summary>Notes an item that may be bought once. Bought again, one that goes to the bag is paid back in meteors.</summary>
    public void RecordBoughtItem(int itemID)
    {
        var account = AccountDataManager.Instance;
        if (!account.AccountData.itemHistory.Contains(itemID))
        {
            account.AccountData.itemHistory.Add(itemID);
        }
        else if (ConfigureManager.Instance.GetItem(itemID) is { isPutInBag: 1 } row)
        {
            AccountDataExtern.AddCommonMeteor(account.AccountData, row.price);
            AccountDataExtern.AddDarkMeteor(account.AccountData, row.priceDarkMeteor);
        }

        account.SaveAccountData();
    }

    public bool IsAllItemOwned(NewShopItem config)
    {
        var owned = AccountDataExtern.GetAllItemHistory(AccountDataManager.Instance.AccountData);
        return config.getItemID.ToIntList('|').TrueForAll(owned.Contains);
    }
}
