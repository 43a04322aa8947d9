namespace Dusmere.Game.Tests.Run;

using System;
using System.Collections.Concurrent;
using System.Collections.Generic;
using System.Linq;
using Dusmere.Data;
using Dusmere.ProtoConfig;
using Dusmere.QellData;
using Xunit;
using static RunGame;

/// <summary>Hands something out in a small run, and tells everything that this has changed.</summary>
/// <remarks>
/// <see cref="RunFacts"/> are told as changes, "coin+10", each after the part of the run in which it happens. The tables are those
/// of <see cref="PlainTables"/>. Every run is played with some seeds, and only what they agree on is told: "cards+1" is a card that
/// chance has chosen.
/// </remarks>
internal static class RunScene
{
    private static readonly int[] Seeds = [1, 2, 3];

    // Most rows are compared with the same run, in which nothing was handed out.
    private static readonly ConcurrentDictionary<(int, Job_Type, bool), List<(string Stage, RecordFacts Facts)>> Plain = [];

    /// <summary>A small reward, written as a kind and an amount: "gold;7".</summary>
    public static string ChangesOfAward(string award) => ChangesOfGift(static _ => { }, done =>
    {
        string[] parts = award.Split(';');
        new DropStaff { type = (int)Enum.Parse<StaffType>(parts[0]), num = parts[1].ToInt() }.Apply(done);
    });

    public static string ChangesOfStartGift(string effect) => ChangesOfGift(
        tables => tables._allInitialRewards[PlainTables.Written] = new InitialReward { ID = PlainTables.Written, effect = effect },
        static done => InitialRewardManager.Instance.TriggerEffect(PlainTables.Written, done));

    /// <summary>Beside the rune itself.</summary>
    public static string ChangesOfRune(string effect) => ChangesOfGift(
        tables => tables.runeConfig[PlainTables.Written] = new Rune { ID = PlainTables.Written, effect = effect },
        static done => JobDataRune.EnSock(Run.Job, PlainTables.Written, needPop: false, done),
        wornRune: PlainTables.Written);

    /// <summary>
    /// What talents change from the start of a run to its second floor. The script lists their effects with blanks between; what
    /// stands before a "&gt;" is there in any case, and "@Necromancer" sends him out.
    /// </summary>
    public static string ChangesOfTalents(string script) => Changes(script, isLastPage: false, static (tables, effects) =>
        tables._allTalentConfig[PlainTables.Written] = new TalentConfig { ID = PlainTables.Written, effect = string.Join('|', effects) });

    /// <summary>The same for a difficulty, whose row is written as effects and columns: "BirthLife;0.5 shopMeteorNum=1;2;3".</summary>
    /// <param name="script">What is written.</param>
    /// <param name="isLastPage">Tells how the tale ends, over its last page, in place of how it begins.</param>
    public static string ChangesOfDifficulty(string script, bool isLastPage = false) => Changes(script, isLastPage, WriteDifficulty);

    /// <summary>Where a row of <c>DropStaff</c> with these columns is offered. By itself it is everywhere, and for everybody.</summary>
    public static string PlacesOfAward(string columns)
    {
        using var game = OnMap(change: static _ => { });
        var row = new DropStaff { ID = 1, type = (int)StaffType.exp, dropWhere = (int)StaffPool.LevelUp, weight = 30 };
        (row.@class, row.floor, row.heroLevel) = ("1|3", "-1", "-1");
        PlainTables.WriteColumns(row, columns.Split(' '));
        Tables.dropStaffConfig.Clear();
        Tables.dropStaffConfig.Add(row.ID, row);
        var places = (
            from pool in Enum.GetValues<StaffPool>()
            from floor in (int[])[1, 2, 3]
            from level in (int[])[2, 4, 5, 8]
            where IsOffered(pool, floor, level)
            select (pool, floor, level)).ToList();
        return places.Count == 0
            ? "nowhere"
            : $"{List(places.Select(static place => place.pool))}, floors {List(places.Select(static place => place.floor))}, "
                + $"levels {List(places.Select(static place => place.level))}";

        static bool IsOffered(StaffPool pool, int floor, int level)
        {
            Run.Floor.level = floor;
            return Run.GetDropAwardResult(1, level, (int)pool).Count > 0;
        }

        static string List<T>(IEnumerable<T> places) => string.Join(' ', places.Distinct());
    }

    private static void WriteDifficulty(ConfigureManager tables, string[] entries)
    {
        var row = tables._allDifficulties[PlainTables.Difficulty];
        row.effect = string.Join('|', [PlainTables.Rules, .. entries.Where(static entry => !entry.Contains('='))]);
        PlainTables.WriteColumns(row, entries.Where(static entry => entry.Contains('=')));
    }

