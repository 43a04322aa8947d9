namespace Dusmere.Simulator;

using System;
using System.Collections.Generic;
using System.Diagnostics;
using System.IO;
using System.Linq;
using System.Threading;
using Dusmere.Game;

/// <summary>One life of the real program: it goes on with the stored tale under a monkey's hands, until it is killed.</summary>
internal static class Victim
{
    private const int LongestLife = 240;

    /// <summary>Gives the lines of its ledger. It is killed some milliseconds after so many of them.</summary>
    public static List<(Ledger.Situation Situation, string Holdings)> Live(string program, string folder, int seed, int lines, int milliseconds)
    {
        string script = Path.Combine(folder, "script.txt");
        File.WriteAllText(script, $"""
            until UIMainMenu 60
            wait 1.5
            tap UIMainMenu/BtnStart
            while Altar {(seed % 5 == 0 ? 0 : 3)}
              wait 2
              tap BtnOK
              tap Altar
              wait 2
              tap BtnContinue
              gone Altar 3
            again
            monkey 100000 {seed}
            """);
        var start = new ProcessStartInfo("dotnet", [program, "--headless", "--ledger", "--data", folder, "--script", script]) { RedirectStandardOutput = true, RedirectStandardError = true };
        using var process = Process.Start(start)!;
        using var limit = new System.Threading.Timer(_ => process.Kill(), null, TimeSpan.FromSeconds(LongestLife), Timeout.InfiniteTimeSpan);
        var complaints = process.StandardError.ReadToEndAsync();
        var ledger = new List<(Ledger.Situation, string)>();
        while (ledger.Count < lines)
        {
            ledger.AddRange(Read(process.StandardOutput.ReadLine() ?? throw new ScreenFault($"the program ended or hung by itself: {complaints.Result}")));
        }

        var rest = process.StandardOutput.ReadToEndAsync();
        Thread.Sleep(milliseconds);
        process.Kill();
        process.WaitForExit();
        return [.. ledger, .. rest.Result.Split('\n').SelectMany(Read)];
    }

    // A line that was cut short lacks its last tab.
    private static IEnumerable<(Ledger.Situation, string)> Read(string line) =>
        line.StartsWith(Ledger.Mark, StringComparison.Ordinal) && line.Split('\t') is [_, var situation, var holdings, _] ? [(Enum.Parse<Ledger.Situation>(situation), holdings)] : [];
}
