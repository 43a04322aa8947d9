namespace Dusmere.Game;

/// <summary>How a battle that has been built begins, on a screen or without.</summary>
public static class BattleOpening
{
    /// <summary>Deals the opening hands and opens the first turn.</summary>
    public static void Open(BattleDataCenter battle)
    {
        battle.Events.Raise(new BattleEventBattleInited());
        if (BattleInitializeManager.isPlayerRoundFirst)
        {
            battle.Events.Raise(new BattleEventPlayerRoundStart());
        }
    }
}
