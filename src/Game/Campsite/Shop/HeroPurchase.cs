namespace Dusmere.InAppPurchase;

using Dusmere.Data;
using Dusmere.Game;
using Dusmere.ProtoConfig;

/// <summary>The hero who is won for meteors. The others wake up by playing.</summary>
public static class HeroPurchase
{
    public const int CommonMeteors = 200;
    public const int DarkMeteors = 10;

    public static bool IsOffered(Job_Type job) => job == Job_Type.Paladin
        && ConfigureManager.Instance.GetJob(job) is { isOpenJob: 0 }
        && AccountDataManager.Instance.GetJob(job) is { } record && !JobDataExtern.IsUnLock(record);

    /// <summary>False, with nothing paid, when he isn't offered, is too dear or cannot be handed over.</summary>
    public static bool TryBuy(Job_Type job)
    {
        var tables = ConfigureManager.Instance;
        if (!IsOffered(job) || ShopItemManager.Instance.Find(tables.GetJob(job)!.RmbItemID) is not { } entry
            || !entry.Config.GetItems().Exists(id => tables.GetItem(id) is not null))
        {
            return false;
        }

        var account = AccountDataManager.Instance.AccountData;
        if (account.CommonMeteor < CommonMeteors || account.DarkMeteor < DarkMeteors)
        {
            EventCenter.instance.Raise(new UIEventShowTip("UITipNotEnoughMeteorOrDarkMeteor"));
            return false;
        }

        AccountDataExtern.UseCommonMeteor(account, CommonMeteors);
        AccountDataExtern.TryUseDarkMeteor(account, DarkMeteors);
        ShopItemManager.Instance.AddShopItem(entry.Config.id, isNeedPopwindow: false, 1);
        return true;
    }
}
