/*
 * Measures frame rate, processor time and memory in three states of the camp, reached one from the
 * other by scripted taps. Run passes the opening movie and the main menu, then measures the first
 * visit, the camp after the buildings' appearance has been started, and the choice of a hero. The
 * order matters, because each state builds on the one before.
 */
namespace Dusmere.Benchmarks;

using System;
using System.Diagnostics;
using Dusmere.Engine;
using Dusmere.Game;

/// <summary>Plays from the start into the camp at a player's speed, in a real window, and tells what standing there costs.</summary>
internal static class CampBenchmark
{
    private const double Seconds = 6;

    public static int Run(string[] options) => GameWindow.Run("camp", options, static host =>
    {
        host.Play("until UIStartGameMovie 60\nwait 1\ntap UIStartGameMovie\nwait 0.5\ntap UIStartGameMovie\n"
            + "gone UIStartGameMovie\nwait 1.5\ntap UIMainMenu/BtnStart");
        Console.WriteLine("               frames a second   processor ms a frame (limit 27)   MB (limit 400)");
        Measure(host, "first visit");
        AccountDataManager.Instance.AccountData.isFirstEnterGame = 0;
        CampsiteManager.Find()!.ShowBuildAppearAni();
        Measure(host, "all houses");
        host.Play("tap Altar\nuntil UIPickCharactorsNew");
        Measure(host, "hero choice");
        Console.WriteLine($"most memory at any time: {Process.GetCurrentProcess().PeakWorkingSet64 >> 20} MB");
    });

    private static void Measure(Host host, string what)
    {
        // Lets the change of scene settle, so that its cost stays out of the figures.
        host.Play("wait 4");
        var busy = Environment.CpuUsage.TotalTime;
        var clock = Stopwatch.StartNew();
        int frames = 0;
        for (; clock.Elapsed.TotalSeconds < Seconds; frames++)
        {
            host.Frame();
        }

        // This is the time of all threads, so it can exceed the length of a frame. With 360 frames
        // in 6 s, 3.6 s of work make 10 ms a frame.
        double cost = (Environment.CpuUsage.TotalTime - busy).TotalMilliseconds / frames;
        Console.WriteLine($"{what,-14} {frames / clock.Elapsed.TotalSeconds,15:0.0} {cost,33:0.0} {Environment.WorkingSet >> 20,16}");
    }
}
