namespace Dusmere.Game;

using System;
using Dusmere.QellData;

/// <summary>The shop's free offers, so many a day.</summary>
public static partial class AccountDataExtern
{
    /// <summary>How many are left today. The stored day is one of the month: any other day begins anew.</summary>
    public static int GetFreeAdNum(AccountData data)
    {
        if (data.LastWatchAdTime != DeviceClock.Today.Day && data.adNumToday != 0)
        {
            data.adNumToday = 0;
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
        data.LastWatchAdTime = DeviceClock.Today.Day;
        AccountDataManager.Instance.SaveAccountData();
        return true;
    }
}
