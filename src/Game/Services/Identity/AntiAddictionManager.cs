namespace Dusmere.Game;

/// <summary>
/// The market's limits on a minor's time and spending. The game keeps track of which would apply, but enforces none; what it
/// does use is the pause.
/// </summary>
public sealed partial class AntiAddictionManager : Singleton<AntiAddictionManager>
{
    private const int WorkdayTime = 5400;
    private const int HolidayTime = 10800;

    /// <summary>Set once the first film is over or was left out.</summary>
    public bool IsInit { get; set; }

    /// <summary>While it is set no time is counted, and the back key does nothing.</summary>
    public bool PauseCountTime { get; private set; }

    public AntiLevel LimitLevel { get; private set; }

    /// <summary>Seconds that have been counted today.</summary>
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

    public void RefreshHolidayState() => NetworkTimeManager.Instance.RefreshHolidayState(static () => Instance.SetLimitTime());

    public void SetLimitTime() => NotAdultMaxTime = NetworkTimeManager.Instance.IsHoliday ? HolidayTime : WorkdayTime;

    /// <summary>Nothing here costs money.</summary>
    public bool IsCanBuy(int price) => true;
}
