namespace Dusmere.Game;

using System;
using System.Linq;
using Dusmere.QellData;

public sealed partial class ScoreManager
{
    private const int LegendLevel = 4;

    public int GetCanUpgradeCardNum(HeroData hero) => hero.cards.Count(id => Tables.GetNewCard(id).IsCanUpGrade());

    public int GetEpicRuneNum(JobData job) => CountRunes(job, EpicLevel);

    public int GetLengendRuneNum(JobData job) => CountRunes(job, LegendLevel);

    private static int CountRunes(JobData job, int level) =>
        job._hero?.EquipRunes.Count(id => Tables.GetRune(id)?.level == level) ?? 0;
}
