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
/// start takes, how long each window takes from the call until its first frame is drawn, and how much memory it all needs.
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
        string now = Stopwatch.GetTimestamp().ToString(CultureInfo.InvariantCulture);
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
            Console.WriteLine("window                                      first   later  (ms, limit 50)");
            var stage = SampleStage.Camp;
            var times = WindowSamples.All().OrderBy(static sample => sample.Stage).Select(sample =>
            {
                if (sample.Stage > stage)
                {
                    SampleStages.Enter(stage = sample.Stage);
                    host.Play("wait 1");
                }

                return (sample.Name, First: Open(host, sample), Later: Enumerable.Range(0, Later).Max(_ => Open(host, sample)));
            });
            foreach ((string name, double first, double later) in times.OrderByDescending(static entry => entry.First))
            {
                Console.WriteLine($"{name,-42} {first,6:0.0}  {later,6:0.0}");
            }

            Console.WriteLine($"most memory up to the camp: {inCamp} MB, with every window: {Process.GetCurrentProcess().PeakWorkingSet64 >> 20} MB (limit 400)");
            return 0;
        }
        catch (NoDisplayException)
        {
            Console.Error.WriteLine("There is no display; try: xvfb-run -a dotnet run -c Release --project benchmarks windows");
            return 1;
        }
    }

    private static double Open(Host host, WindowSample sample)
    {
        long start = Stopwatch.GetTimestamp();
        double time = 0;
        var window = sample.Open();
        window.StartRoutine(UntilDrawn());
        host.Frame();
        window.Close();
        host.Play("wait 0.05");
        return time;

        // The host's rest until the next frame does not count.
        IEnumerator<Wait> UntilDrawn()
        {
            yield return Wait.EndOfFrame;
            time = Stopwatch.GetElapsedTime(start).TotalMilliseconds;
        }
    }
}
