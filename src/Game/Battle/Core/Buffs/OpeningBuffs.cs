namespace Dusmere.Game;

using System.Collections.Generic;
using Dusmere.QellData;

/// <summary>
/// What both sides bring into a battle: the monster its passives; the hero what events, runes, the job and its talents give.
/// They are there before the first card is drawn, and no other buff answers them.
/// </summary>
internal static partial class OpeningBuffs
{
    public static void Give(BattleDataCenter battle, bool isForOlderBar)
    {
        if (isForOlderBar)
        {
            GiveAsOfOld(battle);
            return;
        }

        var player = battle.BattleDataPlayer;
        var hero = player.heroData;
        var job = PlayerData.Instance.JobData;
        CreateSkill_Passive(battle);

        // Events and runes only note their buffs in the hero's record; the job's own come first.
        HeroExtern.AddCombatBuff(hero, battle.IsMonsterBoss);
        if (job is not null)
        {
            JobDataRune.TriggerRuneCombatEffect(job, hero);
        }

        GiveOwn(player);

        if (job?.increment is { randomBuffNum: > 0 } talents)
        {
            GiveDrawn(player, [.. talents.randomBuffPool], talents.randomBuffNum);
        }
    }

    static partial void GiveAsOfOld(BattleDataCenter battle);

    private static void CreateSkill_Passive(BattleDataCenter battle) =>
        GiveListed(battle.BattleDataMonster, battle.monCfg?.skill, "怪物配置的被动技能Skill栏数据有误，ID为");

    private static void GiveOwn(BattleData_Role player)
    {
        GiveListed(player, ConfigureManager.Instance.GetPlayerConfig(player.heroData.job)?.initBuff, "职业的initbuff参数不对,职业Id为:");
        foreach (var noted in player.heroData.combatBuffs)
        {
            player.AddBuff(noted.buff, noted.layer, isFromRune: true);
        }
    }

    private static RandomBuffInfo? Draw(List<RandomBuffInfo> pool) =>
        pool.RandMgrPop(pool.ConvertAll(entry => entry.weigh), popout: true, isUseSeed: true);

    private static void GiveListed(BattleData_Role role, string? cell, string complaint)
    {
        if (cell == StringExtend.EmptyCell)
        {
            return;
        }

        foreach (string entry in cell.ToParaList('|'))
        {
            if (entry.ToIntList(';') is not [var buff, var layers])
            {
                Debug.LogError(complaint + role.configId);
            }
            else if (layers != 0)
            {
                role.AddBuff(buff, layers);
            }
        }
    }

    private static void GiveDrawn(BattleData_Role player, List<RandomBuffInfo> pool, int count)
    {
        for (int i = 0; i < count && Draw(pool) is { } drawn; i++)
        {
            // A virtue is not given outright: a buff of its own, a hundred times the virtue's id, brings it.
            int buff = drawn.buffId is 307 or 308 or 309 or 311 ? drawn.buffId * 100 : drawn.buffId;
            player.AddBuff(buff, drawn.layer, isFromRune: true);
        }
    }
}
