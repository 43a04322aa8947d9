namespace Dusmere.Game;

using System;
using Dusmere.QellData;

/// <summary>The offers of the free-video button, so many a day.</summary>
public static partial class AccountDataExtern
{
    /// <summary>How many are left today. Saves when a day has passed.</summary>
    public static int GetFreeAdNum(AccountData data)
    {
        // The record keeps a day of the month only; the ledger knows of which month.
        var days = new DayLedger("FreeOffers");
        var today = DeviceClock.Today;
        var last = days.Last is { } noted && noted.Day == data.LastWatchAdTime ? noted
            : data.LastWatchAdTime == today.Day ? today
            : DateOnly.MinValue;
        bool isNewDay = days.Turn(last, today);
        if (last != today)
        {
            data.adNumToday = isNewDay ? 0 : data.adNumToday;
            data.LastWatchAdTime = today.Day;
            AccountDataManager.Instance.SaveAccountData();
        }

        return Math.Max(0, ConfigureManager.Instance.defaultConfig.MaxADTimes - data.adNumToday);
    }

    /// <summary>Takes one of today's offers; false when none is left.</summary>
    public static bool TryUseFreeAd(AccountData data)
    {
        if (GetFreeAdNum(data) == 0)
        {
            return false;
        }

        data.adNumToday++;
        AccountDataManager.Instance.SaveAccountData();
        return true;
    }
}
