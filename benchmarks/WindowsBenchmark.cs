namespace Dusmere.Benchmarks;

using System;
using System.Diagnostics;
using System.Linq;
using Dusmere.Engine;
using Dusmere.Game;

/// <summary>Times how long each window takes from the call until its first frame is laid out, at its first opening and later.</summary>
internal static class WindowsBenchmark
{
    private const int Later = 10;

    public static void Run()
    {
        using var host = new HeadlessHost(StartOptions.Parse(["--scene", "Campsite_new"], GameStart.OptionNames));
        GameStart.Begin(host.Options);
        host.Run(1);
        Console.WriteLine("window                               first    later  (limit 50 ms)");
        var windows = typeof(Window).Assembly.GetTypes()
            .Where(static type => !type.IsAbstract && typeof(Window).IsAssignableFrom(type)
                && UIExtern.getPrefabPath(type) is { } path && Resources.Current.Exists("Templates/UI/Prefab/" + path))
            .Select(static type => (type.Name, First: Open(type.Name), Later: Enumerable.Range(0, Later).Max(_ => Open(type.Name))));
        foreach ((string name, double first, double later) in windows.OrderByDescending(static entry => entry.First))
        {
            Console.WriteLine($"{name,-35} {first,6:0.0}   {later,6:0.0}");
        }
    }

    private static double Open(string name)
    {
        long start = Stopwatch.GetTimestamp();
        PopupWindowManager.Instance.Open(name);
        Step();
        double time = Stopwatch.GetElapsedTime(start).TotalMilliseconds;
        PopupWindowManager.Instance.HidePopupWindow(true);
        Step();
        return time;
    }

    private static void Step()
    {
        GameLoop.Current.Frame(1 / 60.0);
        GameLoop.Current.EndFrame();
    }
}
