namespace Dusmere.Game;

using System;

/// <summary>Decides whether a day has begun that pays what is due once a day.</summary>
public static class DayTurn
{
    /// <summary>
    /// True on a later day than the last one. A clock that went back pays nothing: by one day, that day has been served
    /// already; by more, the last date came from a wrong clock, and counting goes on from today.
    /// </summary>
    public static bool IsNewDay(ref DateOnly last, DateOnly today)
    {
        bool isNew = today > last;
        if (isNew || last.DayNumber - today.DayNumber > 1)
        {
            last = today;
        }

        return isNew;
    }
}
