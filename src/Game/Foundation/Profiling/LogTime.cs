/*
 * Logs, for each named step, the milliseconds since Init and since the step before. Init must come
 * first, since it sets both starting points, which are kept per game context.
 */
namespace Dusmere.Game;

using System;
using Dusmere.Engine;

/// <summary>Logs how long each step of the start-up takes.</summary>
public static class LogTime
{
    /// <summary>
    /// File times count units of 100 ns, so 10,000 of them make a millisecond.
    /// </summary>
    private const long ms = 10_000;

    private static Steps State => GameContext.Current.Get<Steps>();

    public static void Init()
    {
        State.Start = State.Previous = DateTime.UtcNow.ToFileTimeUtc();
        LogStepTime("Init");
    }

    public static void LogStepTime(string aStepName)
    {
        long now = DateTime.UtcNow.ToFileTimeUtc();
        long total = (now - State.Start) / ms;
        long dt = (now - State.Previous) / ms;
        State.Previous = now;
        Debug.LogFormat("time:{0}  dt:{1} {2}", total, dt, aStepName);
    }

    private sealed class Steps
    {
        public long Start { get; set; }

        public long Previous { get; set; }
    }
}
