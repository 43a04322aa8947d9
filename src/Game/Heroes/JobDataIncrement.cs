namespace Dusmere.Game;

using Dusmere.QellData;

/// <summary>What a job's talents add to its runs.</summary>
public static partial class JobDataIncrement
{
    /// <summary>The factor on the stun meter of monsters.</summary>
    public static float GetNowMonsterFearPercent(JobData? job) => 1 - (job?.increment?.fearPercentDecrease ?? 0);

    public static int GetKillMonsterGoldIncrement(JobData? job) => job?.increment?.killMonsterDropGoldIncrement ?? 0;

    /// <summary>The form that a job's talents give a card.</summary>
    public static int ExecuteAdvancedCard(int cardId, JobData? job) =>
        job?.increment?.advancedCards.Find(card => card.fromId == cardId)?.toId ?? cardId;
}
