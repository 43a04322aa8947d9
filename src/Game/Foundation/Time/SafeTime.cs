namespace Dusmere.Game;

using System.Diagnostics;

/// <summary>The system's clock, apart from the game's frame time: the same on any thread and at any game speed.</summary>
public static partial class SafeTime
{
    private static readonly long startupTick = Stopwatch.GetTimestamp();

    /// <summary>Seconds since the first use. They go on evenly when the computer's clock is set, or summer time ends.</summary>
    public static float realtimeSinceStartup => (float)Stopwatch.GetElapsedTime(startupTick).TotalSeconds;
}
