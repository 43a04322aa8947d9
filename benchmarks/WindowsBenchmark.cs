/*
 * The first call makes the data folder, notes the time and starts the program again with --since;
 * that second process does the work in Measure, and its exit code is handed back. Measure waits
 * for the main menu, goes on to the camp, then opens the sample windows stage by stage through
 * Open. The memory figures are peaks, which can only grow, so the one for the camp is read before
 * the windows open.
 */
namespace Dusmere.Benchmarks;

using System;
using System.Collections.Generic;
using System.Diagnostics;
using System.Globalization;
using System.IO;
using System.Linq;
using Dusmere.Engine;
using Dusmere.Game;

/// <summary>
/// Starts the game in a process and a window of its own, on a fresh data folder and at a player's speed. Tells how long the
/// start takes, how long the longest frame of each window's opening takes and when it is complete, and how much memory it all needs.
/// </summary>
internal static class WindowsBenchmark
{
    private const int Later = 5;

    public static int Run(string[] arguments)
    {
        if (arguments is ["--since", string since, .. string[] options])
        {
            return Measure(long.Parse(since, CultureInfo.InvariantCulture), options);
        }

        var data = Directory.CreateTempSubdirectory("dusmere");
        // Taken before the process exists, so that its start counts too; Stopwatch's timestamps
        // can be compared between processes on one machine.
        string now = Stopwatch.GetTimestamp().ToString(CultureInfo.InvariantCulture);
        // The caller's options come last and so reach StartOptions in the second process, behind
        // --data and the folder.
        int exitCode = FreshProcess.Run(["windows", "--since", now, "--data", data.FullName, .. arguments]);
        data.Delete(recursive: true);
        return exitCode;
    }

    private static int Measure(long processStart, string[] options)
    {
        try
        {
            using var host = new WindowHost("Windows", StartOptions.Parse(options, GameStart.OptionNames));
            Guide.GuideManager.Instance.PassOverEverything();
            GameWindow.TellDrawing();
            GameStart.Begin(host.Options);
            while (PopupWindowManager.Instance.Find<UIMainMenu>() is null)
            {
                host.Frame();
            }

            Console.WriteLine($"process start to main menu: {Stopwatch.GetElapsedTime(processStart).TotalSeconds:0.00} s (limit 3)");
            host.Play("wait 6\nkey Escape\nwait 1.5\ntap UIMainMenu/BtnStart\nwait 3");
            long inCamp = Process.GetCurrentProcess().PeakWorkingSet64 >> 20;

            // In play the menu's pictures are made ready behind the logo or the clouds.
            SpriteSets.Current.Upload("Title");
            host.Play("wait 1");
            Console.WriteLine("window                              longest frame   of it at work   complete after   later  (ms, limit 33)");
            var stage = SampleStage.Camp;
            // Sorted by stage because stages are entered only forwards: a window of an earlier
            // stage that came later in the list would be opened in the later stage.
            var times = WindowSamples.All().OrderBy(static sample => sample.Stage).Select(sample =>
            {
                if (sample.Stage > stage)
                {
                    SampleStages.Enter(stage = sample.Stage);
                    host.Play("wait 1");
                }

                // The parts of a tuple are worked out in order, so First is the very first opening
                // and Later the worst of five more.
                return (
                    sample.Name,
                    First: Open(host, sample),
                    Later: Enumerable.Range(0, Later).Max(_ => Open(host, sample).Longest.Whole));
            });
            // The query above runs only now, and sorting needs all its entries, so the windows are
            // all opened before the first row is printed.
            foreach ((string name, var first, double later) in times.OrderByDescending(static entry => entry.First.Longest.Work))
            {
                Console.WriteLine(
                    $"{name,-36} {first.Longest.Whole,12:0.0} {first.Longest.Work,15:0.0} {first.Complete,16:0.0} {later,7:0.0}");
            }

            Console.WriteLine($"most memory up to the camp: {inCamp} MB, "
                + $"with every window: {Process.GetCurrentProcess().PeakWorkingSet64 >> 20} MB (limit 400)");
            return 0;
        }
        catch (NoDisplayException)
        {
            Console.Error.WriteLine("There is no display; try: xvfb-run -a dotnet run -c Release --project benchmarks windows");
            return 1;
        }
    }

    private static (FrameTime Longest, double Complete) Open(Host host, WindowSample sample)
    {
        // Taken before Open, so that the work of building the window counts.
        var start = FrameTime.Now();
        var window = sample.Open();
        var longest = FrameTime.LongestUntilComplete(host, start);
        double complete = (FrameTime.Now() - start).Whole;
        window.Close();
        // Lets the game run on after the closing before the next opening is timed.
        host.Play("wait 0.05");
        return (longest, complete);
    }
}
