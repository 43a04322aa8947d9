namespace Dusmere.Benchmarks;

using System;
using System.Diagnostics;
using System.Linq;
using System.Threading;
using Dusmere.Engine;
using Dusmere.Game;
using Dusmere.QellData;

/// <summary>Measures whole battles with a random player, the monster's own previews included, and single card previews.</summary>
internal static class BattleBenchmark
{
    public static void Run()
    {
        Measure(1, 1000);
        double one = Measure(1, 3000);
        double eight = Measure(8, 3000);
        Console.WriteLine(FormattableString.Invariant($"battles a second: {one:0} on one thread, {eight:0} on eight"));
        var (microseconds, bytes) = MeasurePreview();
        Console.WriteLine(FormattableString.Invariant($"card preview: {microseconds:0.00} microseconds, {bytes} bytes"));
    }

    private static double Measure(int threads, int battles)
    {
        var clock = Stopwatch.StartNew();
        var workers = Enumerable.Range(0, threads).Select(i => new Thread(() => Play(battles, i))).ToList();
        workers.ForEach(worker => worker.Start());
        workers.ForEach(worker => worker.Join());
        return threads * battles / clock.Elapsed.TotalSeconds;
    }

    private static void Play(int battles, int seed)
    {
        using var game = new GameContext();
        using var scope = game.Enter();
        var hero = Prepare();
        var random = new SeededRandom(seed);
        for (int i = 0; i < battles; i++)
        {
            RandManager.Instance.replaceSysRandom(new SeededRandom(i));
            GlobalRandom.Current.Seed(i);
            PlayerData.Instance.heroData = hero.Clone();
            using var battle = new HeadlessBattle(new BattleFight(1));
            battle.Start();
            while (!battle.IsOver)
            {
                while (!battle.IsOver && battle.GetPlayableCards() is { Count: > 0 } cards)
                {
                    battle.Play(cards[random.Next(0, cards.Count)]);
                }

                battle.EndTurn();
            }
        }
    }

    private static (double Microseconds, long Bytes) MeasurePreview()
    {
        using var game = new GameContext();
        using var scope = game.Enter();
        PlayerData.Instance.heroData = Prepare();
        using var battle = new HeadlessBattle(new BattleFight(1));
        battle.Start();
        var hand = battle.Center.BattleDataPlayer.GetHandCardCopy();
        const int Rounds = 100_000;
        long allocated = GC.GetAllocatedBytesForCurrentThread();
        var clock = Stopwatch.StartNew();
        for (int i = 0; i < Rounds; i++)
        {
            CardSimulationManager.Simulate(hand[i % hand.Count], isFilterSpecialWhenSimulator: true);
        }

        return (clock.Elapsed.TotalMicroseconds / Rounds, (GC.GetAllocatedBytesForCurrentThread() - allocated) / Rounds);
    }

    private static HeroData Prepare()
    {
        EngineConsole.Current.OutputEnabled = false;
        Logger.LogLevel = LogLevel.Error;
        return SampleBattle.FillTables();
    }
}
