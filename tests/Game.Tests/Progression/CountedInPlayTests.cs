/*
 * These tests play the game without a screen and check that what happens in a run reaches the
 * books, the achievements and the daily tasks. Some let a computer player finish whole runs;
 * others set up a floor, a chest or a fight by hand and take only the steps that matter. RunGame
 * holds the run and drives its headless part, while the results are read from the account and
 * achievement managers. BeatLastFloor and LeaveChest prepare the situations that several tests
 * share.
 */
namespace Dusmere.Game.Tests.Progression;

using System;
using System.IO;
using System.Linq;
using Dusmere.Data;
using Dusmere.Game.Tests.Run;
using Dusmere.ProtoConfig;
using Dusmere.QellData;
using Dusmere.Simulator;
using Xunit;

public sealed class CountedInPlayTests
{
    [Fact]
    public void A_run_without_a_screen_fills_the_books_and_counts_for_achievements_and_tasks()
    {
        using var game = new RunGame(player: new SensibleRunPlayer(seed: 1));
        var account = AccountDataManager.Instance;
        RunRoads.Begin(Job_Type.Warrior, difficulty: 0);
        // Taken after the run has begun, so that cards unlocked by the start itself do not pass
        // for cards found while playing.
        int firstCards = account.GetUnLockCardNum();
        Assert.Contains(RunGame.Run.Job.startRune[0], account.unlockRuneDictionary.Keys);
        game.Headless.Play();

        var entries = AchievementManager.Instance.AchieveItemSort();
        ArchieveType[] counted =
        [
            ArchieveType.shieldTotal, ArchieveType.Damaged, ArchieveType.KillMonster,
            ArchieveType.addCardTotal, ArchieveType.CardBook, ArchieveType.MonsterBook,
        ];
        // Several entries can share a type; one of them with a value above zero is enough for each
        // kind.
        Assert.All(counted, kind => Assert.Contains(entries, entry => entry.type == (int)kind && entry.value > 0));
        Assert.True(account.GetUnLockCardNum() > firstCards);
        // Tasks 2 and 3 are checked only if the day offers them; if neither is among the day's
        // tasks, this passes without checking anything.
        Assert.All(
            account.AccountData.DailyTaskData.Where(static task => task.TaskId is 2 or 3),
            static task => Assert.True(task.Progress > 0));
    }

    private const int PayThemOff = 10033;

    /// <summary>
    /// Each row gives the deed, the achievement type it must move and the greatest value expected
    /// among that type's entries afterwards.
    /// </summary>
    public static TheoryData<string, ArchieveType, int> Deeds => new()
    {
        { "a hidden monster beaten", ArchieveType.KillMonster, 1 },
        { "a mimic beaten", ArchieveType.KillMonster, 1 },
        { "gold paid with a card", ArchieveType.goldCostTotal, 8 },
        { "a bath", ArchieveType.healTotal, 9 },
        { "a medicine", ArchieveType.healTotal, 9 },
    };

    [Theory]
    [MemberData(nameof(Deeds))]
    public void A_deed_counts_wherever_it_is_done(string deed, ArchieveType type, int counted)
    {
        using var game = RunGame.OnMap();
        (RunGame.Hero.hp, RunGame.Hero.coin) = (20, 30);
        // The hero has 20 life and 30 coins here, which leaves him wounded for the two healing
        // deeds and able to pay the 8 gold.
        switch (deed)
        {
            case "a hidden monster beaten":
                Beat(SpecialMonsterManager.Instance.GetAInvisibleMonster());
                break;
            case "a mimic beaten":
                Beat(SpecialMonsterManager.Instance.GetAChestMonster());
                break;
            case "gold paid with a card":
                RunGame.Hero.cards.Clear();
                // Ten copies make up the whole deck, so the first playable card is certainly this
                // one.
                RunGame.Hero.cards.AddRange(Enumerable.Repeat(PayThemOff, 10));
                Meet(RunGame.Run.Floor.monsters[0]);
                game.Headless.Battle!.Play(game.Headless.Battle.GetPlayableCards()[0]);
                break;
            case "a bath":
                BuildExtern.RecoverHealthInPool(RunGame.Run.CurrentMap!.bossGrid!, 9, 0);
                break;
            case "a medicine":
                DropStaffExtern.Apply(StaffType.hp, 9, null);
                break;
        }

        var entries = AchievementManager.Instance.AchieveItemSort().Where(entry => entry.type == (int)type);
        // Rows of one type can count differently, so the highest value stands for the deed.
        Assert.Equal(counted, entries.Max(static entry => entry.value));

        void Beat(int monster)
        {
            Meet(monster);
            game.EndFight(isWon: true);
        }

        // Fight only asks for the battle; the step after it lets the run enter it, and
        // Headless.Battle is read only then.
        void Meet(int monster)
        {
            MapFights.Fight(monster, null);
            game.Headless.Step();
        }
    }

