namespace Dusmere.Simulator;

using System;
using System.Collections.Generic;
using System.IO;
using System.Linq;
using System.Text.Json;
using Dusmere.Game;

/// <summary>Plays every hero in every telling, for the tables of docs/balance.md.</summary>
internal static class Survey
{
    /// <summary>False when an error was logged.</summary>
    public static bool Run(Options options, TextWriter output)
    {
        var runs = Play(options, RunRunner.PlayerOf);
        using var game = new QuietGame();
        new SurveyTables(runs, output).Write();
        return WriteErrors(runs, output);
    }

    /// <summary>All cells grow evenly, so the records of a survey that is broken off are still of use.</summary>
    public static List<SurveyedRun> Play(Options options, Func<Options, int, IRunPlayer> playerOf)
    {
        var cells = options.Tellings.SelectMany(telling => options.Jobs.Select(job => (Job: job, Telling: telling))).ToList();
        var runs = new SurveyedRun[cells.Count * options.Count];
        using var records = options.Records is { } path ? TextWriter.Synchronized(new StreamWriter(path) { AutoFlush = true }) : null;
        Workers.Run(options with { Count = runs.Length }, next =>
        {
            using var around = new QuietGame();
            var read = BattleTables.Instance;
            while (next() is { } index)
            {
                var (job, telling) = cells[index % cells.Count];

                // Each hero has seeds of his own, or all six would walk the same maps.
                int number = options.From + (index / cells.Count);
                var own = telling.For(job, options) with { Seed = (options.Seed * 100) + job };
                runs[index] = new SurveyedRun(job, telling, RunRunner.Play(own, number, read, playerOf));
                records?.WriteLine(JsonSerializer.Serialize(runs[index]));
            }
        });
        return [.. runs];
    }

    public static bool WriteErrors(List<SurveyedRun> runs, TextWriter output)
    {
        var errors = runs.SelectMany(run => run.Record.Errors.Select(text => (Text: text, Run: run))).ToList();
        output.WriteLine($"{runs.Count} runs, {errors.Count} errors");
        foreach (var (text, run) in errors.DistinctBy(error => error.Text))
        {
            output.WriteLine($"first in run {run.Record.Number} of job {run.Job}, {run.Telling.Name}: {text}");
        }

        return errors.Count == 0;
    }
}
