namespace Dusmere.Game;

using Dusmere.QellData;

/// <summary>What a battle's end does to the hero of the run.</summary>
public static partial class HeroExtern
{
    private const int BattlesBetweenFixedDrops = 5;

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

    public static void AddTotalKillMonsterNum(HeroData hero, int add) => hero.TotalKillMonsterNum = int.Max(0, hero.TotalKillMonsterNum + add);

    public static void AddTotalKillBossNum(HeroData hero, int add) => hero.TotalKillBossNum = int.Max(0, hero.TotalKillBossNum + add);

    public static int GetTotalKillMonsterNum(HeroData hero) => hero.TotalKillMonsterNum;

    public static int GetTotalKillBossNum(HeroData hero) => hero.TotalKillBossNum;
}
