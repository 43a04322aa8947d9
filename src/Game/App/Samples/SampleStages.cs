namespace Dusmere.Game;

using System.Linq;
using Dusmere.Engine;
using Dusmere.ProtoConfig;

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
        // Up to its first map the run is played without a screen, so that the scene stays empty.
        var screen = RunStage.Current;
        RunStage.Current = new InstantRunStage();
        RunRoads.Begin(Job_Type.Warrior, difficulty: 0);
        Exploration.Open(MapEntry.NewRun);
        RunStage.Current = screen;
    }

    private static void BeginBattle()
    {
        var battle = new HeadlessBattle(new BattleFight(ConfigureManager.Instance.GetAllMonster().Keys.Min()));
        GameContext.Current.Set(battle);
        battle.Start();
    }
}
