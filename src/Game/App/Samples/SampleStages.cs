namespace Dusmere.Game;

using System.Linq;
using Dusmere.Data;
using Dusmere.Engine;
using Dusmere.ProtoConfig;
using Dusmere.QellData;

/// <summary>Brings a game that has just started to where the samples of windows are shown.</summary>
public static class SampleStages
{
    public static void Enter(SampleStage stage)
    {
        GameLoop.Current.Scenes.LoadNow(stage == SampleStage.Camp ? "Campsite_new" : "EmptyScene");
        RandManager.Instance.replaceSysRandom(new SeededRandom(1));
        GlobalRandom.Current.Seed(1);
        if (stage is SampleStage.Run or SampleStage.Battle)
        {
            BeginRun();
        }

        if (stage is SampleStage.Battle)
        {
            BeginBattle();
        }
    }

    private static void BeginRun()
    {
        AccountDataManager account = AccountDataManager.Instance;
        account.AccountData.currentJob = (int)Job_Type.Warrior;
        JobData job = account.GetJob(Job_Type.Warrior)!;
        JobDataExtern.CreateHeroData(job, difficulty: 0);
        Chapter chapter = JobDataChapter.GetCurrentChapter(job)!;
        chapter.level = 1;
        chapter.dungeons.Add(new Dungeon { secene = 1 });
        PlayerData.Instance.SetNormalData();
    }

    private static void BeginBattle()
    {
        var battle = new HeadlessBattle(new BattleFight(ConfigureManager.Instance.GetAllMonster().Keys.Min()));
        GameContext.Current.Set(battle);
        battle.Start();
    }
}
