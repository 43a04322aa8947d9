namespace Dusmere.Game;

using System;
using System.Diagnostics;

/// <summary>The system's clock, apart from the game's frame time: the same on any thread and at any game speed.</summary>
public static class SafeTime
{
    private const long TicksPerMillisecond = 10_000;
    private const long unixBaseMillis = 11_644_473_600_000;

    private static readonly long startupTick = Stopwatch.GetTimestamp();

    /// <summary>Seconds since the first use. They go on evenly when the computer's clock is set, or summer time ends.</summary>
    public static float realtimeSinceStartup => (float)Stopwatch.GetElapsedTime(startupTick).TotalSeconds;

    /// <summary>Now, in milliseconds since 1970.</summary>
    public static long GetMilliseconds() => GetUnixTimeStampMillis(DateTime.UtcNow);

    /// <summary>Now, in whole seconds since 1970.</summary>
    public static long GetSystemTime() => GetUnixTimeStamp(DateTime.UtcNow);

    /// <summary>Milliseconds since 1970; a time that is not marked as universal is local.</summary>
    public static long GetUnixTimeStampMillis(DateTime d) => (d.ToFileTime() / TicksPerMillisecond) - unixBaseMillis;

    public static long GetUnixTimeStamp(DateTime d) => GetUnixTimeStampMillis(d) / 1000;
}
