/*
 * Measures how fast battles are simulated and how much memory they take. Run starts the same
 * program again under other collector settings, and the child, which finds the variable in its
 * environment, goes on to Measure. There a warm-up comes first, then a run on one thread and one
 * on eight, whose reports are compared. Card previews and the memory held over a long series
 * follow, each in an arena of its own. The parent only waits and hands on the child's exit code.
 */
namespace Dusmere.Benchmarks;

using System;
using System.Collections.Generic;
using System.Diagnostics;
using System.IO;
using System.Linq;
using Dusmere.Game;
using Dusmere.Simulator;

/// <summary>The first hero with his first deck, played at random against all monsters of the game in turn.</summary>
internal static class BattleBenchmark
{
    private const int Threads = 8;
    private const int BattlesOfThread = 10_000;
    private const int LongRun = 100_000;
    private const string YoungHeapSize = "DOTNET_GCgen0size";

    // The other benchmarks run with the game's collector; this one starts anew with that of simulate.sh.
    public static int Run()
    {
        // The variable also marks the child: without this test each process would start another.
        // If the caller has set it already, the measuring happens right here.
        if (Environment.GetEnvironmentVariable(YoungHeapSize) is not null)
        {
            Measure();
            return 0;
        }

        string settings = Path.ChangeExtension(typeof(Arena).Assembly.Location, "runtimeconfig.json");
        // This must come before the start, since the child inherits the environment and a runtime
        // reads its collector settings only while starting. The value is hexadecimal: 33,554,432
        // bytes, or 32 MB.
        Environment.SetEnvironmentVariable(YoungHeapSize, "0x2000000");
        string program = typeof(BattleBenchmark).Assembly.Location;
        using var process = Process.Start("dotnet", ["exec", "--runtimeconfig", settings, program, "battle"]);
        process.WaitForExit();
        return process.ExitCode;
    }

    private static void Measure()
    {
        int[] monsters = [.. Catalogue.Monsters().Select(row => row.ID)];

        // The runtime compiles hot code a second time, better; that takes it some seconds.
        Play(monsters, 1, 2 * BattlesOfThread);
        // The counter covers all threads of the process, so it is read closely around the
        // single-threaded run; the warm-up and the eight threads stay out of the garbage per
        // battle.
        long allocated = GC.GetTotalAllocatedBytes();
        var one = Play(monsters, 1, BattlesOfThread);
        allocated = GC.GetTotalAllocatedBytes() - allocated;
        var paused = GC.GetTotalPauseDuration();
        // Processor time adds up over all threads. Divided by the seconds of the run it gives the
        // cores in use: 48 s of work in 8 s print as 6.0.
        var worked = Environment.CpuUsage.TotalTime;
        var many = Play(monsters, Threads, Threads * BattlesOfThread);
        worked = Environment.CpuUsage.TotalTime - worked;
        paused = GC.GetTotalPauseDuration() - paused;

        Console.WriteLine($"one thread: {one.BattlesPerSecond} battles a second");
        Console.WriteLine($"  {one.PlaysPerSecond} plays and {one.PreviewsPerSecond} previews a second, "
            + $"together {one.PlaysPerSecond + one.PreviewsPerSecond}");
        Console.WriteLine($"  a battle: {one.Mean(one.Plays + one.MonsterPlays):0} plays, {one.Mean(one.Previews):0} previews, "
            + $"{one.Mean(allocated) / 1000:0} kB of garbage");
        Console.WriteLine($"{Threads} threads: {many.BattlesPerSecond} battles a second, "
            + $"{many.BattlesPerSecond / one.BattlesPerSecond:0.0} times as many");
        Console.WriteLine($"  they got {worked.TotalSeconds / many.Seconds:0.0} cores "
            + $"and waited for the collector {paused.TotalSeconds / many.Seconds:0%} of the time");
        Console.WriteLine($"  {many.Errors} errors, {many.Unfinished} battles without an end");
        MeasurePreviews(monsters[0]);
        MeasureMemory(monsters);
    }

    /// <summary>
    /// The number picks the monster by its remainder and is the seed as well, so a number means the
    /// same battle at any thread count. With 50 monsters, number 103 meets monsters[3] with seed
    /// 103.
    /// </summary>
    private static Report Play(int[] monsters, int threads, int battles) =>
        BattleRunner.Run(new Options { Threads = threads, Count = battles }, (arena, number) =>
            arena.Play(monsters[number % monsters.Length], number));

    // Every card that the hero can be offered, on the first turn of a battle.
    private static void MeasurePreviews(int monster)
    {
        var options = new Options();
        using var arena = new Arena(options);
        arena.Play(monster, seed: 1);
        using var battle = new HeadlessBattle(new BattleFight(monster));
        battle.Start();
        var hero = battle.Center.BattleDataPlayer;
        var cards = Catalogue.OfferedCards(options.Job).Select(row => BattleData_Card.CreateCard(row.id, hero)!).ToList();
        List<(double Microseconds, string Name)> times = [];
        // Only the times of the second pass survive; the first lets the runtime compile the code
        // that the cards use.
        for (int pass = 0; pass < 2; pass++)
        {
            times = cards.ConvertAll(card => (TimePreview(card), card.config.name));
        }

        // Tuples compare by their first item, so this finds the longest time; the name decides
        // only between equal ones.
        var (longest, name) = times.Max();
        Console.WriteLine($"card preview: {times.Average(time => time.Microseconds):0.00} µs over {cards.Count} cards, "
            + $"the longest {longest:0.00} µs ({name})");
    }

    private static double TimePreview(BattleData_Card card)
    {
        const int Times = 10_000;
        // A card is in the hand only while it is timed, so the cards before it do not burden its
        // preview.
        card.Role.AddHandCard(card);
        long start = Stopwatch.GetTimestamp();
        for (int i = 0; i < Times; i++)
        {
            CardSimulationManager.Simulate(card, isFilterSpecialWhenSimulator: false);
        }

        double microseconds = Stopwatch.GetElapsedTime(start).TotalMicroseconds / Times;
        card.Role.DeleteCard(card);
        return microseconds;
    }

    // All in one game; the first tenth fills what is read once of the tables.
    private static void MeasureMemory(int[] monsters)
    {
        using var arena = new Arena(new Options());
        var held = new List<long>(capacity: 10);
        for (int number = 1; number <= LongRun; number++)
        {
            arena.Play(monsters[number % monsters.Length], number);
            // Reads at 10,000, 20,000 and so on to 100,000, ten times in all. The forced
            // collection removes garbage first, so figures that keep rising mean that battles
            // leave something behind.
            if (number % (LongRun / 10) == 0)
            {
                held.Add(GC.GetTotalMemory(forceFullCollection: true) / 1000);
            }
        }

        Console.WriteLine($"memory held after each tenth of {LongRun} battles, in kB: {string.Join(' ', held)}");
    }
}
