/*
 * These tests check how achievement rows turn raised game events into progress, success or
 * failure, and how the results are repaired, paid and stored. A test puts rows into the tables of
 * an AccountGame, starts the game, usually calls Init on the manager, then raises events. The
 * manager keeps its entries in three lists (open, complete and failed), and State reads the
 * outcome from them as text such as "open 9". Rows are put in before Start, and tests with several
 * runs point PlayerData at the job whose run is meant.
 */
namespace Dusmere.Game.Tests;

using System;
using System.Linq;
using Dusmere.Engine;
using Dusmere.ProtoConfig;
using Dusmere.QellData;
using Xunit;

public sealed class AchievementTests
{
    private static AchievementManager Achievements => AchievementManager.Instance;

    // Threshold, predicate, contrast and target of the row; the amounts; then what has become of it.
    [Theory]
    [InlineData(2, 0, 0, 10, "4,5", "open 9")]
    [InlineData(2, 0, 0, 10, "4,6", "complete 10")]
    [InlineData(2, 1, 0, 30, "31", "failed 31")]
    [InlineData(2, 1, 0, 30, "30", "complete 30")]
    [InlineData(1, 1, 0, 50, "49", "failed 49")]
    [InlineData(1, 0, 0, 50, "60", "complete 60")]
    [InlineData(1, 0, 1, 5, "5", "open 5")]
    [InlineData(1, 0, 1, 5, "4", "complete 4")]
    [InlineData(1, 1, 2, 5, "6", "failed 6")]
    [InlineData(0, 0, 0, 0, "6", "open 0")]
    public void Four_columns_decide_what_an_amount_means(
        int threshold, int predicate, int contrast, int value, string amounts, string expected)
    {
        // The cases show what the columns do together. With threshold 2 amounts add up, so 4 and 5
        // leave "open 9" against a target of 10, while 4 and 6 complete it. With predicate 1 an
        // amount that misses the condition fails the row instead of leaving it open. Contrast 1
        // asks for less than the target, so 5 against 5 stays open and 4 completes. Threshold 0
        // lets the amount pass without counting.
        using var game = new AccountGame();
        Put(ArchieveType.Damaged, 1, row =>
            (row.threshold, row.predicate, row.contrast, row.value) = (threshold, predicate, contrast, value));
        game.Start();
        Achievements.Init();

        // Each amount is an event of its own, because adding up over several events is part of
        // what is tested.
        foreach (int amount in amounts.ToIntList(','))
        {
            DataChangeBroadcast.Instance.RaiseEvent(DataChangeType.Herodamaged, amount);
        }

        Assert.Equal(expected, State(1));
    }

    [Fact]
    public void A_vow_is_broken_in_its_own_run_only_and_for_all_of_it()
    {
        // Row 1 completes on passing layer 3 without a discarded card; row 2 counts discards up to
        // 5 and is cleared by a new round.
        using var game = new AccountGame();
        Put(ArchieveType.NoDiscardPassLayer, 1, row => (row.threshold, row.condition) = (1, 3));
        Put(ArchieveType.DiscardCard, 2, row => (row.threshold, row.value, row.clear) = (2, 5, 1));
        game.Start();
        Achievements.Init();

        JobData breaker = new() { _hero = new HeroData() }, keeper = new() { _hero = new HeroData() };
        // The breaker discards one card and then passes the right layer: the vow stays open
        // instead of completing, and the discard is counted once in row 2.
        PlayerData.Instance.PointAt(breaker);
        Raise(DataChangeType.DeleteCard);
        Raise(DataChangeType.PassLayer, 3);
        Assert.Equal(("open 0", "open 1"), (State(1), State(2)));

        PlayerData.Instance.PointAt(keeper);
        Raise(DataChangeType.NewRound);
        // The keeper's new round has reset row 2 to 0 but must not pardon the breaker, whose
        // second passing of layer 3 still earns nothing. The keeper then passes layer 2, which is
        // not the layer that row 1 names.
        PlayerData.Instance.PointAt(breaker);
        Raise(DataChangeType.PassLayer, 3);
        PlayerData.Instance.PointAt(keeper);
        Raise(DataChangeType.PassLayer, 2);
        Assert.Equal(("open 0", "open 0"), (State(1), State(2)));

        // The keeper has done all that the row asks, yet in flip mode this does not count; the
        // same event completes the row once normal mode is back.
        DataCenter.Instance.ChangeGameMode(GameMode.FlipMode);
        Raise(DataChangeType.PassLayer, 3);
        Assert.Equal("open 0", State(1));

        DataCenter.Instance.ChangeGameMode(GameMode.NormalMode);
        Raise(DataChangeType.PassLayer, 3);
        Assert.Equal("complete 0", State(1));
    }

