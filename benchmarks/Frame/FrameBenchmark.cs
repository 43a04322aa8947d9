/*
 * Times whole frames, and in the default run also movement without drawing and the first frame of
 * a new process. Run chooses by its arguments: none builds the Theatre, one names a scene, several
 * are passed on to the host as options, and "first" alone is what the program gives its own child.
 * Measure does the timing for both the window and the headless host, and returns sorted times that
 * its callers index.
 */
namespace Dusmere.Benchmarks.Frame;

using System;
using System.Collections.Generic;
using System.Diagnostics;
using System.Numerics;
using Dusmere.Engine;
using Dusmere.Game;

/// <summary>
/// Times whole frames of a busy battle in a real window (on a machine without a screen: xvfb-run -a). With the name of a scene of the
/// game it times that one; with "--shot FILE" it saves a picture instead.
/// </summary>
internal static class FrameBenchmark
{
    private const int Warmup = 120;
    private const int Frames = 600;

    public static int Run(string[] arguments)
    {
        if (arguments is ["first"])
        {
            return MeasureFirstFrame();
        }

        // Exactly one argument is a scene; with several, scene stays null, so the picture shows
        // the Theatre.
        string? scene = arguments is [var name] ? name : null;
        bool isPicture = arguments.Length > 1;
        try
        {
            string[] options = isPicture ? arguments : ["--fast", "--scene", scene ?? ""];
            using var host = Host.Open("Frame", StartOptions.Parse(options, GameStart.OptionNames));
            if (scene is null)
            {
                Theatre.Build();
            }
            else
            {
                GameStart.Begin(host.Options);
            }

            if (isPicture)
            {
                return host.Run();
            }

            // Opening can also give a host without a window, whose frames would say nothing about
            // drawing.
            if (host is not WindowHost)
            {
                Console.Error.WriteLine("There is no display; try: xvfb-run -a dotnet run -c Release --project benchmarks frame");
                return 1;
            }

            GameWindow.TellDrawing();
            var times = Measure(host, out double garbage);
            // Of 600 sorted times, index 300 is the median and index 570 the limit that the
            // slowest thirty reach or pass.
            Console.WriteLine($"frame        median {times[times.Count / 2]:0.00} ms, "
                + $"slowest of twenty {times[times.Count * 19 / 20]:0.00} ms (limit 12)");
            Console.WriteLine($"garbage      {garbage:0} bytes a frame (limit 1000)");
        }
        catch (NoDisplayException failure)
        {
            Console.Error.WriteLine(failure.Message);
            return 1;
        }

        if (scene is not null)
        {
            return 0;
        }

        // The window's host is disposed by now, at the end of the try block, so the headless one
        // starts without it.
        MeasureMovement();
        FreshProcess.Run("frame", "first");
        return 0;
    }

    /// <summary>
    /// Warms up first, then times each frame. Processor time covers all threads, but garbage only
    /// this one, so what other threads allocate does not show.
    /// </summary>
    private static List<double> Measure(Host host, out double garbage)
    {
        for (int i = 0; i < Warmup; i++)
        {
            host.Frame();
        }

        // Created at full size before the counter is read, so that adding times does not count as
        // garbage of the frames.
        var times = new List<double>(Frames);
        var cpu = Process.GetCurrentProcess().TotalProcessorTime;
        long before = GC.GetAllocatedBytesForCurrentThread();
        for (int i = 0; i < Frames; i++)
        {
            long start = Stopwatch.GetTimestamp();
            host.Frame();
            times.Add(Stopwatch.GetElapsedTime(start).TotalMilliseconds);
        }

        cpu = (Process.GetCurrentProcess().TotalProcessorTime - cpu) / Frames;
        Console.WriteLine($"processors   {cpu.TotalMilliseconds:0.00} ms a frame, all together");
        garbage = (GC.GetAllocatedBytesForCurrentThread() - before) / (double)Frames;
        times.Sort();
        return times;
    }

    /// <summary>A thousand tweens and two hundred routines, without drawing.</summary>
    private static void MeasureMovement()
    {
        using var host = new HeadlessHost();
        for (int i = 0; i < 1000; i++)
        {
            // Endless loops keep all thousand tweens running through the warm-up and the measured
            // frames.
            new SceneObject("Mover").LocalMoveTo(Vector3.One, 1).SetLoops(-1, backAndForth: true);
        }

        var driver = new SceneObject("Driver").Add<Driver>();
        for (int i = 0; i < 200; i++)
        {
            driver.StartRoutine(Driver.Count());
        }

        var times = Measure(host, out double garbage);
        Console.WriteLine($"movement     median {times[times.Count / 2]:0.00} ms "
            + $"for 1000 tweens and 200 routines (limit 1), {garbage:0} bytes a frame");
    }

    /// <summary>
    /// The time runs from the start of the process, with the loading of the runtime in it, so it
    /// means something only in a process that has done nothing else. The scene is just a camera
    /// with a background.
    /// </summary>
    private static int MeasureFirstFrame()
    {
        using var host = Host.Open("Frame", StartOptions.Parse(["--fast"]));
        new SceneObject("Camera").Add<Camera>().Background = Color.Parse("#2B2D55");
        host.Frame();
        Console.WriteLine($"first frame  {(DateTime.Now - Process.GetCurrentProcess().StartTime).TotalSeconds:0.00} s "
            + "after the start of the process (limit 0.7)");
        return 0;
    }

    private sealed class Driver : Component
    {
        /// <summary>
        /// Never ends and resumes each frame, so two hundred of these cost two hundred resumptions
        /// a frame.
        /// </summary>
        public static IEnumerator<Wait> Count()
        {
            while (true)
            {
                yield return Wait.Frame;
            }
        }
    }
}
