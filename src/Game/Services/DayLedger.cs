namespace Dusmere.Game;

using System;
using System.Collections.Generic;
using System.Linq;
using Dusmere.Engine;

/// <summary>
/// Decides whether a day pays what is due once a day. It keeps the days that have been served, since the last one alone
/// cannot tell a clock that was set back from one that was wrong and has been put right.
/// </summary>
/// <param name="kind">The kind of reward: each keeps its own days.</param>
internal readonly struct DayLedger(string kind)
{
    private const string KeyPre = "DaysOf";

    /// <summary>Few: once a clock that ran ahead is put right, the days that it has served come again.</summary>
    private const int DaysKept = 7;

    /// <summary>A clock that goes back by more days than these was wrong before.</summary>
    private const int LongestSetBack = 31;

    /// <summary>The day that was served last, which need not be the latest.</summary>
    public DateOnly? Last => Days is [.., var day] && day >= 0 && day <= DateOnly.MaxValue.DayNumber ? DateOnly.FromDayNumber(day) : null;

    private string Key => KeyPre + kind;

    private List<int> Days => Preferences.Current.GetString(Key).ToIntList(';');

    /// <summary>Empties all ledgers: another account has come, and has not had the days of the one before.</summary>
    public static void Clear()
    {
        foreach (string key in Preferences.Current.Keys.Where(static key => key.StartsWith(KeyPre, StringComparison.Ordinal)).ToList())
        {
            Preferences.Current.Delete(key);
        }
    }

    /// <summary>Whether today pays: never a second time, and before the last day only where a wrong clock was put right.</summary>
    public bool IsDue(DateOnly last, DateOnly today)
    {
        var days = Days;
        bool isPutRight = last.DayNumber - today.DayNumber > LongestSetBack && days.Exists(day => day < today.DayNumber);
        return (today > last || isPutRight) && !days.Contains(today.DayNumber);
    }

    /// <summary>Counts on from today, whether it pays or not, and tells which.</summary>
    public bool Turn(DateOnly last, DateOnly today)
    {
        bool isDue = IsDue(last, today);
        if (last > today)
        {
            // An account from another device brings its last day only.
            Serve(last);
        }

        Serve(today);
        return isDue;
    }

    public void Serve(DateOnly day)
    {
        var days = Days;
        days.Remove(day.DayNumber);
        days.Add(day.DayNumber);
        Preferences.Current.SetString(Key, string.Join(';', days[Math.Max(0, days.Count - DaysKept)..]));
    }
}