    /// <summary>A fight that is fled from or put aside has no end that anybody would hear of.</summary>
    [Fact]
    public void What_counts_within_one_fight_begins_anew_with_the_next()
    {
        // Entering a battle has to drop the 30 counted before it. If it were kept, 30 and 15 would
        // make 45, and the target of 40 would be reached.
        using var game = new AccountGame();
        Put(ArchieveType.Damaged, 1, row => (row.threshold, row.value, row.clear) = (2, 40, 2));
        game.Start();
        Achievements.Init();

        Raise(DataChangeType.Herodamaged, 30);
        Raise(DataChangeType.OnEnterBattle);
        Raise(DataChangeType.Herodamaged, 15);

        Assert.Equal("open 15", State(1));
    }

    [Theory]
    [InlineData(GridType.Chest, "failed 0")]
    [InlineData(GridType.Ground, "complete 0")]
    public void A_chest_left_behind_fails_its_floor_only(GridType cell, string expected)
    {
        // Both cases carry the same filled chest and differ only in the cell's grid type, so chest
        // data on a ground cell must not count as a chest left behind. Row 2 asks for layer 3 and
        // stays open when layer 2 is passed.
        using var game = new AccountGame();
        Put(ArchieveType.ClearChestPassLayer, 1, row => row.condition = 2);
        Put(ArchieveType.ClearChestPassLayer, 2, row => row.condition = 3);
        game.Start();
        Achievements.Init();
        var chest = new GridData.Chest { contents = { new GridData.ChestContent { type = (int)ChestContentType.Card, id = 101 } } };
        var map = new Mapdata { level = 1, allGrids = { new row { datas = { new GridData { gridType = cell, chest = chest } } } } };
        var chapter = new Chapter { id = 1, level = 1, mapData = map, dungeons = { new Dungeon() } };
        PlayerData.Instance.PointAt(new JobData { _currentChapter = 1, _chapters = { chapter } });

        Raise(DataChangeType.PassLayer, 2);

        Assert.Equal((expected, "open 0"), (State(1), State(2)));
    }

    [Fact]
    public void A_cleared_difficulty_counts_for_its_job_and_level_only()
    {
        // Row 1 matches the job and difficulty 2, row 2 the same job with difficulty 1, row 3
        // another job. The event is raised twice, and the expected list with a single 1 also shows
        // that no second entry appears.
        using var game = new AccountGame();
        Put(ArchieveType.JobPassDiff, 1, row => (row.condition, row.value) = (1, 2));
        Put(ArchieveType.JobPassDiff, 2, row => (row.condition, row.value) = (1, 1));
        Put(ArchieveType.JobPassDiff, 3, row => (row.condition, row.value) = (5, 2));
        game.Start();
        Achievements.Init();
        PlayerData.Instance.SetNormalData();

        EventCenter.instance.Raise(new CompleteDifficulty(2));
        EventCenter.instance.Raise(new CompleteDifficulty(2));

        Assert.Equal([1], Achievements.GetComplete().Select(entry => entry.id));
    }

    [Fact]
    public void The_repair_keeps_one_entry_for_each_row_and_the_claimed_one_first()
    {
        using var game = new AccountGame();
        // This message belongs to the last step, where CheckRepeat meets a table without rows.
        game.Expect("achieve is empty");
        Put(ArchieveType.Damaged, 1);
        Put(ArchieveType.Damaged, 2);
        Put(ArchieveType.Damaged, 3);
        game.Start();
        var lists = Achievements.achiveList!;
        // Id 1 stands in two lists and twice among the complete, once claimed; id 2 is both
        // complete and failed; 77 and 78 have no row. Complete wins over open and failed, the
        // claimed entry wins over the unclaimed one, and ids without a row are dropped. Entry 3
        // has no rival and keeps its value 4.
        lists.archiveHand.AddRange([Entry(1), Entry(3, value: 4), Entry(77)]);
        lists.completeArchivelist.AddRange([Entry(1), Entry(2), Entry(1, claimed: 1), Entry(78)]);
        lists.FailArchivelist.Add(Entry(2));

        Achievements.CheckRepeat();

        Assert.Equal([(1, 1), (2, 0)], lists.completeArchivelist.Select(entry => (entry.id, entry.isGetStarDust)));
        Assert.Equal([(3, 4)], lists.archiveHand.Select(entry => (entry.id, entry.value)));
        Assert.Empty(lists.FailArchivelist);

        // With no rows at all, every entry would look like one without a row. The repair must then
        // leave the lists alone, or a table that is empty would wipe out the player's progress.
        AccountGame.Tables.achieveConfig.Clear();
        Achievements.CheckRepeat();
        Assert.Equal(2, lists.completeArchivelist.Count);
    }

