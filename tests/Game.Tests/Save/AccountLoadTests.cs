/*
 * Checks what an account and its runs look like after a start, a restart or a return to a
 * checkpoint. Most tests share a MemoryPreferenceStore between games: the first game writes
 * records and is disposed, the stored text may then be harmed, and the next game loads what is
 * there. The results are read from the account singleton, from SaveNotices and from the keys in
 * the store. A test that needs no restart works within a single game.
 */
namespace Dusmere.Game.Tests;

using System;
using System.Linq;
using Dusmere.Engine;
using Dusmere.ProtoConfig;
using Dusmere.QellData;
using Xunit;

public sealed class AccountLoadTests
{
    /// <summary>
    /// Key of the Warrior's stored run. Suffixes to it name the copies set aside and the two
    /// checkpoints.
    /// </summary>
    private const string WarriorKey = "AndroidTest_201912_Hero_Warrior";

    private static AccountDataManager Account => AccountDataManager.Instance;

    [Fact]
    public void A_first_start_makes_an_account_and_a_run_for_every_job()
    {
        using var game = new AccountGame().Start();

        Assert.Equal((50, 2, 1), (Account.AccountData.startDust, Account.AccountData.resurgenceCoin, Account.AccountData.currentJob));
        // The default buildings have three entries, and the last, "7;1", is too short. It must be
        // dropped without costing the two before it.
        Assert.Equal([(0, 1), (1, 0)], Account.AccountData.campsiteBuild.Select(building => (building.buildType, building.buildState)));
        Assert.Equal([1, 3, 5, 6, 9], Account.roles.Keys.Select(job => (int)job));
        Assert.Equal(0, Account.GetJob(Job_Type.Samurai)!.isUnlock);
        // Life, gold and cards come from the job's row: 40, 10 and "1|2|2", where the repeated
        // card has to stay.
        var hero = Account.GetJob(Job_Type.Warrior)!._hero!;
        Assert.Equal((40, 40, 10), (hero.hp, hero.maxhp, hero.coin));
        Assert.Equal([1, 2, 2], hero.cards);
        Assert.Null(Account.ChallengeJob);
        Assert.True(DataCenter.Instance.HasData(PrefKeyCenter.KeyAccount));
    }

    [Theory]
    [InlineData(PrefKeyCenter.KeyAccount, "cut", null)]
    [InlineData(PrefKeyCenter.KeyAccount, "no Base64", null)]
    [InlineData(WarriorKey, "cut", "job1")]
    [InlineData(WarriorKey, "cut before its hero", "job1")]
    [InlineData(WarriorKey, "cut after its hero", "job1")]
    [InlineData(PrefKeyCenter.KeyFlipPre, "cut", "UISaveOfFlip")]
    public void A_damaged_record_is_set_aside_and_nothing_else_is_lost(string damaged, string how, string? subject)
    {
        var store = new MemoryPreferenceStore();
        // The block ends the first game before the store is touched. The values 777 and 5 differ
        // from what a new account starts with, so they show later which records were kept.
        using (new AccountGame(store).Start())
        {
            Account.AccountData.startDust = 777;
            Account.SaveAccountData();
            foreach (var job in Account.roles.Values)
            {
                job.HoldMeteorNum = 5;
                JobDataIO.Save(job, GameMode.NormalMode);
            }

            // Gives the flip slot a job, so that there is a record under KeyFlipPre to harm.
            Account.ChangeFlipModeJob(Job_Type.Paladin);
        }

        // Four kinds of damage: the last 8 characters are lost; the record decodes but has no
        // hero; it has a hero but lacks the rest; or a leading "?" makes the text invalid as
        // Base64. The middle two can be read without an error, so only a check of the content
        // finds them.
        string text = how switch
        {
            "cut" => store.GetString(damaged)[..^8],
            "cut before its hero" => DataCenter.Serialize(new JobData { _score = new ScoreData() }),
            "cut after its hero" => DataCenter.Serialize(new JobData { _hero = new HeroData { job = 1, hp = 9 } }),
            _ => "?" + store.GetString(damaged),
        };
        store.SetString(damaged, text);
        using var game = new AccountGame(store).Start();
        game.Expect("cannot be read and was set aside");

        // The harmed text must be kept unchanged under a key of its own, and the player gets
        // exactly one notice about it.
        Assert.Equal(text, store.GetString(damaged + "_Damaged1"));
        Assert.Equal([subject is null ? SaveNotice.Account : SaveNotice.Record(subject)], SaveNotices.Instance.Take());
        // Only the harmed record falls back: star dust to the initial 50, the Warrior's meteors to
        // 0, or the flip slot to no job. The other records keep 777 and 5.
        Assert.Equal(damaged == PrefKeyCenter.KeyAccount ? 50 : 777, Account.AccountData.startDust);
        Assert.Equal(damaged == WarriorKey ? 0 : 5, Account.GetJob(Job_Type.Warrior)!.HoldMeteorNum);
        Assert.Equal(5, Account.GetJob(Job_Type.Paladin)!.HoldMeteorNum);
        Assert.Equal(damaged != PrefKeyCenter.KeyFlipPre, Account.FlipModeJob is not null);
        Assert.All(Account.roles.Values, job => Assert.True(job._hero!.hp > 0));

        // One more start on the same store has to be quiet. A notice or a second copy would mean
        // that the harmed record had been left in place.
        using var nextStart = new AccountGame(store).Start();
        Assert.Empty(SaveNotices.Instance.Take());
        Assert.False(store.Has(damaged + "_Damaged2"));
    }

