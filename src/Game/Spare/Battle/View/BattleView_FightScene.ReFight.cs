namespace Dusmere.Game;

public sealed partial class BattleView_FightScene
{
    /// <summary>
    /// Begins the same fight again, with the run as it was saved before it. Unlike the way back to the map, it costs no return.
    /// </summary>
    public static void ReFight()
    {
        if (!PassCloudManager.Instance.IsPassing && AccountDataManager.Instance.BackToBeforeBattle())
        {
            RunRoads.StopBattle();
            PlayerData.Instance.SetNormalData();
            MapFights.Fight(FightMonster, RunRoads.FoughtCell);
        }
    }
}
