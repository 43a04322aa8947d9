namespace Dusmere.Game.Tests;

using System.Collections.Generic;
using System.Linq;
using Dusmere.Engine;
using Dusmere.ProtoConfig;
using Dusmere.QellData;
using Xunit;

public sealed class AccountLoadTests
{
    private const string WarriorKey = "AndroidTest_201912_Hero_Warrior";

    private static AccountDataManager Account => AccountDataManager.Instance;

    [Fact]
    public void AFirstStartMakesAnAccountAndARunForEveryJob()
    {
        using var game = new AccountGame().Start();

        Assert.Equal((50, 2, 1), (Account.AccountData.startDust, Account.AccountData.resurgenceCoin, Account.AccountData.currentJob));
        Assert.Equal([(0, 1), (1, 0)], Account.AccountData.campsiteBuild.Select(building => (building.buildType, building.buildState)));
        Assert.Equal([1, 3, 5, 6, 9], Account.roles.Keys.Select(job => (int)job));
        Assert.Equal(0, Account.GetJob(Job_Type.Samurai)!.isUnlock);
        var hero = Account.GetJob(Job_Type.Warrior)!._hero!;
        Assert.Equal((40, 40, 10), (hero.hp, hero.maxhp, hero.coin));
        Assert.Equal([1, 2, 2], hero.cards);
        Assert.Null(Account.ChallengeJob);
        Assert.True(DataCenter.Instance.HasData(PrefKeyCenter.KeyAccount));
    }

    [Theory]
    [InlineData(PrefKeyCenter.KeyAccount)]
    [InlineData(WarriorKey)]
    [InlineData(PrefKeyCenter.KeyFlipPre)]
    public void ADamagedRecordIsSetAsideAndNothingElseIsLost(string damaged)
    {
        var store = new MemoryPreferenceStore();
        using (new AccountGame(store).Start())
        {
            Account.AccountData.startDust = 777;
            Account.SaveAccountData();
            foreach (var job in Account.roles.Values)
            {
                job.HoldMeteorNum = 5;
                JobDataIO.Save(job, GameMode.NormalMode);
            }

            Account.ChangeFlipModeJob(Job_Type.Paladin);
        }

        string text = store.GetString(damaged)[..^8];
        store.SetString(damaged, text);
        using var game = new AccountGame(store).Start();

        Assert.Equal(text, store.GetString(damaged + "_Damaged1"));
        Assert.Equal([SaveNotices.RecordSetAside], SaveNotices.Instance.Take());
        Assert.Equal(damaged == PrefKeyCenter.KeyAccount ? 50 : 777, Account.AccountData.startDust);
        Assert.Equal(damaged == WarriorKey ? 0 : 5, Account.GetJob(Job_Type.Warrior)!.HoldMeteorNum);
        Assert.Equal(5, Account.GetJob(Job_Type.Paladin)!.HoldMeteorNum);
        Assert.Equal(damaged != PrefKeyCenter.KeyFlipPre, Account.FlipModeJob is not null);
        Assert.All(Account.roles.Values, job => Assert.True(job._hero!.hp > 0));

        using var nextStart = new AccountGame(store).Start();
        Assert.Empty(SaveNotices.Instance.Take());
        Assert.False(store.Has(damaged + "_Damaged2"));
    }

    [Fact]
    public void ABackupBringsAnAccountToAnotherDevice()
    {
        List<PrefKeyInfo> backup;
        using (new AccountGame().Start())
        {
            Account.AccountData.startDust = 777;
            Account.SaveAccountData();
            NewbieGuideManager.Instance.IsHasShowJobWarriorTip = true;
            backup = PrefKeyCenter.ReadAllPrefKey();
        }

        using var game = new AccountGame();
        Assert.True(PrefKeyCenter.RefreshAllPrefKey(backup));
        game.Start();

        Assert.Equal(777, Account.GetStarDust());
        Assert.True(NewbieGuideManager.Instance.IsHasShowJobWarriorTip);
        Assert.Null(Account.FlipModeJob);
        Assert.Empty(SaveNotices.Instance.Take());

        // A backup that is damaged anywhere changes nothing.
        int run = backup.FindIndex(info => info.KeyName == WarriorKey);
        backup[run] = backup[run] with { KeyValue = backup[run].KeyValue[..^8] };
        backup.RemoveAll(info => info.KeyName == PrefKeyCenter.KeyAccount);
        Assert.False(PrefKeyCenter.RefreshAllPrefKey([new(PrefKeyCenter.KeyDayOnLineTime, KeyValueType.TypeInt, "", 30), .. backup]));
        Assert.Equal(0, Preferences.Current.GetInt(PrefKeyCenter.KeyDayOnLineTime));
    }

