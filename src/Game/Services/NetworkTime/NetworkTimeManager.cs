namespace Dusmere.Game;

using System;
using System.Globalization;
using System.Linq;
using Dusmere.Engine;

/// <summary>The date that daily and monthly resets go by: a web date as text, read as a calendar time of UTC+8.</summary>
public sealed partial class NetworkTimeManager : Singleton<NetworkTimeManager>
{
    private const int HoursAhead = 8;
    private const int DateParts = 6;

    private static readonly string[] Months = ["Jan", "Feb", "Mar", "Apr", "May", "Jun", "Jul", "Aug", "Sep", "Oct", "Nov", "Dec"];

    /// <summary>The last time asked for, such as "Tue, 15 Nov 1994 08:12:31 GMT".</summary>
    public string NowNetTimeOpenStarShop { get; set; } = "";

    private static NetworkClock Clock => GameContext.Current.Get<NetworkClock>();

    public string GetNetDateTime()
    {
        Clock.Refresh();
        return Clock.Now.ToString("R", CultureInfo.InvariantCulture);
    }

    public void RefreshNowNetTimeOpenStarShop()
    {
        NowNetTimeOpenStarShop = GetNetDateTime();
        AntiAddictionManager.Instance.RefreshHolidayState();
    }

    /// <summary>Refreshes the time, then goes on.</summary>
    public void GetTimeAsync(Action? afterGet)
    {
        RefreshNowNetTimeOpenStarShop();
        afterGet?.Invoke();
    }

    /// <summary>The kept time in UTC+8; none when the text is no date.</summary>
    public CustomTimeInfo? GetTimeInfo()
    {
        string[] parts = NowNetTimeOpenStarShop.Split(' ', StringSplitOptions.RemoveEmptyEntries);
        var clock = parts.ElementAtOrDefault(4).ToIntList(':');
        if (parts.Length < DateParts || clock.Count < 3)
        {
            Debug.LogError("获取网络时间异常");
            return null;
        }

        int month = Array.IndexOf(Months, parts[2]) is var index and >= 0 ? index + 1 : DeviceClock.Now.Month;
        try
        {
            var time = new DateTime(parts[3].ToInt(), month, parts[1].ToInt(), clock[0], clock[1], clock[2]).AddHours(HoursAhead);
            return new CustomTimeInfo
            {
                Year = time.Year,
                Month = time.Month,
                Day = time.Day,
                Hours = time.Hour,
                Minutes = time.Minute,
                Seconds = time.Second,
            };
        }
        catch (ArgumentOutOfRangeException)
        {
            Debug.LogError("获取网络时间异常");
            return null;
        }
    }

    /// <summary>The day of the month now in UTC+8.</summary>
    public int Day() => Clock.Now.AddHours(HoursAhead).Day;
}