    [Fact]
    public void Every_hero_earns_the_achievement_of_every_difficulty_and_of_the_last_page()
    {
        using var game = new RunGame();
        // Each offered hero wins at difficulties 0 to 3, and Play carries each run to its end
        // before the next begins.
        foreach (var hero in OfferedJobs.All)
        {
            for (int difficulty = 0; difficulty < 4; difficulty++)
            {
                BeatLastFloor(game, hero.Job, difficulty, keyCards: 0);
                game.Headless.Play();
            }
        }

        // With three key cards the run goes on after the boss, so a second last floor and a second
        // boss follow before it is played out.
        BeatLastFloor(game, Job_Type.Warrior, difficulty: 3, keyCards: 3);
        game.AnswerAll();
        game.GoToLastFloor();
        game.BeatBoss();
        game.Headless.Play();

        ArchieveType[] earned =
            [ArchieveType.JobPassDiff, ArchieveType.WinGame, ArchieveType.JobPassBrokenState, ArchieveType.NoDiscardPassLayer];
        // Selecting the ids of what is still incomplete makes a failure name the missing
        // achievements.
        Assert.Empty(AchievementManager.Instance.AchieveItemSort()
            .Where(entry => earned.Contains((ArchieveType)entry.type) && !AchiveExtern.IsComplete(entry))
            .Select(static entry => entry.id));
    }

    [Theory]
    [InlineData("task_sweet", 0)]
    [InlineData("task_quiet", 1)]
    public void The_task_of_a_told_tale_waits_until_its_ending_is_confirmed(string name, int difficulty)
    {
        using var game = new RunGame();
        AccountDataManager.Instance.ReFreshDayFirstReward();
        var task = AccountDataManager.Instance.AccountData.DailyTaskData[0];
        // The day's first task is turned into the one under test, since the refresh need not have
        // chosen it.
        task.TaskId = ConfigureManager.Instance.GetAllDailyTask().Values.First(row => row.name == name).ID;

        BeatLastFloor(game, Job_Type.Warrior, difficulty, keyCards: 0);
        // Answering stops at the prompt that reports the cleared chapter. The boss is beaten by
        // then, but the task may count only after that prompt has been answered too.
        game.AnswerUntil<ChapterClearPrompt>();
        Assert.Equal(0, task.HasComplete);

        game.AnswerAll();
        Assert.Equal(1, task.HasComplete);
    }

    [Theory]
    [InlineData("", true)]
    [InlineData("award_gold", false)]
    [InlineData("award_heal", true)]
    [InlineData("award_heal", false, 1)]
    public void The_chests_that_count_are_those_of_the_floor_that_is_left(string left, bool isDone, int lostInLastFight = 0)
    {
        using var game = RunGame.OnMap();
        // No chest or a healing chest at full life leaves the achievement within reach; a gold
        // chest, or a healing chest while one life is missing, spoils it.
        LeaveChest(left);
        game.Fight(isWon: true);
        game.AnswerAll();
        // Life is set after the fight and just before the floor is left, because the state at
        // leaving decides whether the hero could have used the chest.
        RunGame.Hero.hp = RunGame.Hero.maxhp - lostInLastFight;

        DungeonExtern.NextLevel(RunGame.Run.Floor);
        game.Headless.Step();

        Assert.Equal(isDone, AchievementManager.Instance.GetComplete().Exists(static entry => entry.id == 2001));
    }

    [Theory]
    [InlineData(0, true)]
    [InlineData(1, false)]
    public void A_chest_that_refused_the_hero_before_the_last_boss_does_not_count_against_him(int lostLife, bool isDone)
    {
        using var game = RunGame.OnMap();
        game.GoToLastFloor();
        LeaveChest("award_heal");
        // The life the hero has before the fight decides here: at full life the healing chest was
        // of no use to him, with one life missing it was.
        RunGame.Hero.hp = RunGame.Hero.maxhp - lostLife;

        MapFights.Fight(RunGame.Run.Floor.boss, null);
        game.Headless.Step();
        // Life drops to 1 during the fight. If the chest were judged by the life after the boss,
        // the case with no life lost would fail.
        game.Headless.Battle!.Center.BattleDataPlayer.heroData.hp = 1;
        game.EndFight(isWon: true);

        Assert.Equal(isDone, AchievementManager.Instance.GetComplete().Exists(static entry => entry.id == 2003));
    }

