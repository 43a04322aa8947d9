namespace Dusmere.Data;

using System.Linq;
using Dusmere.Game;
using Dusmere.QellData;

// The card that a job may carry from one run into all later ones.
public static partial class JobDataExtern
{
    private const int NoCard = -1;

    /// <summary>The card at this place of the offer takes that of the one inherited so far; any other place only ends the offer.</summary>
    public static void UseCardRewardRecord(JobData job, int index)
    {
        if (job.cardRewardRandomResult.ElementAtOrDefault(index) is > 0 and var card)
        {
            var deck = PlayerData.Instance.heroData?.cards;
            deck?.Remove(job.InheritCard);
            deck?.Add(card);
            job.InheritCard = card;
        }

        job.cardRewardRandomResult.Clear();
        JobDataIO.SaveProgress(job);
    }
}
