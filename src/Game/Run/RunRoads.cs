namespace Dusmere.Game;

using System;
using Dusmere.Data;
using Dusmere.Guide;
using Dusmere.ProtoConfig;
using Dusmere.QellData;

/// <summary>The ways into a run, into its fights, back in time and out again. Each makes the records ready, then asks the stage.</summary>
public static class RunRoads
{
    private const int BossPlace = -1;

    /// <summary>The cell of the fight under way; none for a fight without one.</summary>
    public static GridData? FoughtCell => (Run.Hero.LastBattleMonPos, Run.CurrentMap) switch
    {
        ({ PosX: BossPlace, PosY: BossPlace }, { } map) => map.bossGrid,
        ({ } place, { } map) => map.At(place.PosX, place.PosY),
        _ => null,
    };

    private static PlayerData Run => PlayerData.Instance;

    private static AccountDataManager Accounts => AccountDataManager.Instance;

    /// <summary>A new run; whatever run the job had in this mode is gone. The two modes have their own difficulty.</summary>
    public static void Begin(Job_Type hero, int difficulty, GameMode mode = GameMode.NormalMode)
    {
        var settings = ConfigureManager.Instance.defaultConfig;
        DataCenter.Instance.ChangeGameMode(mode);
        switch (mode)
        {
            case GameMode.ChallengeMode:
                Accounts.ChangeChallengeJob(hero);
                difficulty = settings.ChallengeModeMonsterDiff - 1;
                break;
            case GameMode.FlipMode:
                Accounts.ChangeFlipModeJob(hero);
                difficulty = settings.FlipModeMonsterDiff - 1;
                break;
        }

        Accounts.CurrentJob = Accounts.GetJob(hero);
        Accounts.SaveAccountData();
        var job = Accounts.CurrentJob ?? throw new InvalidOperationException($"The account has no job {hero}.");
        JobDataChapter.SetChapter(job, JobDataExtern.GetChapterIdOfMode(1));
        JobDataExtern.InitNewChapter(job, difficulty);
    }

    /// <summary>Whether the job has a run that can be gone on with.</summary>
    public static bool CanContinue(JobData? job) => ChapterDataExtern.IsHasRuntimeData(JobDataChapter.GetCurrentChapter(job));

    /// <summary>
    /// Goes on with the current job's run: with the defeat of a challenge that waits for its answer, with the rewards of a won
    /// fight, with a fight from its start, or on the map.
    /// </summary>
    public static void ContinueGame()
    {
        Run.SetNormalData();
        Flow.AskIf(Run.Hero is { HasCalculate: 1, CalculateResult: 0 }, static () => new UnansweredDefeat(), GoOn);
    }

    /// <summary>The same cell always gives the same fight. What is saved here is what going back before the fight returns to.</summary>
    public static void Fight(BattleFight fight)
    {
        var (monster, cell) = (fight.MonsterId, fight.Grid);
        if (fight.Over is null)
        {
            RunSave.Release();
        }

        Debug.Log("Fight Monster:" + monster);
        RandManager.Instance.InitWithSavedKey();
        RandManager.Instance.RefreshSeedWithGrid(cell, monster);
        EventCenter.instance.Raise(new AnalyticsEvent(new AnalyticsParamsBattleStart(monster)));
        EventCenter.instance.Raise(new GuideEventFightMonster());

        // A level-up that was on offer goes with the map, and is offered again after the fight.
        Run.IsInCheck = false;
        Run.Hero.LastBattleMonPos = null;
        if (cell is not null)
        {
            MapDataExtern.RecordFightMonster(cell, monster);
            bool isBoss = cell == Run.CurrentMap?.bossGrid;
            Run.Hero.LastBattleMonPos = new NodePos { PosX = isBoss ? BossPlace : cell.x, PosY = isBoss ? BossPlace : cell.y };
            Run.SaveData();
        }

        DataChangeBroadcast.Instance.RaiseEvent(DataChangeType.OnEnterBattle);
        RunStage.Current.EnterBattle(new BattleFight(monster)
        {
            Grid = cell,
            MonsterHp = cell?.enermy is { health: > 0 } enemy ? enemy.health : fight.MonsterHp,
            Over = fight.Over,
        });
    }

    /// <summary>Throws the floor's cells away, to be built anew; the hero keeps what he has.</summary>
    public static void ReadFloor()
    {
        Run.SetNormalData();
        Run.CurrentMap?.allGrids.Clear();
        RunStage.Current.EnterMap(MapEntry.RebuiltFloor);
    }