    // The warrior stands on his first floor, with 50 of 80 life, 20 gold and four cards 101.
    private static string ChangesOfGift(Action<ConfigureManager> write, Action<Action> give, int wornRune = 0) => Common(seed =>
    {
        using var game = Open(seed, write);
        RunRoads.Begin(Job_Type.Warrior, PlainTables.Difficulty);
        game.Headless.Step();
        game.AnswerAll();
        Hero.cards.Clear();
        Hero.cards.Add(101, 4);
        (Hero.hp, Hero.coin) = (50, 20);
        Hero.EquipRunes.AddRange(wornRune == 0 ? [] : [wornRune]);
        var before = RunFacts.Read(game);
        Hero.EquipRunes.Clear();
        int ends = 0;
        give(() => ends++);
        Assert.Equal(game.Top is null ? 1 : 0, ends);
        var changes = RunFacts.Answer(game).Plus(RunFacts.Read(game)).Minus(before);
        Assert.Equal(1, ends);
        MapFights.Fight(PlainTables.Monster, null);
        game.Headless.Step();
        return [("", changes), ("fight", RunFacts.ReadFight(game))];
    });

    private static string Changes(string script, bool isLastPage, Action<ConfigureManager, string[]> write)
    {
        string[] parts = script.Split('@');
        var job = parts.Length > 1 ? Enum.Parse<Job_Type>(parts[1]) : Job_Type.Warrior;
        string[] steps = parts[0].Split(' ');
        string[] common = [.. steps.Take(Array.IndexOf(steps, ">"))];
        string[] all = [.. steps.Where(static step => step != ">")];
        return Common(seed =>
        {
            var without = common.Length > 0 ? Play(seed, common) : Plain.GetOrAdd((seed, job, isLastPage), _ => Play(seed, common));
            return [.. without.Zip(Play(seed, all), static (without, with) => (with.Stage, with.Facts.Minus(without.Facts)))];
        });

        List<(string Stage, RecordFacts Facts)> Play(int seed, string[] entries)
        {
            using var game = Open(seed, tables => write(tables, entries));
            var record = AccountDataManager.Instance.GetJob(job)!;
            record.PassDiffuculty.Add(PlainTables.Difficulty);
            if (Tables._allTalentConfig.ContainsKey(PlainTables.Written))
            {
                TalentManager.Instance.TriggerEffect(PlainTables.Written, record, null);
            }

            RunRoads.Begin(job, PlainTables.Difficulty);
            var start = RunFacts.Answer(game).Plus(RunFacts.Read(game));
            return [("start", start), .. isLastPage ? PlayLastPage(game, seed) : PlayTwoFloors(game, seed)];
        }
    }

    private static List<(string, RecordFacts)> PlayTwoFloors(RunGame game, int seed)
    {
        var fight = new RecordFacts();
        var won = Stage(game, () =>
        {
            MapFights.Fight(PlainTables.Monster, Run.CurrentMap.GetAll(GridType.Enemy)[0]);
            game.Headless.Step();
            fight = RunFacts.ReadFight(game);
            Seed(seed);
            game.EndFight(isWon: true);
        });
        return
        [
            ("fight", fight),
            ("won", won),
            ("levels", Stage(game, static () => Run.AddExp(Run.GetExpForLevels(2), isCheckLvlUp: true, null))),
            ("floor", Stage(game, static () => DungeonExtern.NextLevel(Run.Floor))),
        ];
    }

    // With three key cards the last boss opens one more page.
    private static List<(string, RecordFacts)> PlayLastPage(RunGame game, int seed)
    {
        game.GoToLastFloor();
        Hero.cards.Add(Hero.keyCardId, 3);
        Seed(seed);
        var boss = Stage(game, game.BeatBoss);
        game.GoToLastFloor();
        var end = Stage(game, () =>
        {
            game.BeatBoss();
            game.AnswerUntil<ChapterClearPrompt>();
        });
        return [("boss", boss), ("end", end)];
    }

    private static RecordFacts Stage(RunGame game, Action act)
    {
        (Hero.hp, Hero.maxhp, Hero.exp, Hero.coin) = (20, 100, 0, 100);
        var before = RunFacts.Read(game);
        act();
        return RunFacts.Answer(game).Plus(RunFacts.Read(game)).Minus(before);
    }

    private static void Seed(int seed)
    {
        GlobalRandom.Current.Seed(seed);
        RandManager.Instance.Seed = seed;
    }

    private static RunGame Open(int seed, Action<ConfigureManager> write) => new(seed, change: tables =>
    {
        PlainTables.Write(tables);
        write(tables);
    });

    private static string Common(Func<int, List<(string Stage, RecordFacts Facts)>> play) => string.Join(" | ", Seeds.Select(play)
        .Aggregate(static (common, next) => [.. common.Zip(next, static (one, other) => (one.Stage, one.Facts.And(other.Facts)))])
        .Select(static stage => (stage.Stage, Text: stage.Facts.ToString()))
        .Where(static stage => stage.Text.Length > 0)
        .Select(static stage => stage.Stage.Length == 0 ? stage.Text : $"{stage.Stage}: {stage.Text}"));
}
