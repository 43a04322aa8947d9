namespace Dusmere.Game;

using Dusmere.ProtoConfig;
using Dusmere.QellData;

/// <summary>What the hero of the run brings into a battle, and what its end does to him.</summary>
public static partial class HeroExtern
{
    public const int BattlesBetweenFixedDrops = 5;

    /// <summary>Notes in a battle's hero the buffs that the run's hero has for some battles; bosses keep most of them out.</summary>
    public static void AddCombatBuff(HeroData hero, bool isBoss)
    {
        foreach (var lasting in PlayerData.Instance.heroData?.buffCounts ?? [])
        {
            if (lasting is { count: > 0, buff: { } buff } && (!isBoss || lasting.isNeedAppearInBoss != 0))
            {
                hero.combatBuffs.Add(buff);
            }
        }
    }

    /// <summary>Takes one potion of this kind from the hero. A lasting skill stays, and the answer is no.</summary>
    public static bool ExcuteSkillDelete(HeroData hero, Skill config) =>
        config.isNeedDeleteAfterUse == 1 && hero.skills.Find(held => held.id == config.id) is { } potion && hero.skills.Remove(potion);

    public static void UseBuffCount(HeroData hero, CombatBuffCount buffCount)
    {
        if (--buffCount.count == 0)
        {
            hero.buffCounts.Remove(buffCount);
        }
    }

    /// <summary>Each buff that lasts some battles has one battle less.</summary>
    public static void UseAllBuffCount(HeroData hero)
    {
        for (int i = hero.buffCounts.Count - 1; i >= 0; i--)
        {
            UseBuffCount(hero, hero.buffCounts[i]);
        }
    }

    public static void StepFixedCardDrop(HeroData hero)
    {
        foreach (var drop in hero.cardDrops)
        {
            if (drop.battleChance == 0)
            {
                drop.battleChance = BattlesBetweenFixedDrops;
                drop.isGet = 0;
            }

            drop.battleChance--;
        }
    }

    /// <summary>The job can only hold so many meteors, those of this run included. Refunds may have brought it above that.</summary>
    public static void AddMeteor(HeroData hero, int addNum)
    {
        int room = ConfigureManager.Instance.defaultConfig.MeteorMaxNum - (PlayerData.Instance.JobData?.HoldMeteorNum ?? 0);
        hero.MeteorNum = int.Max(0, int.Min(hero.MeteorNum + addNum, room));
    }

    public static int GetNowMeteorNum(HeroData hero) => hero.MeteorNum;

    public static bool IsBrokenHeartState(HeroData hero) => hero.isBrokenHeartMode == 1 && DataCenter.Instance.IsNorMalMode();

    public static void AddTotalKillMonsterNum(HeroData hero, int add) =>
        hero.TotalKillMonsterNum = int.Max(0, hero.TotalKillMonsterNum + add);

    public static void AddTotalKillBossNum(HeroData hero, int add) => hero.TotalKillBossNum = int.Max(0, hero.TotalKillBossNum + add);

    public static int GetTotalKillMonsterNum(HeroData hero) => hero.TotalKillMonsterNum;

    public static int GetTotalKillBossNum(HeroData hero) => hero.TotalKillBossNum;
}
