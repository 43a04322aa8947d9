namespace Dusmere.Benchmarks;

using System;
using System.Collections.Generic;
using System.Diagnostics;
using System.Runtime.InteropServices;
using Dusmere.Engine;
using Dusmere.Game;

/// <summary>How long a frame takes until it is drawn; the host's rest until the next one does not count.</summary>
/// <param name="Whole">Milliseconds by the clock.</param>
/// <param name="Work">Milliseconds that its thread was at work: on a busy machine only they can be compared.
/// Other systems than Linux give the clock's.</param>
internal readonly record struct FrameTime(double Whole, double Work)
{
    private const int ClockOfThread = 3;

    public static FrameTime operator -(FrameTime a, FrameTime b) => new(a.Whole - b.Whole, a.Work - b.Work);

    public static FrameTime Now()
    {
        double now = Stopwatch.GetTimestamp() * 1000.0 / Stopwatch.Frequency;
        return new(now, OperatingSystem.IsLinux() && clock_gettime(ClockOfThread, out var time) == 0
            ? (time.Seconds * 1e3) + (time.Nanoseconds / 1e6)
            : now);
    }

    /// <summary>Runs one frame.</summary>
    /// <param name="host">The game.</param>
    /// <param name="start">When it began, with what was done before it.</param>
    public static FrameTime Of(Host host, FrameTime start)
    {
        var end = start;
        PopupWindowManager.Instance.StartRoutine(UntilDrawn());
        host.Frame();
        return end - start;

        IEnumerator<Wait> UntilDrawn()
        {
            yield return Wait.EndOfFrame;
            end = Now();
        }
    }

    /// <summary>Runs frames until nothing new is held back any more, and gives the longest.</summary>
    public static FrameTime LongestUntilComplete(Host host, FrameTime start)
    {
        var longest = Of(host, start);
        while (Renderer.Current.IsWaiting)
        {
            longest = longest.Max(Of(host, Now()));
        }

        return longest;
    }

    public FrameTime Max(FrameTime other) => new(Math.Max(Whole, other.Whole), Math.Max(Work, other.Work));

    [DllImport("libc")]
    private static extern int clock_gettime(int clock, out ClockReading time);

    private readonly record struct ClockReading(long Seconds, long Nanoseconds);
}
