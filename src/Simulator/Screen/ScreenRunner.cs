/*
 * Workers play numbered runs, each through its own ScreenRun. A finished run goes into one shared
 * list, and its faults are written at once. When Workers.Run returns, the list is summed up in two
 * lines, and the result is true if no run had a fault.
 */
namespace Dusmere.Simulator;

using System.Collections.Generic;
using System.IO;
using System.Linq;

/// <summary>Plays whole runs through the real screens, and tells what went wrong in each.</summary>
internal static class ScreenRunner
{
    public static bool Run(Options options, TextWriter output)
    {
        var runs = new List<ScreenRun>();
        double seconds = Workers.Run(options, next =>
        {
            // A null from next() stays null after the addition and ends the loop; with From at 40,
            // a 0 becomes run 40.
            while (options.From + next() is { } number)
            {
                var run = new ScreenRun(options, options.SeedOfRun(number));
                run.Play();
                // The lock guards the list and keeps the fault lines of one run together.
                lock (runs)
                {
                    runs.Add(run);
                    run.Faults.ForEach(fault => output.WriteLine($"run {number}: {fault}"));
                }
            }
        });

        string floors = string.Join(", ", runs.CountBy(static run => run.Floor)
            .OrderBy(static floor => floor.Key)
            .Select(static floor => $"{floor.Value} on floor {floor.Key}"));
        int faulty = runs.Count(static run => run.Faults.Count > 0);
        output.WriteLine($"{runs.Count} runs on the screen in {seconds:0} s, {faulty} with faults; "
            + $"{runs.Count(static run => run.IsCleared)} cleared; ended {floors}");
        output.WriteLine($"{runs.Sum(static run => run.Decisions)} decisions, "
            + $"{runs.Sum(static run => run.Promises)} promises of cards and bars, "
            + $"{runs.Sum(static run => run.Closings)} closings, "
            + $"{runs.Sum(static run => run.Seconds) / 3600:0.0} hours of play");
        return faulty == 0;
    }
}
