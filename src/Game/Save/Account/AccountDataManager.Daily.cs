namespace Dusmere.Game;

using System;
using System.Linq;
using Dusmere.Engine;
using Dusmere.QellData;

/// <summary>What ends with the day or the month, and the daily award.</summary>
public sealed partial class AccountDataManager
{
    private static DayLedger ResetDays => new("DailyReset");

    private static DayLedger AwardDays => new("DailyAward");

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
        var today = new DateOnly(now.Year, now.Month, now.Day);
        if (today != last)
        {
            StoreDate(account, today);
            if (ResetDays.Turn(last, today))
            {
                ResetDay(account);
            }

            SaveAccountData();
        }

        if (account.DailyTaskData.Count == 0)
        {
            DailyTaskManager.Instance.RefreshDailyTask();
        }
    }

    /// <summary>The resurgence coins that today's award brings; 0 when it was taken, or when no pass is active.</summary>
    public int GetDailyAward()
    {
        var account = AccountData;
        if (DeviceClock.DateOfFileTime(account.lastDailyAwardTime) is { } last && !AwardDays.IsDue(last, DeviceClock.Today))
        {
            if (last > DeviceClock.Today)
            {
                // The clock went back. Waiting for the last date to come again might take years.
                AwardDays.Serve(last);
                RecordTodayGetDaily();
                SaveAccountData();
            }

            return 0;
        }

        ExtraLife?[] passes = [account.ExtraLifeWeek, account.ExtraLifeMonth, account.ExtraLifeQuater, account.ExtraLifeForever];
        return passes.Sum(pass => pass is { time: > 0 } ? pass.num : 0);
    }

    /// <summary>Pays today's award, if it is due.</summary>
    public void TakeDailyAward()
    {
        if (GetDailyAward() is > 0 and var coins)
        {
            AddResurgenceCoin(coins);
            RecordTodayGetDaily();
            SaveAccountData();
        }
    }

    /// <summary>Notes that today's award was taken; the caller saves.</summary>
    public void RecordTodayGetDaily()
    {
        AccountData.lastDailyAwardTime = DeviceClock.Now.ToFileTime();
        AwardDays.Serve(DeviceClock.Today);
    }

    /// <summary>Offers again what is given once a day.</summary>
    public void ResetDailyOffers()
    {
        var account = AccountData;
        account.HasGetDayFirstReward = 0;
        account.HasGetChallengeModeDayFirstReward = 0;
        account.WatchAdNumForMeteor = 0;
        account.WatchAdNumForReward = 0;
        account.closeFisterEnterButter = 0;
        account.DayOnlyShopItemId.Clear();
        Preferences.Current.SetInt(PrefKeyCenter.KeyDayGetSignCodeNum, 0);
        DailyTaskManager.Instance.RefreshDailyTask();
    }

    private void ResetDay(AccountData account)
    {
        account.TotalOnlineTime = 0;
        if (CertificationManager.Instance.HasVerify())
        {
            AntiAddictionManager.Instance.OnlineTime = 0;
        }

        ResetDailyOffers();
    }

    private static void StoreDate(AccountData account, DateOnly date)
    {
        account.LastGetDayFirstReward = date.Day;
        int month = (date.Year * 12) + date.Month;
        if (account.LastMonthRefreshTotalConsumption != month)
        {
            account.LastMonthRefreshTotalConsumption = month;
            account.PerMonthTotalConsumption = 0;
        }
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
