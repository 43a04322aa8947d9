namespace Dusmere.Game;

using Dusmere.ProtoConfig;

/// <summary>What a killed monster leaves.</summary>
public static partial class MonsterConfigExtern
{
    private const int Percent = 100;

    /// <summary>Gold from the least up to, but without, the greatest of the row; none when it doesn't name two.</summary>
    public static int GetRewardCoin(MonsterConfig row) =>
        row.goldDrop.ToParaList('|') is [var least, var greatest, ..] ? GlobalRandom.Current.Range(least.ToInt(), greatest.ToInt()) : 0;

    /// <summary>Meteors fall only while the job and the run may still hold more; harder runs let more of them fall.</summary>
    public static bool IsDropMeteor(MonsterConfig row)
    {
        if (!DataCenter.Instance.IsNorMalMode() || PlayerData.Instance.heroData is not { } hero)
        {
            return false;
        }

        var table = ConfigureManager.Instance.defaultConfig;
        int collected = HeroExtern.GetNowMeteorNum(hero);
        var difficulty = ConfigureManager.Instance.GetGameDifficulty(hero.difficulty);
        if ((PlayerData.Instance.JobData?.HoldMeteorNum ?? 0) + collected >= table.MeteorMaxNum
            || collected >= table.BaseMeterDropNum + (difficulty?.meteorTotalNumIncrement ?? 0))
        {
            return false;
        }

        int chance = int.Min(Percent, (int)(row.MeteorPro * (1 + (difficulty?.meteorIncrementCoe ?? 0))));
        return RandManager.Instance.Range(0, Percent, true) < chance;
    }
}
