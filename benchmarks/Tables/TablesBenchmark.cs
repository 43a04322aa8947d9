/*
 * Writes enlarged copies of the game's tables to a temporary folder and starts the program five
 * times on it, which gives one line of output per start. Those processes get the word cold and the
 * folder, and run Load alone, so that nothing is compiled or read in them beforehand. WriteTables
 * copies all tables first, then Multiply overwrites three of the copies.
 */
namespace Dusmere.Benchmarks;

using System;
using System.Collections.Generic;
using System.Diagnostics;
using System.IO;
using System.Linq;
using Dusmere.Engine;
using Dusmere.Game;
using Dusmere.ProtoConfig;

/// <summary>Times the loading of tables with 5,000 cards, 5,000 intentions and 1,000 monsters in a program that has just begun.</summary>
internal static class TablesBenchmark
{
    private const string ColdStart = "cold";

    public static void Run(string[] args)
    {
        if (args is [ColdStart, var folder])
        {
            Load(folder);
            return;
        }

        folder = Directory.CreateTempSubdirectory("tables").FullName;
        try
        {
            WriteTables(folder);
            for (int i = 0; i < 5; i++)
            {
                FreshProcess.Run("tables", ColdStart, folder);
            }
        }
        finally
        {
            Directory.Delete(folder, recursive: true);
        }
    }

    private static void Load(string folder)
    {
        var clock = Stopwatch.StartNew();
        using var game = new GameContext();
        using var scope = game.Enter();
        EngineConsole.Current.OutputEnabled = false;
        // Must come before StartThreads, or the threads could read the game's own tables instead
        // of the enlarged ones.
        Resources.Current.Root = folder;
        ConfigureManager.Instance.StartThreads();
        // The time until StartThreads returns, in which the calling thread can do nothing else;
        // LoadNow then waits for the tables still missing.
        double blocked = clock.Elapsed.TotalMilliseconds;
        ConfigureManager.Instance.LoadNow();
        double all = clock.Elapsed.TotalMilliseconds;
        // Counts from the start of the process and over all threads, unlike the clock, so the
        // runtime's own start is in it.
        double work = Environment.CpuUsage.TotalTime.TotalMilliseconds;
        Console.WriteLine(FormattableString.Invariant(
            $"main thread blocked {blocked:0} ms, all tables in after {all:0} ms; {work:0} ms of processor time since the program began"));
    }

    /// <summary>The real tables, with the rows of the three large ones repeated under new keys.</summary>
    private static void WriteTables(string folder)
    {
        using var game = new GameContext();
        using var scope = game.Enter();
        Directory.CreateDirectory(Path.Combine(folder, "ProtoBufConfigure"));
        foreach (string table in Resources.Current.List("ProtoBufConfigure"))
        {
            File.WriteAllBytes(Path.Combine(folder, table), Resources.Current.Bytes(table)!);
        }

        Multiply<NewCard>(folder, 5000, (row, i) => row.proro_key_1 = row.id = i);
        Multiply<Intention>(folder, 5000, (row, i) => row.proro_key_1 = row.name = "intention" + i);
        Multiply<MonsterConfig>(folder, 1000, (row, i) => row.proro_key_1 = row.ID = i);
    }

    private static void Multiply<TRow>(string folder, int count, Action<TRow, int> setKey)
        where TRow : class, IRow, IMessage<TRow>, new()
    {
        string file = Path.Combine(folder, "ProtoBufConfigure", typeof(TRow).Name);
        var models = Wire.Decode<RowList<TRow>>(File.ReadAllBytes(file)).list;
        var rows = new RowList<TRow>();
        rows.list.AddRange(Enumerable.Range(0, count).Select(i =>
        {
            // A small table comes round again: with 300 models, row 301 is made from model 1.
            // Without Clone, rows of the same model would be one object and end with the same key.
            // A table without rows would fail at the remainder.
            var row = models[i % models.Count].Clone();
            setKey(row, i);
            return row;
        }));
        File.WriteAllBytes(file, Wire.Encode(rows));
    }
}
