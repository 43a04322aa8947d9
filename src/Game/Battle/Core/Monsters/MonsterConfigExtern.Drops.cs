namespace Dusmere.Game;

using System.Linq;
using Dusmere.ProtoConfig;
using Dusmere.QellData;

/// <summary>What a killed monster leaves.</summary>
public static partial class MonsterConfigExtern
{
    private const int Percent = 100;

    /// <summary>Gold from the least up to, but without, the greatest of the row; none when it doesn't name two.</summary>
    public static int GetRewardCoin(MonsterConfig row) =>
        row.goldDrop.ToParaList('|') is [var least, var greatest, ..] ? GlobalRandom.Current.Range(least.ToInt(), greatest.ToInt()) : 0;

    /// <summary>The elements that the row names, and some more that chance gives the run's hero.</summary>
    public static Elements GetKillDropElements(MonsterConfig row)
    {
        var drop = PlayerData.Instance.heroData is { } hero ? HeroExtern.RandomElements(hero, row.RandomElementsNum) : new Elements();
        var listed = row.ElementsFixedDrop.ToIntList('|');
        drop.Fire += listed.ElementAtOrDefault(0);
        drop.Ice += listed.ElementAtOrDefault(1);
        drop.Electrical += listed.ElementAtOrDefault(2);
        drop.Dark += listed.ElementAtOrDefault(3);
        return drop;
    }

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
