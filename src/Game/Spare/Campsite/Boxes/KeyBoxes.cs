namespace Dusmere.Game;

using System.Collections.Generic;
using System.Linq;
using Dusmere.Data;
using Dusmere.ProtoConfig;
using Dusmere.QellData;

/// <summary>The heroes' boxes when they are opened with keys. A box of level n takes n keys, or one magic key.</summary>
public static class KeyBoxes
{
    private const int ReviewReward = 800;

    /// <summary>The warrior's costume, for those who have collected enough of every hero.</summary>
    public static int SkinId => (Tables.GetJob(Job_Type.Warrior)?.Skin).ToIntList(';').ElementAtOrDefault(1);

    public static bool IsReviewed => Account.isHadStoreComments != 0;

    /// <summary>The settings name a number for each job, in the order of the jobs.</summary>
    public static bool IsSkinDue
    {
        get
        {
            StarBoxLogicManager.RecordItemsFromElsewhere();
            var needed = Tables.defaultConfig.ConditionOfWarriorSkin001.ToIntList(';');
            var counts = Tables.GetAllJob().Keys.Order()
                .Select(static job => GameModes.Heroes.Contains((Job_Type)job) ? ItemsOf(job).Count(Has) : 0)
                .ToList();
            return !Account.boxGetItemHistory.Contains(SkinId) && needed.Count == counts.Count
                && counts.Zip(needed).All(static pair => pair.First >= pair.Second);
        }
    }

    private static AccountDataManager Accounts => AccountDataManager.Instance;

    private static AccountData Account => Accounts.AccountData;

    private static ConfigureManager Tables => ConfigureManager.Instance;

    /// <summary>How many items of a box the account has, wherever they came from, and how many there are.</summary>
    public static (int UnlockNum, int TotalNum) GetUnlockInfo(int job, int boxLevel)
    {
        StarBoxLogicManager.RecordItemsFromElsewhere();
        var items = ItemsOf(job).Where(item => item.starBoxLv == boxLevel).ToList();
        return (items.Count(Has), items.Count);
    }

    /// <summary>A magic key never brings an item twice, so it needs one that is still missing.</summary>
    public static bool CanOpen(int job, int boxLevel, KeyType keyType) =>
        JobDataExtern.IsUnLock(Accounts.GetJob(job)) && (keyType == KeyType.MagicKey
            ? Account.MagicKey > 0 && GetUnlockInfo(job, boxLevel) is var (owned, all) && owned < all
            : Account.KeyNum >= boxLevel);

    /// <summary>Takes the keys, draws, grants and saves. Tells the item; none when the box stays shut.</summary>
    public static int? Open(int job, int boxLevel, KeyType keyType)
    {
        if (!CanOpen(job, boxLevel, keyType))
        {
            return null;
        }

        Accounts.AddMagicKey(keyType == KeyType.MagicKey ? -1 : 0);
        Accounts.AddKey(keyType == KeyType.MagicKey ? 0 : -boxLevel);
        int item = StarBoxLogicManager.Instance.GetNewBoxID(job, boxLevel, keyType);
        StarBoxManager.SaveResult(item);
        return item;
    }

    public static void BuyKeys(int totalCost, int totalNum)
    {
        if (Accounts.TryUseStarDust(totalCost))
        {
            Accounts.AddKey(totalNum);
            Accounts.SaveAccountData();
        }
    }

    public static bool TryTakeSkin()
    {
        bool isDue = IsSkinDue;
        if (isDue)
        {
            StarBoxManager.SaveResult(SkinId);
        }

        return isDue;
    }

    /// <summary>Notes a visit to the boxes of a level; true for the first.</summary>
    public static bool Visit(int boxLevel)
    {
        bool isAdvanced = boxLevel == StarBoxLogicManager.AdvancedLevel;
        if ((isAdvanced ? Account.FirstOpenAdvanceBox : Account.FirstOpenNormalBox) != 0)
        {
            return false;
        }

        Account.FirstOpenAdvanceBox |= isAdvanced.ToInt();
        Account.FirstOpenNormalBox |= (!isAdvanced).ToInt();
        Accounts.SaveAccountData();
        return true;
    }

    /// <summary>Pays for the promise of a review, once.</summary>
    public static bool TryTakeReviewReward()
    {
        if (IsReviewed)
        {
            return false;
        }

        EventCenter.instance.Raise(new AnalyticsEvent(new AnalyticsParamsStoreComment()));
        Account.isHadStoreComments = 1;
        Accounts.AddStarDust(ReviewReward, needTip: true, needFresh: true);
        return true;
    }

    private static IEnumerable<ProtoConfig.Item> ItemsOf(int job) =>
        Tables.GetItems().Values.Where(item => item.isStarBoxItem != 0 && item.@class.ToIntList('|').Contains(job));

    private static bool Has(ProtoConfig.Item item) => Account.boxGetItemHistory.Contains(item.id);
}
