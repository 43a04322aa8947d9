/*
 * Picks the benchmark by the first word of the command line, hands it the remaining words and
 * gives its result back as the exit code. Tables and save return nothing, so they end with 0
 * unless they throw. Benchmarks that start the program again for a cold measurement pass these
 * same words, so renaming a case here means changing those calls too.
 */
namespace Dusmere.Benchmarks;

using System;
using Dusmere.Benchmarks.Frame;
using Dusmere.Benchmarks.Save;

/// <summary>Prints how quick the program is: <c>dotnet run -c Release --project benchmarks frame</c>.</summary>
internal static class Program
{
    private static int Main(string[] arguments)
    {
        switch (arguments)
        {
            case ["frame", .. string[] rest]:
                return FrameBenchmark.Run(rest);
            // Takes no options: with a further word after it the pattern fails, and the default
            // answers with 2.
            case ["battle"]:
                return BattleBenchmark.Run();
            case ["windows", .. string[] rest]:
                return WindowsBenchmark.Run(rest);
            case ["cards", .. string[] rest]:
                return CardsBenchmark.Run(rest);
            case ["map", .. string[] rest]:
                return MapBenchmark.Run(rest);
            case ["fight", .. string[] rest]:
                return FightBenchmark.Run(rest);
            case ["runs", .. string[] rest]:
                return RunsBenchmark.Run(rest);
            case ["waits", .. string[] rest]:
                return WaitsBenchmark.Run(rest);
            case ["books", .. string[] rest]:
                return BooksBenchmark.Run(rest);
            case ["camp", .. string[] rest]:
                return CampBenchmark.Run(rest);
            case ["tables", .. string[] rest]:
                TablesBenchmark.Run(rest);
                return 0;
            case ["save", .. string[] rest]:
                SaveBenchmark.Run(rest);
                return 0;
            default:
                Console.Error.WriteLine(
                    "Name what to measure: frame, camp, books, map, fight, runs, waits, cards, windows, battle, tables or save");
                return 2;
        }
    }
}
