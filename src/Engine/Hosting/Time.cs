/*
 * Looks up the clock through GameLoop.Current on each access and keeps no state of its own.
 */
namespace Dusmere.Engine;

/// <summary>Short names for the current game's clock.</summary>
public static class Time
{
    public static GameClock Clock => GameLoop.Current.Clock;

    public static float Delta => Clock.Delta;

    /// <summary>
    /// As a float it grows coarser with time: from 131072 seconds on, its steps are 1/64 second.
    /// </summary>
    public static float Now => (float)Clock.Now;

    public static float UnscaledNow => (float)Clock.UnscaledNow;

    public static int FrameCount => Clock.FrameCount;

    public static float Scale
    {
        get => Clock.Scale;
        set => Clock.Scale = value;
    }
}
