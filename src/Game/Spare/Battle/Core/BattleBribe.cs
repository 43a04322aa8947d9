namespace Dusmere.Game;

/// <summary>Buying the monster off in the middle of a fight. Bosses take no gold.</summary>
public static class BattleBribe
{
    public static int Cost(BattleDataCenter battle) => battle.Tables.Default.BribeCost;

    public static bool IsOffered(BattleDataCenter battle) => battle.Skills.IsHerosMove && !battle.IsMonsterBoss;

    public static bool IsAffordable(BattleDataCenter battle) => battle.BattleDataPlayer.heroData.coin >= Cost(battle);

    /// <summary>Ends the battle as won; false, and nothing is paid, when it can't be done now.</summary>
    public static bool Pay(BattleDataCenter battle)
    {
        if (!IsOffered(battle) || !IsAffordable(battle))
        {
            return false;
        }

        battle.Events.Raise(new StrikeCommandBride(isPlayer: true, isTargetSelf: false));
        return true;
    }
}
