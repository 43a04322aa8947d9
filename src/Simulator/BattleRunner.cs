namespace Dusmere.Simulator;

using System;
using System.Diagnostics;
using System.Linq;
using System.Threading;
using Dusmere.Engine;
using Dusmere.Game;
using Dusmere.QellData;

/// <summary>Plays battles, each thread in a game of its own. A battle depends on its own seed only.</summary>
internal static class BattleRunner
{
    private const int MaxRounds = 100;
    private const int MaxPlaysInTurn = 50;

    public static Report Run(Options options, int monster)
    {
        int next = -1;
        var parts = new Report[options.Threads];
        var clock = Stopwatch.StartNew();
        var threads = Enumerable.Range(0, options.Threads).Select(i => new Thread(() => parts[i] = Work(options, monster, () => Interlocked.Increment(ref next)))).ToList();
        threads.ForEach(thread => thread.Start());
        threads.ForEach(thread => thread.Join());

        var total = new Report(monster, Name(monster)) { Seconds = clock.Elapsed.TotalSeconds };
        foreach (var part in parts)
        {
            total.Add(part);
        }

        return total;
    }

    private static string Name(int monster)
    {
        using var game = new GameContext();
        using var scope = game.Enter();
        ConfigureManager.ShareTables();
        return ConfigureManager.Instance.GetMonster(monster)?.name ?? "";
    }

    private static Report Work(Options options, int monster, Func<int> takeNumber)
    {
        using var game = new GameContext();
        using var scope = game.Enter();
        var report = new Report(monster, "");
        EngineConsole.Current.OutputEnabled = false;
        EngineConsole.Current.MessageLogged += (text, _, kind) =>
        {
            if (kind is LogKind.Error or LogKind.Exception)
            {
                report.Errors.Add(text);
            }
        };
        Logger.LogLevel = LogLevel.Error;
        ConfigureManager.ShareTables();
        var hero = NewHero.Of(options.Job);
        hero.cards.AddRange([.. options.First, .. options.Added]);
        for (int number = takeNumber(); number < options.Count; number = takeNumber())
        {
            Play(options, monster, hero, options.Seed + number, report);
        }

        return report;
    }

    private static void Play(Options options, int monster, HeroData hero, int seed, Report report)
    {
        RandManager.Instance.replaceSysRandom(new SeededRandom(seed));
        GlobalRandom.Current.Seed(seed);
        PlayerData.Instance.heroData = hero.Clone();
        var player = new AutoPlayer(options, seed);
        report.Battles++;
        try
        {
            using var battle = new HeadlessBattle(new BattleFight(monster));
            battle.Start();
            while (!battle.IsOver && battle.Center.CurrentRoundNum <= MaxRounds)
            {
                for (int i = 0; i < MaxPlaysInTurn && !battle.IsOver && player.Choose(battle) is { } card; i++)
                {
                    battle.Play(card);
                    report.Plays++;
                    report.AddedPlays += options.Added.Contains(card.config.id) ? 1 : 0;
                }

                battle.EndTurn();
            }

            report.Wins += battle.IsWon ? 1 : 0;
            report.Unfinished += battle.IsOver ? 0 : 1;
            report.Rounds += battle.Center.CurrentRoundNum;
            var enemy = battle.Center.BattleDataMonster.heroData;
            report.Damage += enemy.maxhp - enemy.hp;
            report.HpLeft += int.Max(0, battle.Center.BattleDataPlayer.heroData.hp);
        }
        catch (Exception failure)
        {
            report.Errors.Add($"seed {seed}: {failure}");
            GameContext.Current.Set<BattleDataCenter>(null);
        }
    }
}
