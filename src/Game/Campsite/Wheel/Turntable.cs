/*
 * Draws the wheel's prizes and books them in the account, without any window. Spin gives
 * AdSdkManager a success callback, and only that callback runs ExcuteRewardLogic and sets the
 * prize. Spin returns right after PlayAd, so the callback must have run by then for the caller to
 * get a prize. GetPrize and Weight both look at the items already owned, so a sector's item and
 * its chance can change after a win.
 */
namespace Dusmere.Game;

using System;
using System.Collections.Generic;
using System.Linq;
using Dusmere.Analytics;
using Dusmere.ProtoConfig;
using Dusmere.QellData;

/// <summary>The camp's wheel of fortune: one sector for each row of <c>AdAward</c>, and so many free spins a day.</summary>
public static class Turntable
{
    public const int DayWatchAdLimitTime = 20;
    public const int SectorCount = 9;

    private const int WeightOfOne = 1000;

    public static int SpinsLeft => Math.Max(0, DayWatchAdLimitTime - Account.WatchAdNumForReward);

    private static AccountDataManager Accounts => AccountDataManager.Instance;

    private static AccountData Account => Accounts.AccountData;

    /// <summary>The item that a sector shows and gives: of a list, the first that isn't owned yet.</summary>
    public static ProtoConfig.Item? GetPrize(int sector)
    {
        if (Row(sector) is not { } row)
        {
            return null;
        }

        var items = row.getItem.ToIntList(';');
        // A plain row with a single id gives it even when it is owned. Any other row gives its
        // first unowned id, and fakerRewardId when none is left.
        int id = items is [var only] && row.isDynamicReward != 1 ? only : Unowned(row).FirstOrDefault(row.fakerRewardId);
        var item = ConfigureManager.Instance.GetItems().GetValueOrDefault(id);
        if (item is null)
        {
            Debug.LogError("Can not find this item's config!!!id:" + id);
        }

        return item;
    }

    /// <summary>Counts a spin, draws its prize, grants it and saves; none when today's spins are used up.</summary>
    public static WheelPrize? Spin()
    {
        Accounts.ReFreshDayFirstReward();
        if (SpinsLeft == 0)
        {
            EventCenter.instance.Raise(new UIEventShowTip("UILotteryAdTip"));
            return null;
        }

        WheelPrize? prize = null;
        AdSdkManager.Instance.OnSuccessWatch = () =>
        {
            prize = ExcuteRewardLogic();
            AnalyticsManager.Instance.RaiseCustomEvent(new AnalyticsStepLookTurntableAdFinish());
        };
        AnalyticsManager.Instance.RaiseCustomEvent(new AnalyticsStepLookTurntableAdStart());
        AdSdkManager.Instance.PlayAd(AdType.RewardVideo);
        return prize;
    }

    private static WheelPrize? ExcuteRewardLogic()
    {
        var sectors = Enumerable.Range(0, SectorCount).ToList();
        // ConvertAll keeps the order, so each weight stands at the index of its sector.
        int sector = sectors.RandomPop(sectors.ConvertAll(Weight));
        // A sector without an item ends here, before the counter goes up, and so costs none of the
        // day's spins.
        if (GetPrize(sector) is not { } item)
        {
            return null;
        }

        Account.WatchAdNumForReward++;
        // Asked before anything is granted, as the history changes below. An item already known
        // with isPutInBag 1 is paid out as common meteors to the amount of its price.
        bool isKnown = Account.itemHistory.Contains(item.id);
        if (isKnown && item.isPutInBag == 1)
        {
            AccountDataExtern.AddCommonMeteor(Account, item.price);
        }
        else
        {
            Accounts.AddItem(item.id);
        }

        if (!Account.itemHistory.Contains(item.id))
        {
            Account.itemHistory.Add(item.id);
        }

        // A job that the account doesn't have comes back as null, and OfType leaves it out.
        foreach (var job in item.@class.ToIntList('|').Select(Accounts.GetJob).OfType<JobData>())
        {
            JobDataIO.SaveProgress(job);
        }

        Accounts.SaveAccountData();
        return new WheelPrize(sector, item);
    }

    /// <summary>
    /// Sectors count from 0 and rows from 1, so sector 8 reads row 9.
    /// </summary>
    private static AdAward? Row(int sector) => ConfigureManager.Instance.GetAdAwardConfig(sector + 1);

    private static IEnumerable<int> Unowned(AdAward row) => row.getItem.ToIntList(';').Except(AccountDataExtern.GetAllItemHistory(Account));

    /// <summary>
    /// A missing row weighs 0, as does a dynamic one with nothing left to give, so neither adds to
    /// the draw. Otherwise a probability of 0.125 becomes 125, and one below 0.001 is cut to 0.
    /// </summary>
    private static int Weight(int sector) =>
        Row(sector) is not { } row || (row.isDynamicReward == 1 && !Unowned(row).Any()) ? 0 : (int)(row.probability * WeightOfOne);
}