    [Fact]
    public void EveryStoredRecordIsWrittenAgainAsItWasRead()
    {
        var run = new JobData { jobType = 1, skinId = -1, UnknownFields = [0x90, 0x01, 0x07], _hero = new HeroData() };
        run._chapters.Add(new Chapter { id = 1, mapData = new Mapdata() });
        run._chapters[0].mapData!.allGrids.Add(new row());
        run._chapters[0].mapData!.allGrids[0].datas.Add(new GridData { gridType = GridType.Chest, chest = new GridData.Chest() });

        string text = DataCenter.Serialize(run);

        Assert.Equal(text, DataCenter.Serialize(DataCenter.Deserize<JobData>(text)));
    }

    [Fact]
    public void GoingBackToTheFloorsStartKeepsTheJobsProgress()
    {
        using var game = new AccountGame().Start();
        var run = Account.GetJob(Job_Type.Warrior)!;
        run._chapters[0].level = 2;
        JobDataIO.SaveMapStart(run);
        run._hero!.hp = 1;
        run._chapters[0].level = 3;
        run.HoldMeteorNum = 9;

        Assert.True(Account.BackToMapStart());
        Assert.Same(run, Account.GetJob(Job_Type.Warrior));
        Assert.Equal((40, 2, 9), (run._hero!.hp, run._chapters[0].level, run.HoldMeteorNum));

        run._hero.hp = 7;
        Assert.True(Account.BackToMapStart());
        Assert.Equal(40, run._hero.hp);
    }

    [Theory]
    [InlineData(null)]
    [InlineData(" ")]
    [InlineData("AAAA")]
    public void WithoutAGoodCheckpointTheRunStaysAsItIs(string? text)
    {
        using var game = new AccountGame().Start();
        var run = Account.GetJob(Job_Type.Warrior)!;
        if (text is not null)
        {
            Preferences.Current.SetString(WarriorKey + "mapStart", text);
            Preferences.Current.SetString(WarriorKey + "_BeforeBatlle", text);
        }

        Assert.False(Account.BackToMapStart());
        Assert.False(Account.BackToBeforeBattle());
        Assert.Same(run, Account.GetJob(Job_Type.Warrior));
        Assert.Equal(40, run._hero!.hp);
    }

    [Fact]
    public void AModesSlotIsACopyOfItsOwn()
    {
        using var game = new AccountGame().Start();
        var run = Account.GetJob(Job_Type.Warrior)!;
        run._chapters[0].dungeons.Add(new Dungeon());

        Account.ChangeChallengeJob(Job_Type.Warrior);
        DataCenter.Instance.ChangeGameMode(GameMode.ChallengeMode);

        Assert.Same(Account.ChallengeJob, Account.CurrentJob);
        Assert.Empty(Account.ChallengeJob!._chapters[0].dungeons);
        Account.ChallengeJob._hero!.hp = 3;
        Assert.Single(run._chapters[0].dungeons);
        Assert.Equal(40, run._hero!.hp);
    }

    [Fact]
    public void RepairsAndCompensationsPayOnce()
    {
        using var game = new AccountGame().Start();
        AccountGame.AddItemRow(601, "AddMeteor", "10");
        Account.GetJob(Job_Type.Warrior)!.PassDiffuculty.AddRange([0, 2]);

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
