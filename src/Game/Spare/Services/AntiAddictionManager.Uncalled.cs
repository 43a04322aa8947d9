/*
 * Holds the limits on playing time and spending, and counts the seconds played. CountOnlineTime
 * runs as a coroutine and raises OnlineTime, which GetOnlineTimeForView formats. The spending
 * limits follow from the current age level.
 */
namespace Dusmere.Game;

using System.Collections.Generic;
using Dusmere.Engine;

public sealed partial class AntiAddictionManager
{
    public const int GuestModeMaxTime = 3600;

    /// <summary>
    /// Both hours are included, so play is allowed from 8:00 to 21:59. A time that is not known
    /// counts as limited.
    /// </summary>
    private const int FirstHour = 8;
    private const int LastHour = 21;

    /// <summary>Whether it is too early or too late in the day for a minor.</summary>
    public bool IsLimitTime() => NetworkTimeManager.Instance.GetTimeInfo() is not { Hours: >= FirstHour and <= LastHour };

    public int GetLimitPerConsumption() => Identity.NowAgeLevel == AgeLevel.Adult ? 9999 : (int)Identity.NowAgeLevel * 50;

    public void AddTotalConsumption(int price)
    {
        Accounts.AccountData.PerMonthTotalConsumption += price;
        Accounts.SaveAccountData();
    }

    /// <summary>
    /// 3725 seconds are shown as 01:02:05.
    /// </summary>
    public string GetOnlineTimeForView() => $"{OnlineTime / 3600:00}:{OnlineTime / 60 % 60:00}:{OnlineTime % 60:00}";

    public IEnumerator<Wait> CountOnlineTime()
    {
        // Has no end of its own. The pause is looked at only between seconds, so a second already
        // begun is still counted.
        while (true)
        {
            while (PauseCountTime)
            {
                yield return Wait.EndOfFrame;
            }

            yield return Wait.Seconds(1);
            // Stored each second, so a sudden exit costs about a second of the count at most.
            Preferences.Current.SetInt(PrefKeyCenter.KeyDayOnLineTime, ++OnlineTime);
            NetworkTimeManager.Instance.GetTimeAsync(null);
            Debug.Log($"当前累计在线时间{OnlineTime}秒");
        }
    }

    public void OpenGuestMode()
    {
        Accounts.AccountData.isGuestMode = 1;
        Accounts.SaveAccountData();
        // Refreshed only after the guest mark is set and saved.
        RefreshAntiLevel();
    }

    public int GetLimitTotalConsumption() => Identity.NowAgeLevel == AgeLevel.Adult ? 99999999 : (int)Identity.NowAgeLevel * 200;
}