    [Fact]
    public void Who_forgets_and_upgrades_nothing_can_still_tell_a_tale_and_find_its_last_page()
    {
        int[] wanted = [1101, 1301, 2951];
        using var game = new RunGame();
        var job = AccountDataManager.Instance.GetJob(Job_Type.Warrior)!;
        // All talents and a passed difficulty 0 give the careful player a hero who is no longer a
        // beginner.
        JobDataExtern.UnLockAllTalent(job);
        job.PassDiffuculty.Add(0);
        // The run that came with the game is closed before the loop opens runs of its own.
        game.Headless.Dispose();
        bool IsOpen(int id) => !AchievementManager.Instance.GetComplete().Exists(entry => entry.id == id);
        // Up to 30 seeds are tried, and the loop ends as soon as all three achievements are
        // complete. They may be earned in different runs, because the account is kept between
        // them.
        for (int seed = 1; seed <= 30 && wanted.Any(IsOpen); seed++)
        {
            using var run = new HeadlessRun(new Ascetic(seed));
            RunRoads.Begin(Job_Type.Warrior, difficulty: 0);
            run.Play();
        }

        Assert.DoesNotContain(wanted, IsOpen);
        Assert.All([BookType.DeckBook, BookType.RuneBook, BookType.EquipBook, BookType.MonsterBook], static book =>
            Assert.Contains(BookTab.AllOf(book), static tab => tab.Unlocked > 0));
    }

    /// <summary>The whole life takes a few minutes: <c>CAREER_RUNS=240</c>.</summary>
    [Fact]
    public void One_accounts_life_pays_nearly_every_task_and_completes_all_that_takes_no_vow()
    {
        // Any number in the variable counts as a whole life, even a small one. Without it only two
        // runs are played, and the strict checks below are left out.
        bool isWhole = int.TryParse(Environment.GetEnvironmentVariable("CAREER_RUNS"), out int runs);
        var career = new Career(new Options { Count = isWhole ? runs : 2 }, TextWriter.Null);
        career.Play();

        Assert.DoesNotContain("ach_kill_10", career.OpenAchievements);
        Assert.Contains("task_damage", career.PaidTasks);
        if (isWhole)
        {
            // The three named achievements are vows and may stay open; any other open one fails
            // the test.
            Assert.Empty(career.OpenAchievements.Except(["ach_no_forget", "ach_no_upgrade", "ach_thin_deck"]));
            Assert.InRange(career.PaidTasks.Count, 10, 12);
        }
    }

    /// <summary>Of the floor's chests one stays, with this in it; or none.</summary>
    private static void LeaveChest(string award)
    {
        // Every chest becomes ground first. If a drop staff row has the given name, the first of
        // these cells becomes a chest again with fresh contents, so the floor must have had at
        // least one chest.
        var chests = RunGame.Run.CurrentMap.GetAll(GridType.Chest);
        chests.ForEach(static chest => chest.gridType = GridType.Ground);
        if (ConfigureManager.Instance.dropStaffConfig.Values.FirstOrDefault(row => row.name == award) is { } row)
        {
            var content = new GridData.ChestContent { type = (int)ChestContentType.DropStaff, id = row.ID };
            (chests[0].gridType, chests[0].chest) = (GridType.Chest, new() { contents = { content } });
        }
    }

    /// <summary>
    /// Key cards are added only after the last floor is reached, directly before the boss. Zero
    /// adds none and gives the plain ending.
    /// </summary>
    private static void BeatLastFloor(RunGame game, Job_Type hero, int difficulty, int keyCards)
    {
        RunRoads.Begin(hero, difficulty);
        game.GoToLastFloor();
        RunGame.Hero.cards.AddRange(Enumerable.Repeat(RunGame.Hero.keyCardId, keyCards));
        game.BeatBoss();
    }

    /// <summary>Plays sensibly, but walks away from whatever would take a card from him or change one.</summary>
    private sealed class Ascetic(int seed) : SensibleRunPlayer(seed), IRunPlayer
    {
        Answer IRunPlayer.Choose(Prompt prompt)
        {
            // At these three prompts a Skip or Leave answer is taken if there is one. All other
            // prompts, and these when they offer no way out, are left to the sensible player.
            var waysOut = prompt is DeckPickPrompt or CardRemovalPrompt or MonasteryPrompt
                ? prompt.Answers.Where(static answer => answer.Verb is nameof(DeckPickPrompt.Skip) or nameof(HousePrompt.Leave))
                : [];
            return waysOut.Any() ? waysOut.First() : Choose(prompt);
        }
    }
}
