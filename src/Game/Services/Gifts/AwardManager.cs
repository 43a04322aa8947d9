namespace Dusmere.Game;

using System;
using System.Collections.Generic;
using System.Linq;
using Dusmere.InAppPurchase;

/// <summary>Grants the compensations that the notice server holds for this device, each once for an account.</summary>
public sealed class AwardManager : Singleton<AwardManager>
{
    /// <summary>Grants nothing while the server has not answered; the next visit to the menu makes up for it.</summary>
    public void PropAward()
    {
        var lists = JsonDataManager.Instance;
        var due = lists.PlayerDeviceList.Where(static entry => entry.DeviceId == DeviceId.Current && entry.AwardType.Length > 0);
        foreach (var award in due.Join(
            lists.AwardTypeList, static entry => entry.AwardType, static type => type.AwardType, static (_, type) => type))
        {
            PropAwardToList(award.IdAndNum, award.AwardType);
        }
    }

    /// <summary>One of each entry, whatever number stands beside it.</summary>
    public void PropAwardToList(OrderedDictionary<string, int>? AwardList, string Award)
    {
        var accounts = AccountDataManager.Instance;
        if (AwardList is null || accounts.AccountData.AwardList.Contains(Award))
        {
            return;
        }

        accounts.AccountData.AwardList.Add(Award);
        foreach (string id in AwardList.Keys)
        {
            try
            {
                ShopItemManager.Instance.AddShopItem(id.ToInt(), isNeedPopwindow: true, 1);
            }
            catch (Exception)
            {
                Debug.LogWarning("道具ID不存在:" + id);
            }
        }

        accounts.SaveAccountData();
    }
}
