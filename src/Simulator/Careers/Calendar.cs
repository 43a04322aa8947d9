namespace Dusmere.Simulator;

using System;

/// <summary>A clock on which it is always noon, and a new day begins when it is told to.</summary>
internal sealed class Calendar : TimeProvider
{
    private static readonly DateTimeOffset FirstDay = new(2030, 3, 4, 12, 0, 0, TimeSpan.Zero);

    public int Day { get; set; }

    public override TimeZoneInfo LocalTimeZone => TimeZoneInfo.Utc;

    public override DateTimeOffset GetUtcNow() => FirstDay.AddDays(Day);
}