    /// <summary>Uses one of the hero's returns to where the floor began; false, with a tip, when there is none.</summary>
    public static bool BackToThisFloor(bool isFree = false)
    {
        var before = Run.Hero;
        int left = before.BackThisFloorNum - (isFree ? 0 : 1);
        if (left < 0 || !Accounts.BackToMapStart())
        {
            RunStage.Tip("UINoChanceBackThisFloor");
            return false;
        }

        Run.SetNormalData();
        Run.Floor.isHasEntered = 1;
        Run.Hero.BackThisFloorNum = left;
        StartRuneOffer.RefundIfUndone(before);
        Run.SaveData();
        JobDataIO.SaveMapStart(Run.Job);
        RunStage.Current.EnterMap(MapEntry.FloorStart);
        return true;
    }

    /// <summary>Uses one of the hero's returns to just before this fight; false, with a tip, when there is none.</summary>
    public static bool ReadBeforeBattle(bool isFree = false)
    {
        var (left, revivals) = (Run.Hero.BackBeforeBattleNum - (isFree ? 0 : 1), Run.Hero.resurgenceNum);
        if (left < 0 || !Accounts.BackToBeforeBattle())
        {
            RunStage.Tip("UINoChangeBackBeforeBattle");
            return false;
        }

        StopBattle();
        Run.SetNormalData();
        (Run.Hero.BackBeforeBattleNum, Run.Hero.resurgenceNum) = (left, revivals);
        Run.Hero.LastBattleMonPos = null;
        Run.Hero.AutoTriggerMonster = 0;
        Run.SaveData();
        RunStage.Current.EnterMap(MapEntry.BeforeBattle);
        return true;
    }

    /// <summary>Ends the run as lost; a tale shows its score first.</summary>
    public static void GiveUp()
    {
        var battle = BattleDataCenter.Instance;
        if (battle.IsSetUp)
        {
            EventCenter.instance.Raise(new AnalyticsEvent(new AnalyticsParamsBattleLose(battle.Fight.MonsterId)));
            battle.IsAbandon = true;
            StopBattle();
        }

        RunSave.Release();
        JobDataExtern.GameFail(Run.Job);
        Flow.AskIf(DataCenter.Instance.IsNorMalMode(), static () => new ScoreNotice(isFirstPass: false, isWin: false), GoHome);
    }

    /// <summary>
    /// The run stays as it is, to be gone on with later. A fight will then begin from its start,
    /// and a story's fight with the choice that led to it.
    /// </summary>
    public static void PutAside(bool isInBattle)
    {
        if (isInBattle)
        {
            StopBattle();
        }

        if (!RunSave.Undo() && !isInBattle)
        {
            Run.SaveData();
        }

        LeaveRun();
    }

    /// <summary>Leaves an ended run for the campsite, where no mode holds.</summary>
    public static void GoHome() => GoHome(0);

    /// <summary>The same with star dust earned, by which the camp's houses open.</summary>
    public static void GoHome(int starDust)
    {
        LeaveRun();
        RunStage.Current.GoHome(starDust);
    }

    /// <summary>Outside of a run no save is held back, no mode holds, and its gifts decide no chance.</summary>
    public static void LeaveRun()
    {
        RunSave.Release();
        GlobalRandom.Current.EndGifts();
        DataCenter.Instance.ChangeGameMode(GameMode.NormalMode);
    }

    /// <summary>The life that a way back leads to, before this fight or where the floor began; none where no way leads back.</summary>
    public static int? LifeBefore(bool isFight)
    {
        var job = (Job_Type)Run.Hero.job;
        return Run.CurrentMap is null ? null
            : isFight ? JobDataIO.ReadJobDataBeforeBattle(job)?._hero?.hp
            : JobDataIO.ReadJobDataMapStart(job)?._hero is not { } hero ? null
            : Run.Floor.level == 1 ? hero.hp : HeroExtern.LifeOnNextFloor(hero);
    }

    /// <summary>Whatever the battle still had to show or to do is dropped: it must not settle into a run that has moved on.</summary>
    public static void StopBattle() => EventCenter.instance.Raise(new BattleEventExitBattleInSettingUI());

    private static void GoOn()
    {
        RandManager.Instance.InitWithSavedKey();
        EventCenter.instance.Raise(new AnalyticsEvent(new AnalyticsParamsStartGame()));
        if (Settlement.Pending is { } result)
        {
            RandManager.Instance.RefreshSeedWithGrid(FoughtCell, result.rewardMonId);
            RunStage.Current.EnterBattle(new BattleFight(result.rewardMonId) { Grid = FoughtCell, isJustCheckBattleCalculate = true });
        }
        else if (!MapFights.Resume())
        {
            RunStage.Current.EnterMap(MapEntry.Continued);
        }
    }
}
