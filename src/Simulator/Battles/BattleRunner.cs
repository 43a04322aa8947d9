namespace Dusmere.Simulator;

using System;

/// <summary>Shares battles out among threads, each with an arena of its own.</summary>
public static class BattleRunner
{
    public static Report Run(Options options, int monster) => Run(options, (arena, number) => arena.Play(monster, options.Seed + number));

    /// <summary>Lets as many battles be played as the options say; they are numbered from 0.</summary>
    public static Report Run(Options options, Action<Arena, int> play)
    {
        var total = new Report();
        total.Seconds = Workers.Run(options, next =>
        {
            using var arena = new Arena(options);
            while (next() is { } number)
            {
                play(arena, number);
            }

            lock (total)
            {
                total.Add(arena.Report);
            }
        });
        return total;
    }
}
