namespace Dusmere.Benchmarks;

using System;
using System.Diagnostics;
using Dusmere.Engine;
using Dusmere.Game;

/// <summary>Plays a fight at a player's speed in a real window, and tells what its frames cost.</summary>
internal static class FightBenchmark
{
    private const double Seconds = 40;
    private const double LongestFrame = 17;

    public static int Run(string[] options) => GameWindow.Run("fight", ["--fight", "1:1901", .. options], static host =>
    {
        host.Play("wait 8");
        Console.WriteLine("           frames a second   processor ms a frame (limit 22)   "
            + "longest ms (limit 17)   of it at work   over 17   bytes a frame");
        Measure(host, "thinking", 4, static () => true);
        Measure(host, "fighting", Seconds, PlayOn);
    });

    /// <summary>Plays whatever can be played as soon as the screen has caught up. False once the battle is over.</summary>
    private static bool PlayOn()
    {
        var battle = BattleDataCenter.Instance;
        var cards = BattleViewManager_Cards.Instance!;
        if (BattleView_FightScene.Instance!.Stage!.IsIdle
            && !battle.BattleDataPlayer.GetHandCardCopy().Exists(card => card.Result.IsCanPlay() && cards.PlayCard(card)))
        {
            battle.Events.Raise(new BattleEventPlayerRoundEnd());
        }

        return battle.BattleInfo.state != BattleState.BattleEnd;
    }

    private static void Measure(Host host, string what, double seconds, Func<bool> goesOn)
    {
        var clock = Stopwatch.StartNew();
        (int frames, int slow, double longest, double work) = (0, 0, 0, 0);
        var busy = Environment.CpuUsage.TotalTime;
        long bytes = GC.GetAllocatedBytesForCurrentThread();
        for (; clock.Elapsed.TotalSeconds < seconds && goesOn(); frames++)
        {
            // Frames that stand still until their pictures are ready are one to the eye.
            var start = FrameTime.Now();
            var first = FrameTime.Of(host, start);
            double length = first.Whole;
            while (Renderer.Current.IsWaiting)
            {
                length = Math.Max(length, (FrameTime.Now() - start).Whole + FrameTime.Of(host, FrameTime.Now()).Whole);
            }

            longest = Math.Max(longest, length);
            work = Math.Max(work, first.Work);
            slow += length > LongestFrame ? 1 : 0;
        }

        bytes = GC.GetAllocatedBytesForCurrentThread() - bytes;
        double cost = (Environment.CpuUsage.TotalTime - busy).TotalMilliseconds / frames;
        Console.WriteLine($"{what,-10} {frames / clock.Elapsed.TotalSeconds,15:0.0} {cost,33:0.0} "
            + $"{longest,23:0} {work,15:0.0} {slow,9} {bytes / frames,15}");
    }
}
