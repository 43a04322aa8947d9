/*
 * Reads what talents have added to a job, for the code that starts and runs a game. Every getter
 * goes through Of, which answers a null job with a fresh, unstored JobIncrement, so callers need
 * no check of their own. For a real job without an increment, even a read creates one and stores
 * it on the job. The adders write to that same object, so a change shows at the next read.
 */
namespace Dusmere.Game;

using System.Collections.Generic;
using Dusmere.QellData;

/// <summary>What a job's talents add to its runs. No count goes below 0; the caller saves.</summary>
public static partial class JobDataIncrement
{
    /// <summary>
    /// The 1 is the base view, so a job without talents gets 1 and not 0.
    /// </summary>
    public static int GetViewIncrement(JobData? job) => Of(job).viewIncrement + 1;

    public static int GetUpLvRecoverHpIncrement(JobData? job) => Of(job).upLvRecoverHpIncrement;

    public static int GetKillMonsterGoldIncrement(JobData? job) => Of(job).killMonsterDropGoldIncrement;

    public static int GetPassLayerGoldIncrement(JobData? job) => Of(job).PassLayerGoldIncrement;

    public static int GetPsionicIncrement(JobData? job) => Of(job).psionicNumIncrement;

    /// <summary>The factor on the stun meter of monsters.</summary>
    public static float GetNowMonsterFearPercent(JobData? job) => 1 - Of(job).fearPercentDecrease;

    /// <summary>
    /// Hands out the job's own list, not a copy: adding or removing entries changes the job.
    /// </summary>
    public static List<RandomBuffInfo> GetRandomStartBuffPool(JobData? job) => Of(job).randomBuffPool;

    public static int GetRandomBuffNum(JobData? job) => Of(job).randomBuffNum;

    public static int GetBackThisFloorNum(JobData? job) => Of(job).backThisFloorIncrement;

    public static int GetRefreshNum(JobData? job) => Of(job).RefreshNum;

    public static int GetRefreshEquipNum(JobData? job) => Of(job).RefreshEquipNum;

    public static int GetStartElementNum(JobData? job) => Of(job).startElementIncrement;

    public static int GetStartExpIncrement(JobData? job) => Of(job).startExpIncrement;

    /// <summary>
    /// A share of full life, which LifeOnNextFloor adds to the difficulty's share: 0.5 plus 0.1
    /// with a maxhp of 80 heals 48.
    /// </summary>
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
