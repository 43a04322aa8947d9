/*
 * Splits the wanted kills into series, lets the workers play them and sums up what they found.
 * Each worker draws series numbers until none is left. One fault in any series makes the whole
 * fail.
 */
namespace Dusmere.Simulator;

using System.Collections.Generic;
using System.IO;
using System.Linq;

/// <summary>Kills the real program so many times, in series that each have a data folder of their own.</summary>
internal static class KillRunner
{
    private const int KillsEach = 20;

    public static bool Run(Options options, TextWriter output)
    {
        if (!File.Exists(options.Program))
        {
            output.WriteLine("--program must name the game's Dusmere.dll.");
            return false;
        }

        var all = new List<KillSeries>();
        // Rounded up, so that a remainder gets a series too: 50 kills make (50 + 19) / 20 = 3
        // series, of 20, 20 and 10.
        double seconds = Workers.Run(options with { Count = (options.Count + KillsEach - 1) / KillsEach }, next =>
        {
            while (next() is { } number)
            {
                var series = new KillSeries(options.Program, options.SeedOfRun(options.From + number));
                series.Play(int.Min(KillsEach, options.Count - (number * KillsEach)));
                // The workers share the list and the output, so faults of two series don't mix.
                lock (all)
                {
                    all.Add(series);
                    series.Faults.ForEach(fault => output.WriteLine($"series {options.From + number}: {fault}"));
                }
            }
        });

        var kills = all.SelectMany(static series => series.Kills).ToList();
        int faults = all.Sum(static series => series.Faults.Count);
        // A kill without a situation came before the program had told any.
        var kinds = kills.CountBy(static kill => kill?.ToString() ?? "Starting").Select(static kind => $"{kind.Value} {kind.Key}");
        output.WriteLine($"{kills.Count} kills in {seconds:0} s, {faults} faults; {string.Join(", ", kinds)}");
        return faults == 0;
    }
}