    /// <summary>
    /// Each entry changes one thing in a run that is otherwise valid. The run has one floor and a
    /// map one cell wide and two high, so level 2 names no floor and row 2 lies beside the map,
    /// whose rows are 0 and 1.
    /// </summary>
    public static TheoryData<string, Action<JobData>> ImpossibleTales { get; } = new()
    {
        { "sound", static _ => { } },
        { "in no chapter", static run => run._currentChapter = 9 },
        { "on no floor", static run => run._chapters[0].level = 2 },
        { "before a floor without ground", static run => run._chapters[0].dungeons[0].gridWidth = 0 },
        { "on a map with a hole", static run => run._chapters[0].mapData!.allGrids[0].datas.RemoveAt(0) },
        { "beside the map", static run => run._chapters[0].mapData!.playerGridy = 2 },
        { "before a boss whom nobody knows", static run => run._chapters[0].dungeons[0].boss = 9 },
        { "sees nothing", static run => run._hero!.view = 0 },
        { "sees without end", static run => run._hero!.view = 99999 },
    };

    [Theory]
    [MemberData(nameof(ImpossibleTales), DisableDiscoveryEnumeration = true)]
    public void A_tale_that_cannot_be_is_set_aside_and_its_hero_keeps_what_lasts(string how, Action<JobData> harm)
    {
        var store = new MemoryPreferenceStore();
        using (new AccountGame(store).Start())
        {
            var run = Account.GetJob(Job_Type.Warrior)!;
            run.HoldMeteorNum = 5;
            run._hero!.hp = 3;
            run._chapters[0].level = 1;
            // Floor and map must agree in size, one column of two cells, or the "sound" case would
            // be refused as well.
            run._chapters[0].dungeons.Add(new Dungeon { level = 1, gridWidth = 1, gridHeight = 2 });
            var column = new row { datas = { new GridData(), new GridData { y = 1 } } };
            run._chapters[0].mapData = new Mapdata { width = 1, height = 2, allGrids = { column } };
            harm(run);
            JobDataIO.Save(run, GameMode.NormalMode);
        }

        bool isSound = how == "sound";
        // The first start meets the impossible run and reports it; the second must find a repaired
        // one and report nothing.
        for (int start = 0; start < 2; start++)
        {
            using var game = new AccountGame(store).Start();
            game.Expect("cannot be read and was set aside");
            var run = Account.GetJob(Job_Type.Warrior)!;
            // The job's 5 meteors last in every case. Life stays at 3 in the sound run, while a
            // new run begins with the full 40 and without a map.
            Assert.Equal((5, isSound ? 3 : 40), (run.HoldMeteorNum, run._hero!.hp));
            Assert.Equal(isSound, JobDataChapter.GetCurrentChapter(run)!.mapData is not null);
            Assert.Equal(isSound || start > 0 ? [] : [SaveNotice.Tale("job1")], SaveNotices.Instance.Take());
            Assert.Equal(!isSound, store.Has(WarriorKey + "_Damaged1"));
        }
    }

