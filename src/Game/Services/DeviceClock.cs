namespace Dusmere.Game;

using System;
using Dusmere.Engine;

/// <summary>The computer's calendar clock. A game that was given a <see cref="TimeProvider"/> lives by that one.</summary>
public static class DeviceClock
{
    private static TimeProvider Source => GameContext.Current.Find<TimeProvider>() ?? TimeProvider.System;

    public static DateTimeOffset Now => Source.GetLocalNow();

    public static DateOnly Today => DateOf(Now);

    /// <summary>The local date of a stored moment; none for 0, which means never, and for numbers that are no moment.</summary>
    public static DateOnly? DateOfFileTime(long fileTime) => fileTime > 0 && fileTime < DateTime.MaxValue.AddDays(-1).ToFileTimeUtc()
        ? DateOf(TimeZoneInfo.ConvertTime(DateTimeOffset.FromFileTime(fileTime), Source.LocalTimeZone))
        : null;

    public static long MidnightAsFileTime()
    {
        var midnight = Now.Date;
        return new DateTimeOffset(midnight, Source.LocalTimeZone.GetUtcOffset(midnight)).ToFileTime();
    }

    private static DateOnly DateOf(DateTimeOffset time) => DateOnly.FromDateTime(time.DateTime);
}
