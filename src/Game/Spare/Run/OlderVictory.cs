namespace Dusmere.Game;

/// <summary>The older end of a tale: its bill is drawn up over the last boss, without a return to the map.</summary>
public static class OlderVictory
{
    /// <summary>Announces and saves the won chapter. False when the run goes on, and in a challenge, which has an end of its own.</summary>
    public static bool PassChapter(BattleEventBattleEnd end)
    {
        var run = PlayerData.Instance;
        if (end.Result.isBoss != 1 || run.CurrentMap is null || DataCenter.Instance.IsChanllengeMode()
            || !JobDataChapter.CheckNextLevelChapter() || HeroExtern.IsNeedOpenDungeon4(run.Hero))
        {
            return false;
        }

        (run.Hero.battleResult, run.Hero.LastBattleMonPos) = (null, null);
        DataChangeBroadcast.Instance.RaiseEvent(DataChangeType.OnKillMonstger, end.GetMonsterID);
        DataChangeBroadcast.Instance.RaiseEvent(DataChangeType.PassLayer, run.Floor.level);
        DataChangeBroadcast.Instance.RaiseEvent(DataChangeType.PassChapter);
        run.SaveData();
        return true;
    }
}
