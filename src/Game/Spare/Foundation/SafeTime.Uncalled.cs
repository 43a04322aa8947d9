namespace Dusmere.Game;

using System;

public static partial class SafeTime
{
    private const long TicksPerMillisecond = 10_000;
    private const long unixBaseMillis = 11_644_473_600_000;

    /// <summary>Now, in milliseconds since 1970.</summary>
    public static long GetMilliseconds() => GetUnixTimeStampMillis(DateTime.UtcNow);

    /// <summary>Now, in whole seconds since 1970.</summary>
    public static long GetSystemTime() => GetUnixTimeStamp(DateTime.UtcNow);

    /// <summary>Milliseconds since 1970; a time that is not marked as universal is local.</summary>
    public static long GetUnixTimeStampMillis(DateTime d) => (d.ToFileTime() / TicksPerMillisecond) - unixBaseMillis;

    public static long GetUnixTimeStamp(DateTime d) => GetUnixTimeStampMillis(d) / 1000;
}
