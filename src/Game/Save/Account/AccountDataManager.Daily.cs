namespace Dusmere.Game;

using System;
using System.Linq;
using Dusmere.Engine;
using Dusmere.QellData;

/// <summary>What ends with the day or the month, and the daily award.</summary>
public sealed partial class AccountDataManager
{
    /// <summary>Resets the account's daily state when the network's date has moved on. Called wherever a day's reward is near.</summary>
    public void ReFreshDayFirstReward()
    {
        NetworkTimeManager.Instance.RefreshNowNetTimeOpenStarShop();
        if (NetworkTimeManager.Instance.GetTimeInfo() is not { } now)
        {
            return;
        }

        var account = AccountData;
        var last = StoredDate(account);
        bool isNewDay = DayTurn.IsNewDay(ref last, new DateOnly(now.Year, now.Month, now.Day));
        int month = (last.Year * 12) + last.Month;
        if (account.LastMonthRefreshTotalConsumption != month)
        {
            account.LastMonthRefreshTotalConsumption = month;
            account.PerMonthTotalConsumption = 0;
        }

        account.LastGetDayFirstReward = last.Day;
        if (isNewDay)
        {
            ResetDay(account);
        }
        else if (account.DailyTaskData.Count == 0)
        {
            DailyTaskManager.Instance.RefreshDailyTask();
        }
    }

    /// <summary>The resurgence coins that today's award brings; 0 when it was taken, or when no pass is active.</summary>
    public int GetDailyAward()
    {
        var account = AccountData;
        if (account.lastDailyAwardTime > 0)
        {
            var last = DeviceClock.DateOfFileTime(account.lastDailyAwardTime);
            var recorded = last;
            bool isNewDay = DayTurn.IsNewDay(ref last, DeviceClock.Today);
            if (!isNewDay)
            {
                if (last != recorded)
                {
                    RecordTodayGetDaily();
                }

                return 0;
            }
        }

        ExtraLife?[] passes = [account.ExtraLifeWeek, account.ExtraLifeMonth, account.ExtraLifeQuater, account.ExtraLifeForever];
        return passes.Sum(pass => pass is { time: > 0 } ? pass.num : 0);
    }

    /// <summary>Notes that today's award was taken; the caller saves.</summary>
    public void RecordTodayGetDaily() => AccountData.lastDailyAwardTime = DeviceClock.Now.ToFileTime();

    private static void ResetDay(AccountData account)
    {
        account.HasGetDayFirstReward = 0;
        account.HasGetChallengeModeDayFirstReward = 0;
        account.WatchAdNumForMeteor = 0;
        account.WatchAdNumForReward = 0;
        account.closeFisterEnterButter = 0;
        account.DayOnlyShopItemId.Clear();
        account.TotalOnlineTime = 0;
        Preferences.Current.SetInt(PrefKeyCenter.KeyDayGetSignCodeNum, 0);

        // Draws the new day's tasks and saves all of this.
        DailyTaskManager.Instance.RefreshDailyTask();
    }

    /// <summary>The last date seen, kept as year × 12 + month and a day; the first of all days for a new account.</summary>
    private static DateOnly StoredDate(AccountData account)
    {
        int month = account.LastMonthRefreshTotalConsumption - 1;
        int day = account.LastGetDayFirstReward;
        return month >= 12 && month / 12 < DateOnly.MaxValue.Year && day >= 1 && day <= DateTime.DaysInMonth(month / 12, (month % 12) + 1)
            ? new DateOnly(month / 12, (month % 12) + 1, day)
            : DateOnly.MinValue;
    }
}
