namespace Dusmere.Game;

using Dusmere.Data;

/// <summary>What follows the end of a battle: the way back, the defeat, the rewards, or the end of the chapter.</summary>
public static class AfterBattle
{
    private static PlayerData Run => PlayerData.Instance;

    public static void Begin(BattleEventBattleEnd end)
    {
        if (end.Result.isEscape == 1)
        {
            LogBattle.LogStep("逃跑");
            JobDataIO.SaveBeforeBattle(Run.Job);
            RunStage.Current.EnterMap(MapEntry.BeforeBattle);
        }
        else if (end.Result.isWin == 1)
        {
            LogBattle.LogStep("胜利UI");
            Resume();
            DataChangeBroadcast.Instance.RaiseEvent(DataChangeType.OnKillMonstger, end.GetMonsterID);
        }
        else if (!BattleDataCenter.Instance.IsAbandon)
        {
            LogBattle.LogStep("失败UI");

            // The tutorial has its own words for a defeat.
            EventCenter.instance.Raise(new Guide.GuideEventPlayerDie());
            if (!Guide.GuideManager.Instance.IsGuiding)
            {
                new DefeatPrompt(isGiveUp: false).Ask();
            }
        }
    }

    /// <summary>Goes on from a victory, also from one that was won before the game was last closed.</summary>
    public static void Resume()
    {
        Debug.Log("Close the Reward window!");
        if (Run.Hero.battleResult is not { isBoss: 1 } || !JobDataChapter.CheckNextLevelChapter())
        {
            HandOutRewards();
            return;
        }

        int floor = Run.Floor.level;
        if (HeroExtern.IsNeedOpenDungeon4(Run.Hero))
        {
            OpenLastPage();
        }
        else
        {
            // The last boss leaves nothing to choose: the tale is over.
            Run.Hero.battleResult = null;
            Run.Hero.LastBattleMonPos = null;
            DataChangeBroadcast.Instance.RaiseEvent(DataChangeType.PassChapter);
            BackToMap();
        }

        DataChangeBroadcast.Instance.RaiseEvent(DataChangeType.PassLayer, floor);
        Run.SaveData();
    }

    private static void HandOutRewards() => Run.CheckLvupData(static () => Settlement.CheckNeedBattleRewardPop(BackToMap));

    private static void BackToMap() => RunStage.Current.EnterMap(MapEntry.AfterBattle);

    // Three key cards melt into one, and the chapter gains a floor.
    private static void OpenLastPage()
    {
        var (hero, tables) = (Run.Hero, ConfigureManager.Instance);
        int key = hero.difficulty == 0
            ? tables.defaultConfig.BrokenHeartModeKeyCardAdvancedId
            : tables.GetGameDifficulty(hero.difficulty)?.BrokenHeartModeKeyCardAdvancedId ?? -1;
        if (tables.GetNewCard(key) is null)
        {
            Debug.LogErrorFormat("The key cards of difficulty {0} melt into card {1}, which has no row.", hero.difficulty, key);
            key = -1;
        }
        else
        {
            hero.cards.RemoveAll(card => card == hero.keyCardId);
            CardManager.Instance.AddCard(key, isNeedPop: false, null);
        }

        ChapterDataExtern.AddDungeonLevel4(Run.currentChapter!, hero.difficulty);
        new KeyCardFusionNotice(hero.keyCardId, key).Ask(HandOutRewards);
    }
}
