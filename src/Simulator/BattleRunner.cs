namespace Dusmere.Simulator;

using System;
using System.Diagnostics;
using System.Linq;
using System.Threading;

/// <summary>Shares battles out among threads, each with an arena of its own.</summary>
public static class BattleRunner
{
    public static Report Run(Options options, int monster) => Run(options, (arena, number) => arena.Play(monster, options.Seed + number));

    /// <summary>Lets as many battles be played as the options say; they are numbered from 0.</summary>
    public static Report Run(Options options, Action<Arena, int> play)
    {
        int next = -1;
        var total = new Report();
        var clock = Stopwatch.StartNew();
        var threads = Enumerable.Range(0, options.Threads).Select(_ => new Thread(Work)).ToList();
        threads.ForEach(thread => thread.Start());
        threads.ForEach(thread => thread.Join());
        total.Seconds = clock.Elapsed.TotalSeconds;
        return total;

        void Work()
        {
            using var arena = new Arena(options);
            while (Interlocked.Increment(ref next) is var number && number < options.Count)
            {
                play(arena, number);
            }

            lock (total)
            {
                total.Add(arena.Report);
            }
        }
    }
}
