namespace Dusmere.Simulator;

using System;
using System.Collections.Concurrent;
using System.Collections.Generic;
using System.Diagnostics;
using System.IO;
using System.Threading;
using Dusmere.Game;

/// <summary>One life of the real program: it goes on with the stored tale under a monkey's hands, until it is killed.</summary>
internal static class Victim
{
    private static readonly TimeSpan LongestStart = TimeSpan.FromMinutes(2);
    private static readonly TimeSpan LongestQuiet = TimeSpan.FromSeconds(3);

    /// <summary>Gives the lines of its ledger. It is killed some milliseconds after so many of them.</summary>
    public static List<(Ledger.Situation Situation, string Holdings)> Live(
        string program, string folder, int seed, int lines, int milliseconds)
    {
        string script = Path.Combine(folder, "script.txt");
        File.WriteAllText(script, $"""
            until UIMainMenu 60
            wait 1.5
            tap UIMainMenu/BtnStart
            while Altar {(seed % 5 == 0 ? 0 : 5)}
              wait 2
              tap BtnOK
              tap BtnClose
              wait 1
              tap Altar
              wait 2
              tap BtnContinue
              gone Altar 3
            again
            monkey 100000 {seed}
            """);
        var start = new ProcessStartInfo("dotnet", [program, "--headless", "--ledger", "--data", folder, "--script", script])
        {
            RedirectStandardOutput = true,
            RedirectStandardError = true,
        };
        using var process = Process.Start(start)!;
        using var ledger = new BlockingCollection<(Ledger.Situation, string)>();
        var complaints = process.StandardError.ReadToEndAsync();
        var reader = new Thread(() => Read(process.StandardOutput, ledger));
        reader.Start();

        // The first line may take long on a busy machine; later ones are not waited for beyond a quiet stretch of play.
        var heard = new List<(Ledger.Situation, string)>();
        while (heard.Count < lines && ledger.TryTake(out var line, heard.Count == 0 ? LongestStart : LongestQuiet))
        {
            heard.Add(line);
        }

        Thread.Sleep(milliseconds);
        bool hasFailed = process.HasExited || (lines > 0 && heard.Count == 0);
        process.Kill();
        process.WaitForExit();
        reader.Join();
        return hasFailed ? throw new ScreenFault($"the program ended or hung by itself: {complaints.Result}") : [.. heard, .. ledger];
    }

    private static void Read(StreamReader output, BlockingCollection<(Ledger.Situation, string)> ledger)
    {
        while (output.ReadLine() is { } line)
        {
            // A line that was cut short lacks its last tab.
            if (line.StartsWith(Ledger.Mark, StringComparison.Ordinal) && line.Split('\t') is [_, var situation, var holdings, _])
            {
                ledger.Add((Enum.Parse<Ledger.Situation>(situation), holdings));
            }
        }

        ledger.CompleteAdding();
    }
}
