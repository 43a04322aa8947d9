/*
 * Plays the runs on several threads and adds them up in one report. Each thread opens a game,
 * reads the tables once, and then asks next for numbers until it gets null; Play gives each number
 * its own seed, game and record. Whatever fails within a run becomes an error in its record, so
 * the other runs go on.
 */
namespace Dusmere.Simulator;

using System;
using Dusmere.Game;

/// <summary>Plays whole runs, each in a new game, so that it depends on its seed alone.</summary>
public static class RunRunner
{
    public static RunReport Run(Options options)
    {
        var total = new RunReport();
        // Processor time of the whole process, so the difference taken at the end covers all the
        // threads.
        var worked = Environment.CpuUsage.TotalTime;
        total.Seconds = Workers.Run(options, next =>
        {
            // Rows are read once for all runs of the thread, in a game around them.
            using var around = new QuietGame();
            var read = BattleTables.Instance;
            while (next() is { } number)
            {
                var record = Play(options, options.From + number, read, PlayerOf);
                // RunReport isn't locked inside. The run itself is played outside the lock, so
                // threads wait just for the adding.
                lock (total)
                {
                    total.Add(record);
                }
            }
        });
        total.ProcessorSeconds = (Environment.CpuUsage.TotalTime - worked).TotalSeconds;
        return total;
    }

    internal static IRunPlayer PlayerOf(Options options, int seed) =>
        options.IsSensible ? new SensibleRunPlayer(seed, options.Plan) : new RandomRunPlayer(seed);

    internal static RunRecord Play(Options options, int number, BattleTables read, Func<Options, int, IRunPlayer> playerOf)
    {
        int seed = options.SeedOfRun(number);
        var record = new RunRecord(number);
        using var game = new QuietGame(record.Errors.Add, read, options.Diary);
        try
        {
            // Declared after the game, so it is disposed before it.
            using var run = new HeadlessRun(playerOf(options, seed));
            Accounts.BeginRun(options, seed);
            record.Follow(run);
        }
        catch (Exception failure)
        {
            // What was noted up to the failure stays in the record, and the run still counts in
            // the report.
            record.Errors.Add(failure.ToString());
        }

        return record;
    }
}
