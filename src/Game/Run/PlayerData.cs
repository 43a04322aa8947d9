namespace Dusmere.Game;

using System;
using Dusmere.Difficulty;
using Dusmere.QellData;

/// <summary>
/// The run in play: the records belong to the account's job, this object only points at them. Its other files hold the
/// hero's resources, the draws, the level-ups and the end of a chapter.
/// </summary>
public sealed partial class PlayerData : Singleton<PlayerData>
{
    /// <summary>The floor in play. An ended run has thrown its floors away, but its last notices still speak of this one.</summary>
    public Dungeon? currentDung { get; private set; }

    public Chapter? currentChapter { get; private set; }

    /// <summary>The map of the floor in play; none before it is made. Until then the chapter keeps that of the floor before.</summary>
    public Mapdata? CurrentMap
    {
        get => currentChapter is { mapData: { } map } chapter && map.level >= chapter.level ? map : null;
        set => (currentChapter ?? throw NoRun()).mapData = value;
    }

    /// <summary>A fight outside a run may have a hero alone.</summary>
    public JobData? JobData { get; set; }

    public HeroData? heroData { get; set; }

    /// <summary>A level-up offer is on the screen.</summary>
    public bool IsInCheck { get; set; }

    /// <summary>The hero, for rules that only happen within a run.</summary>
    public HeroData Hero => heroData ?? throw NoRun();

    public JobData Job => JobData ?? throw NoRun();

    public Dungeon Floor => currentDung ?? throw NoRun();

    /// <summary>The rules of the run's difficulty.</summary>
    public GameDiffCulty Rules => DiffCultyManager.Instance.GetGameDifficulty(Hero.difficulty) ?? new GameDiffCulty();

    private static ConfigureManager Tables => ConfigureManager.Instance;

    /// <summary>Makes the current job's run the run in play. Due again whenever its record was replaced by a stored one.</summary>
    public void SetNormalData() => PointAt(AccountDataManager.Instance.CurrentJob);

    /// <summary>Makes a job's run the run in play, on the floor that it has reached; none for no run.</summary>
    public void PointAt(JobData? job)
    {
        JobData = job;
        heroData = job?._hero;
        currentChapter = JobDataChapter.GetCurrentChapter(job);
        currentDung = JobDataChapter.GetCurrentDungeon(job);
        IsInCheck = false;
    }

    public void SaveData() => JobDataIO.Save(JobData, GameMode.NormalMode);

    public void OpenAutoTriggerMonster() => SetAutoTrigger(1);

    /// <summary>Shows and pays a run-start reward that was bought but has not been carried out.</summary>
    public void CheckHasInitialRewardToExcute(Action? after = null)
    {
        if (Hero.InitialRewardId == 0 || Tables.GetInitialReward(Hero.InitialRewardId) is not { } reward)
        {
            after?.Invoke();
            return;
        }

        new InitialRewardNotice(reward).Ask(() => RunSave.AsOne(
            done =>
            {
                Hero.InitialRewardId = 0;
                RandManager.Instance.RefreshSeedWithGift(null, reward.ID);
                InitialRewardManager.Instance.TriggerEffect(reward.ID, done);
            },
            after));
    }

    private static InvalidOperationException NoRun() => new("No run is in play.");

    private static void Announce(DataChangeType change, params object[] arguments) =>
        DataChangeBroadcast.Instance.RaiseEvent(change, arguments);

    private void SetAutoTrigger(int state)
    {
        if (Hero.AutoTriggerMonster != state)
        {
            Hero.AutoTriggerMonster = state;
            SaveData();
        }
    }
}
