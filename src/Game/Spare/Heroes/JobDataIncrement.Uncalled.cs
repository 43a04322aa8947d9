namespace Dusmere.Game;

using System.Collections.Generic;
using Dusmere.QellData;

public static partial class JobDataIncrement
{
    public static int GetViewIncrement(JobData? job) => Of(job).viewIncrement + 1;

    public static float GetCriticalDamageIncrement(JobData? job) => Of(job).criticalDamageIncrement;

    public static int GetPsionicIncrement(JobData? job) => Of(job).psionicNumIncrement;

    public static List<RandomBuffInfo> GetRandomStartBuffPool(JobData? job) => Of(job).randomBuffPool;

    public static int GetRandomBuffNum(JobData? job) => Of(job).randomBuffNum;

    public static int GetBackBeforeBattleNum(JobData? job) => Of(job).BackBeforeBattleNumIncrement;

    public static int GetBackThisFloorNum(JobData? job) => Of(job).backThisFloorIncrement;

    public static int GetRefreshNum(JobData? job) => Of(job).RefreshNum;

    public static int GetStartElementNum(JobData? job) => Of(job).startElementIncrement;

    public static List<AdvancedCard> GetAdvancedCardIncrement(JobData? job) => [.. Of(job).advancedCards];
}