    [Fact]
    public void An_account_whose_last_hero_nobody_knows_goes_on_with_the_first()
    {
        var store = new MemoryPreferenceStore();
        using (new AccountGame(store).Start())
        {
            // No job has the number 77, so the next start has to choose another hero.
            Account.AccountData.currentJob = 77;
            Account.SaveAccountData();
        }

        using var game = new AccountGame(store).Start();
        Assert.Same(Account.GetJob(Job_Type.Warrior), Account.CurrentJob);
    }

    [Fact]
    public void Every_stored_record_is_written_again_as_it_was_read()
    {
        // The highest field that there can be holds 7: a later version has written it, at every depth.
        byte[] later = [0xF8, 0xFF, 0xFF, 0xFF, 0x0F, 0x07];
        var store = new MemoryPreferenceStore();
        using (new AccountGame(store).Start())
        {
            var run = Account.CurrentJob!;
            var cell = new GridData { gridType = (GridType)77, chest = new GridData.Chest { UnknownFields = [.. later] } };
            // The unknown grid type 77 and the negative skin go along with the unknown fields, as
            // values that loading could be tempted to correct.
            run._chapters[0].mapData = new Mapdata { width = 1, height = 1, allGrids = { new row { datas = { cell } } } };
            run.skinId = -1;
            run.UnknownFields = [.. later];
            run._hero!.UnknownFields = [.. later];
            Account.AccountData.UnknownFields = [.. later];
            Account.AccountData.campsiteBuild[0].UnknownFields = [.. later];
            SaveAll();
        }

        // The list is a snapshot. Without ToList the comparison below could see the entries as
        // they are after the second save.
        var stored = store.Entries.ToList();
        using var game = new AccountGame(store).Start();
        // Loads the checkpoint too, so that the second save writes what was read from it.
        Assert.True(Account.BackToBeforeBattle());
        SaveAll();

        // Equal texts show that no record lost or changed anything between reading and writing.
        Assert.Equal(stored, store.Entries);
        Assert.Equal(later, Account.CurrentJob!._hero!.UnknownFields);

        static void SaveAll()
        {
            JobDataIO.Save(Account.CurrentJob, GameMode.NormalMode);
            JobDataIO.SaveBeforeBattle(Account.CurrentJob);
            Account.SaveAccountData();
        }
    }

    [Fact]
    public void Going_back_to_the_floors_start_keeps_the_jobs_progress()
    {
        using var game = new AccountGame().Start();
        var run = Account.GetJob(Job_Type.Warrior)!;
        run._chapters[0].level = 2;
        // The checkpoint holds 40 life and level 2. What is set after it shows which values return
        // and which stay.
        JobDataIO.SaveMapStart(run);
        run._hero!.hp = 1;
        run._chapters[0].level = 3;
        run.HoldMeteorNum = 9;

        Assert.True(Account.BackToMapStart());
        // The job must still be the same object, so references to it stay good. Life and level go
        // back to 40 and 2, while the 9 meteors, won after the checkpoint, remain.
        Assert.Same(run, Account.GetJob(Job_Type.Warrior));
        Assert.Equal((40, 2, 9), (run._hero!.hp, run._chapters[0].level, run.HoldMeteorNum));

        // A second return must give 40 again. If the hero were shared with the checkpoint, the 7
        // would have got into it.
        run._hero.hp = 7;
        Assert.True(Account.BackToMapStart());
        Assert.Equal(40, run._hero.hp);
    }

    /// <summary>
    /// A missing or blank text counts as no checkpoint and gives no notice. "AAAA" is there but
    /// yields no usable run, and with both checkpoints tried that makes 2 notices.
    /// </summary>
    [Theory]
    [InlineData(null, 0)]
    [InlineData(" ", 0)]
    [InlineData("AAAA", 2)]
    public void Without_a_good_checkpoint_the_run_stays_as_it_is(string? text, int notices)
    {
        using var game = new AccountGame().Start();
        game.Expect("cannot be read and was set aside", "There is no checkpoint");
        var run = Account.GetJob(Job_Type.Warrior)!;
        if (text is not null)
        {
            Preferences.Current.SetString(WarriorKey + "mapStart", text);
            Preferences.Current.SetString(WarriorKey + "_BeforeBatlle", text);
        }

        // Each return must refuse without touching the run: same object, same life.
        Assert.False(Account.BackToMapStart());
        Assert.False(Account.BackToBeforeBattle());
        Assert.Same(run, Account.GetJob(Job_Type.Warrior));
        Assert.Equal(40, run._hero!.hp);
        Assert.Equal(Enumerable.Repeat(SaveNotice.Checkpoint, notices), SaveNotices.Instance.Take());
    }

