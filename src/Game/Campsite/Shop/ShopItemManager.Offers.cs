namespace Dusmere.InAppPurchase;

using System.Collections.Generic;
using System.Linq;
using Dusmere.Data;
using Dusmere.Game;
using Dusmere.ProtoConfig;

// Which entries lie on the stall.
public sealed partial class ShopItemManager
{
    private const int EndOfConditions = -1;

    /// <summary>The entries that the player gets to see now, sold-out ones among them.</summary>
    public List<ShopItemData> GetOffers()
    {
        var hidden = HiddenBySoldOut();
        var owned = AccountDataExtern.GetAllItemHistory(Account);

        // Whoever is awake counts as owned, however he woke.
        owned.AddRange(ConfigureManager.Instance.GetAllJob().Values
            .Where(static job => JobDataExtern.IsUnLock(Accounts.GetJob(job.id)))
            .Select(static job => job.itemID));
        return AllItems.FindAll(item => item.Config is { isNeedShow: not 0 } row
            && !hidden.Contains(row.id)
            && !IsTakenToday(row)
            && HasReached(row.isNeedPassDiff1)
            && row.OnListCondition.ToIntList('|').TakeWhile(static id => id != EndOfConditions).All(owned.Contains));
    }

    /// <summary>Whether one of today's gifts still lies there.</summary>
    public bool HasGiftToTake() => GetOffers().Exists(static item => item.BuyMode == BuyMode.TEST && item.Config.IsDaily());

    private static bool IsTakenToday(NewShopItem row) => row.IsDaily() && Account.DayOnlyShopItemId.Contains(row.id);

    private static bool HasReached(int difficulty)
    {
        if (difficulty == 0)
        {
            return true;
        }

        int best = ConfigureManager.Instance.GetAllJob().Keys.Select(Accounts.GetJob).Where(JobDataExtern.IsUnLock)
            .Select(static job => job!.curCouldChoseMaxDifficultyLv).Append(1).Max();
        return best >= difficulty && (Accounts.GetJob(Job_Type.Warrior)?.curCouldChoseMaxDifficultyLv >= 1
            || JobDataExtern.IsUnLock(Accounts.GetJob(Job_Type.Samurai)) || JobDataExtern.IsUnLock(Accounts.GetJob(Job_Type.Paladin)));
    }

    /// <summary>A sold-out entry hides the ones that it names, unless one of them is hidden already.</summary>
    private HashSet<int> HiddenBySoldOut()
    {
        var hidden = new HashSet<int>();
        foreach (var item in AllItems.Where(static item => !Accounts.IsCanBuy(item.Config)))
        {
            var named = item.Config.otherShopItemControl.ToIntList('|');
            if (!hidden.Overlaps(named))
            {
                hidden.UnionWith(named);
            }
        }

        return hidden;
    }
}
