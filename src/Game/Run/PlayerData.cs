namespace Dusmere.Game;

using Dusmere.QellData;

/// <summary>The run in play: the records belong to the account's job, this object only points at them.</summary>
public sealed partial class PlayerData : Singleton<PlayerData>
{
    public Dungeon? currentDung { get; set; }

    public Chapter? currentChapter { get; set; }

    public Mapdata? CurrentMap { get; set; }

    public JobData? JobData { get; set; }

    public HeroData? heroData { get; set; }

    /// <summary>A level-up offer is on the screen.</summary>
    public bool IsInCheck { get; set; }

    /// <summary>Lets the rules that know no run ask this one.</summary>
    public void Init()
    {
        var battle = BattleRun.Instance;
        battle.LimitTurnNum = static () => NewScoreManager.Instance.LimitTurnNum;
        battle.LimitDecreaseHp = static () => NewScoreManager.Instance.LimitDecreaseHp;
        battle.BackToBeforeBattle = static () => Instance.BackToBeforeBattle();
    }

    /// <summary>Points at the current job's run, its hero, chapter and floor.</summary>
    public void SetNormalData()
    {
        JobData = AccountDataManager.Instance.CurrentJob;
        heroData = JobData?._hero;
        currentChapter = JobDataChapter.GetCurrentChapter(JobData);
        currentDung = JobDataChapter.GetCurrentDungeon(JobData);
        IsInCheck = false;
    }

    public void SaveData() => JobDataIO.Save(JobData, GameMode.NormalMode);

    /// <summary>The run becomes the one saved before the battle, on the floor where the hero met the monster.</summary>
    private void BackToBeforeBattle()
    {
        if (AccountDataManager.Instance.BackToBeforeBattle())
        {
            SetNormalData();
            CurrentMap = currentChapter?.mapData;
        }
    }
}
