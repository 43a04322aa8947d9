/*
 * Reads single values out of the increments that Of gives for a job.
 */
namespace Dusmere.Game;

using System.Collections.Generic;
using Dusmere.QellData;

public static partial class JobDataIncrement
{
    public static float GetCriticalDamageIncrement(JobData? job) => Of(job).criticalDamageIncrement;

    public static int GetBackBeforeBattleNum(JobData? job) => Of(job).BackBeforeBattleNumIncrement;

    /// <summary>
    /// Copies into a new list, so callers can add or remove without changing the source list.
    /// </summary>
    public static List<AdvancedCard> GetAdvancedCardIncrement(JobData? job) => [.. Of(job).advancedCards];
}