    [Fact]
    public void A_reward_won_in_a_challenge_goes_to_the_job_and_leaves_the_slot_alone()
    {
        var store = new MemoryPreferenceStore();
        using (new AccountGame(store).Start())
        {
            AccountGame.AddItemRow(700, "AddMaxHp", "1;5");
            AccountGame.Tables._allChallengeDrops[1] = new ChallengeDrop { ID = 1, itemId = 700 };
            Account.ChangeChallengeJob(Job_Type.Warrior);
            DataCenter.Instance.ChangeGameMode(GameMode.ChallengeMode);
            // Marks the challenge slot with 3 life, so that a reward which overwrote or replaced
            // the slot would show after the restart.
            Account.ChallengeJob!._hero!.hp = 3;
            JobDataIO.Save(Account.ChallengeJob, GameMode.NormalMode);

            // Claiming the same reward twice may raise life by 5 only once, not to 10.
            AccountDataExtern.UseChallengeReward(Account.AccountData, 1);
            AccountDataExtern.UseChallengeReward(Account.AccountData, 1);
        }

        // Reading from a new game proves that the reward was stored with the Warrior's own job and
        // not just held in memory.
        using var game = new AccountGame(store).Start();
        Assert.Equal((5, 3), (Account.GetJob(Job_Type.Warrior)!.hpIncrement, Account.ChallengeJob!._hero!.hp));
    }

    [Fact]
    public void Of_a_repeated_id_the_first_entry_counts()
    {
        var store = new MemoryPreferenceStore();
        // In both lists the first entry has a value and its double has none, so taking the later
        // one would give 0. The number of unlocked cards is still 2.
        store.SetString(PrefKeyCenter.KeyAccount, DataCenter.Serialize(new AccountData
        {
            unlockCards = { new IllustrateData { id = 4, isNew = 1 }, new IllustrateData { id = 4 } },
            items = { new QellData.Item { Id = 8, Num = 2 }, new QellData.Item { Id = 8 } },
        }));

        using var game = new AccountGame(store).Start();

        Assert.Equal((1, 2, 2), (Account.unlockCardDictionary[4].isNew, Account.ItemDictionary[8].Num, Account.GetUnLockCardNum()));
    }

    [Fact]
    public void A_modes_slot_is_a_copy_of_its_own()
    {
        using var game = new AccountGame().Start();
        var run = Account.GetJob(Job_Type.Warrior)!;
        // The added floor marks the Warrior's own run. The challenge slot must come without it,
        // and the changes below must not cross over.
        run._chapters[0].dungeons.Add(new Dungeon());

        Account.ChangeChallengeJob(Job_Type.Warrior);
        DataCenter.Instance.ChangeGameMode(GameMode.ChallengeMode);

        // Once the mode has changed, CurrentJob has to mean the slot and not the Warrior's own
        // run.
        Assert.Same(Account.ChallengeJob, Account.CurrentJob);
        Assert.Empty(Account.ChallengeJob!._chapters[0].dungeons);
        Account.ChallengeJob._hero!.hp = 3;
        Assert.Single(run._chapters[0].dungeons);
        Assert.Equal(40, run._hero!.hp);
    }

    [Fact]
    public void Repairs_and_compensations_pay_once()
    {
        using var game = new AccountGame().Start();
        AccountGame.AddItemRow(601, "AddMeteor", "10");
        // Passing difficulty 0 entitles job 1 to item 601 by the setting "1-601", and that item is
        // worth 10 meteors.
        Account.GetJob(Job_Type.Warrior)!.PassDiffuculty.AddRange([0, 2]);

        // The second round must change nothing: paying again would give 20 meteors and a second
        // 601 in the history.
        for (int i = 0; i < 2; i++)
        {
            Account.CheckJobdata();
            Account.ExecuteCompensate();
            OldIOSDataUpgrade.Instance.UpdateSkinCard();
            Assert.Equal((10, 2), (Account.AccountData.CommonMeteor, Account.AccountData.DarkMeteor));
            Assert.Equal([601], Account.AccountData.itemHistory);
        }
    }
}