    [Fact]
    public void An_award_is_paid_once()
    {
        using var game = new AccountGame();
        Put(ArchieveType.Damaged, 1, row => (row.starCoin, row.darkMeteor) = (5, 1));
        game.Start();
        Achievements.Init();
        // The entry is fetched while it is still open, then handed in twice after completion. A
        // second payment would show as 10 and 2 instead of 5 and 1.
        var entry = Achievements.GetUnComplete()[0];
        Achievements.CompleteArchive(1);

        Achievements.GetAward(entry);
        Achievements.GetAward(entry);

        Assert.Equal((5, 1), (AccountGame.Account.AccountData.CommonMeteor, AccountGame.Account.AccountData.DarkMeteor));
    }

    // A player who closes the game on the map has no open task of the day, and no achievement that just got complete.
    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void What_a_fight_has_counted_is_stored_once_at_the_end_of_the_frame_or_of_the_game(bool isFrameEnded)
    {
        // The store is created outside the game so that it outlives it, and the end of the test
        // reads what was really written.
        var store = new MemoryPreferenceStore();
        using (var game = new AccountGame(store))
        {
            Put(ArchieveType.Damaged, 1, row => (row.threshold, row.value) = (2, 1000));
            AccountGame.Tables._allDailyTasks[1] = new DailyTask { ID = 1, taskType = (int)TaskType.TotalCauseDamage, taskValue = 1000 };
            game.Start();
            Achievements.Init();
            DailyTaskManager.Instance.Init();
            DailyTaskManager.Instance.RefreshDailyTask();
            // Lines logged during the setup are dropped, so that only saves caused by the blows
            // are counted below.
            game.Lines.Clear();

            // Twenty blows bring 20 × 2 = 40 for the achievement and 20 × 3 = 60 for the task.
            // Both stay far below 1000, so no completion can trigger a save of its own.
            for (int blow = 0; blow < 20; blow++)
            {
                Raise(DataChangeType.Herodamaged, 2);
                Raise(DataChangeType.OnDailyTaskCauseDamage, 3);
            }

            Assert.DoesNotContain(game.Lines, IsSave);
            if (isFrameEnded)
            {
                // The first frame writes and the second finds nothing new, hence exactly one save
                // line after two frames.
                GameLoop.Current.Frame(0.1);
                GameLoop.Current.Frame(0.1);
                Assert.Single(game.Lines, IsSave);
                // Without a store, the end of the game cannot write the values any more, so what
                // is read below must come from the frame. In the other case no frame runs, and
                // only the end of the game can have stored them.
                game.Context.Set<IPreferenceStore>(null);
            }
        }

        var account = DataCenter.Deserize<AccountData>(store.GetString(PrefKeyCenter.KeyAccount));
        Assert.Equal((40, 60), (account._achive!.archiveHand[0].value, account.DailyTaskData[0].Progress));

        // A save is recognised by the account's key in a logged line.
        static bool IsSave(string line) => line.Contains(PrefKeyCenter.KeyAccount, StringComparison.Ordinal);
    }

    private static void Raise(DataChangeType type, params object[] arguments) => DataChangeBroadcast.Instance.RaiseEvent(type, arguments);

    private static AchiveData Entry(int id, int value = 0, int claimed = 0) =>
        new() { id = id, type = (int)ArchieveType.Damaged, value = value, isGetStarDust = claimed };

    /// <summary>
    /// Puts a row into the table of its type, creating that table at first use. A second row with
    /// the same type and id replaces the first.
    /// </summary>
    private static void Put(ArchieveType type, int id, Action<Achievement>? set = null)
    {
        var row = new Achievement { type = (int)type, ID = id };
        set?.Invoke(row);
        AccountGame.Tables.achieveConfig.TryAdd((int)type, []);
        AccountGame.Tables.achieveConfig[(int)type][id] = row;
    }

    /// <summary>
    /// Tells in which list the id stands, and with what value. Single throws when the id is in no
    /// list or in more than one, so each call also checks that an entry has exactly one place.
    /// </summary>
    private static string State(int id)
    {
        var lists = Achievements.achiveList!;
        (string Name, AchiveData? Entry)[] places =
        [
            ("open", lists.archiveHand.Find(entry => entry.id == id)),
            ("complete", lists.completeArchivelist.Find(entry => entry.id == id)),
            ("failed", lists.FailArchivelist.Find(entry => entry.id == id)),
        ];
        var (name, found) = places.Single(place => place.Entry is not null);
        return $"{name} {found!.value}";
    }
}
