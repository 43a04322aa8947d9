namespace Dusmere.Game;

using System;
using Dusmere.QellData;

/// <summary>What the account knows of the player's age. The check that would prove it lies in Spare.</summary>
public sealed partial class CertificationManager : Singleton<CertificationManager>
{
    public AgeLevel NowAgeLevel { get; private set; }

    private static AccountData Account => AccountDataManager.Instance.AccountData;

    public void Init() => NowAgeLevel = GetAgeLevel();

    public bool HasVerify() => Account.Certification is { IsMatch: 1 };

    /// <summary>The limits for minors are not switched on: every player is treated as an adult.</summary>
    public bool IsAdult() => true;

    private static DateOnly? Today()
    {
        NetworkTimeManager.Instance.RefreshNowNetTimeOpenStarShop();
        return NetworkTimeManager.Instance.GetTimeInfo() is { } now ? new DateOnly(now.Year, now.Month, now.Day) : null;
    }

    private static int YearsBetween(DateOnly from, DateOnly to) =>
        to.Year - from.Year - ((to.Month, to.Day).CompareTo((from.Month, from.Day)) < 0).ToInt();

    /// <summary>
    /// The birthday is not kept, so the player grows a year older on each anniversary of the check: late, but never early.
    /// </summary>
    private static AgeLevel GetAgeLevel()
    {
        if (Account.Certification is not { CheckedDay: > 0 } known || known.CheckedDay > DateOnly.MaxValue.DayNumber
            || Today() is not { } today)
        {
            return AgeLevel.Under8;
        }

        return (known.Age + Math.Max(0, YearsBetween(DateOnly.FromDayNumber(known.CheckedDay), today))) switch
        {
            >= 18 => AgeLevel.Adult,
            >= 16 => AgeLevel.Under18,
            >= 8 => AgeLevel.Under16,
            _ => AgeLevel.Under8,
        };
    }
}
