namespace Dusmere.Game;

/// <summary>What both sides bring into a battle without a screen; on the screen the skill bar sees to it.</summary>
internal static class OpeningBuffs
{
    public static void Give(BattleDataCenter battle)
    {
        Give(battle.BattleDataMonster, battle.monCfg?.skill);
        Give(battle.BattleDataPlayer, ConfigureManager.Instance.GetPlayerConfig(battle.BattleDataPlayer.heroData.job)?.initBuff);
    }

    private static void Give(BattleData_Role role, string? cell)
    {
        foreach (string entry in cell.ToParaList('|'))
        {
            if (entry.ToIntList(';') is [var buff, > 0 and var layers])
            {
                role.AddBuff(buff, layers);
            }
        }
    }
}
