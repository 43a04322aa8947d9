namespace Dusmere.Game;

using Dusmere.QellData;

/// <summary>What a job's talents add to its runs. No count goes below 0; the caller saves.</summary>
public static partial class JobDataIncrement
{
    public static int GetUpLvRecoverHpIncrement(JobData? job) => Of(job).upLvRecoverHpIncrement;

    public static int GetKillMonsterGoldIncrement(JobData? job) => Of(job).killMonsterDropGoldIncrement;

    public static int GetPassLayerGoldIncrement(JobData? job) => Of(job).PassLayerGoldIncrement;

    /// <summary>The factor on the stun meter of monsters.</summary>
    public static float GetNowMonsterFearPercent(JobData? job) => 1 - Of(job).fearPercentDecrease;

    public static int GetRefreshEquipNum(JobData? job) => Of(job).RefreshEquipNum;

    public static int GetStartExpIncrement(JobData? job) => Of(job).startExpIncrement;

    public static float GetPassDungeonRecoverHpIncrement(JobData? job) => Of(job).passDungeonRecoverHpIncrement;

    public static int GetPassDungeonAddExpIncrement(JobData? job) => Of(job).passDungeonAddExpIncrement;

    public static bool IsOpenBribe(JobData? job) => Of(job).OpenBribe == 1;

    public static bool IsOpenRefreshCard(JobData? job) => Of(job).OpenRefreshCard == 1;

    public static bool IsOpenStartRandomRune(JobData? job) => Of(job).OpenStartRandomRune == 1;

    public static bool IsCombatPotentialBtnOpen(JobData? job) => Of(job).OpenCombatPotentialBtn == 1;

    public static bool CanRefreshEquip(JobData? job) => Of(job).OpenRefreshEquip == 1;

    // A fight outside a run has no job, and nothing added.
    private static JobIncrement Of(JobData? job) => job is null ? new JobIncrement() : job.increment ??= new JobIncrement();
}
