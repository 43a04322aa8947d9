namespace Dusmere.Game;

using Dusmere.QellData;

/// <summary>What a job's talents add to its runs.</summary>
public static partial class JobDataIncrement
{
    /// <summary>The factor on the stun meter of monsters.</summary>
    public static float GetNowMonsterFearPercent(JobData? job) => 1 - (job?.increment?.fearPercentDecrease ?? 0);

    public static int GetKillMonsterGoldIncrement(JobData? job) => job?.increment?.killMonsterDropGoldIncrement ?? 0;
}
