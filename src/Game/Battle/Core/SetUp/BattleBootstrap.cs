namespace Dusmere.Game;

/// <summary>Builds one battle, on a screen or without, in the order in which its parts shall hear the same event.</summary>
public static class BattleBootstrap
{
    /// <summary>Fight and stage are set by now. The battle then starts with <see cref="BattleEventBattleInited"/>.</summary>
    public static void Build(BattleDataCenter battle)
    {
        BattleConfig.Instance.Init();
        battle.InitBattle();
        LogBattle.log($" {battle.Fight.MonsterId}");
        battle.Logic.init();
        battle.Stage.Init();
        battle.Controllers.Init();
        battle.battleStepManager = new BattleStepManager(battle);
        battle.battleStepManager.init();
        battle.BattleRecordManager.Init();
        battle.Skills.Load();
        var loading = new BattleEventLoadBattleSkill();
        battle.Events.Raise(loading);
        if (battle.isRecovered)
        {
            // Its buffs were given when it began.
            battle.Events.Raise(new BattleEventRecoverLastBattle());
        }
        else
        {
            OpeningBuffs.Give(battle, loading.IsOlderBar);
        }

        battle.Events.Raise(new BattleEventAfterLoadBattleSkill());
    }

    /// <summary>Also for a battle that was built only in part, or not at all.</summary>
    public static void TearDown(BattleDataCenter battle)
    {
        battle.Logic.Destroy();
        battle.Stage.Destroy();
        battle.battleStepManager?.Destroy();
        battle.Controllers.Destroy();
        battle.OutBattle();
        Bookmark.Forget();
    }
}
