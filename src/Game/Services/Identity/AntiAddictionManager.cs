namespace Dusmere.Game;

using System.Collections.Generic;
using Dusmere.Engine;

/// <summary>
/// The market's limits on a minor's time and spending. The game keeps track of which would apply, but enforces none; what it
/// does use is the pause.
/// </summary>
public sealed class AntiAddictionManager : Singleton<AntiAddictionManager>
{
    public const int GuestModeMaxTime = 3600;

    private const int WorkdayTime = 5400;
    private const int HolidayTime = 10800;
    private const int FirstHour = 8;
    private const int LastHour = 21;

    /// <summary>Set once the first film is over or was left out.</summary>
    public bool IsInit { get; set; }

    /// <summary>While it is set no time is counted, and the back key does nothing.</summary>
    public bool PauseCountTime { get; private set; }

    public AntiLevel LimitLevel { get; private set; }

    /// <summary>Seconds that <see cref="CountOnlineTime"/> has counted.</summary>
    public int OnlineTime { get; set; }

    /// <summary>Seconds that a minor may play today.</summary>
    public int NotAdultMaxTime { get; private set; } = WorkdayTime;

    private static CertificationManager Identity => CertificationManager.Instance;

    private static AccountDataManager Accounts => AccountDataManager.Instance;

    public void SetPauseState(bool pause)
    {
        PauseCountTime = pause;
        Debug.Log((pause ? "暂停" : "开始") + "计时");
    }

    public void ResumeCount() => SetPauseState(false);

    public void OnApplicationFocus(bool hasFocus)
    {
        if (IsInit)
        {
            SetPauseState(!hasFocus);
        }
    }

    public void RefreshAntiLevel() => LimitLevel = Identity.HasVerify() ? Identity.IsAdult() ? AntiLevel.AdultMode : AntiLevel.NotAdult
        : Accounts.AccountData.isGuestMode != 0 ? AntiLevel.GuestMode
        : AntiLevel.None;

    public void OpenGuestMode()
    {
        Accounts.AccountData.isGuestMode = 1;
        Accounts.SaveAccountData();
        RefreshAntiLevel();
    }

    public void RefreshHolidayState() => NetworkTimeManager.Instance.RefreshHolidayState(static () => Instance.SetLimitTime());

    public void SetLimitTime() => NotAdultMaxTime = NetworkTimeManager.Instance.IsHoliday ? HolidayTime : WorkdayTime;

    /// <summary>Whether it is too early or too late in the day for a minor.</summary>
    public bool IsLimitTime() => NetworkTimeManager.Instance.GetTimeInfo() is not { Hours: >= FirstHour and <= LastHour };

    /// <summary>Nothing here costs money.</summary>
    public bool IsCanBuy(int price) => true;

    public int GetLimitPerConsumption() => Identity.NowAgeLevel == AgeLevel.Adult ? 9999 : (int)Identity.NowAgeLevel * 50;

    public int GetLimitTotalConsumption() => Identity.NowAgeLevel == AgeLevel.Adult ? 99999999 : (int)Identity.NowAgeLevel * 200;

    public void AddTotalConsumption(int price)
    {
        Accounts.AccountData.PerMonthTotalConsumption += price;
        Accounts.SaveAccountData();
    }

    public string GetOnlineTimeForView() => $"{OnlineTime / 3600:00}:{OnlineTime / 60 % 60:00}:{OnlineTime % 60:00}";

    public IEnumerator<Wait> CountOnlineTime()
    {
        while (true)
        {
            while (PauseCountTime)
            {
                yield return Wait.EndOfFrame;
            }

            yield return Wait.Seconds(1);
            Preferences.Current.SetInt(PrefKeyCenter.KeyDayOnLineTime, ++OnlineTime);
            NetworkTimeManager.Instance.GetTimeAsync(null);
            Debug.Log($"当前累计在线时间{OnlineTime}秒");
        }
    }
}
