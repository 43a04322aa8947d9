namespace Dusmere.Data;

using System.Collections.Generic;
using System.Linq;
using Dusmere.Game;
using Dusmere.QellData;

public static partial class JobDataExtern
{
    private const int NoCard = -1;

    /// <summary>Draws one card for each passed chapter, none of them twice, and saves the offer.</summary>
    public static void CreateCardReward(JobData job)
    {
        var offer = job.cardRewardRandomResult;
        offer.Clear();
        foreach (var chapter in job._chapters)
        {
            int card = ChapterDataExtern.IsPass(chapter)
                ? CardManager.Instance.GetJobCardsOfChapter(job.jobType, chapter.id).Except(offer).ToList().RandomPop()
                : NoCard;
            if (card == 0)
            {
                Debug.LogErrorFormat("can not found a  card of job[{0}] chapter[{1}]!", job.jobType, chapter.id);
            }

            offer.Add(card == 0 ? NoCard : card);
        }

        JobDataIO.SaveProgress(job);
        Debug.Log("get card reward : " + string.Join(' ', offer));
    }

    public static bool IsJobUsedCardReward(JobData job) => job.cardRewardRandomResult.Count == 0;

    public static string GetJobMeteorDesc(JobData job) => LocalizationManager.Instance.GetString($"UI{JobType(job)}Meteor_spec");

    public static List<int> GetAllUnlockTalent(JobData job) => job.TalentId;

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

    /// <summary>One more star, for a job that has left its first chapter behind; the caller saves.</summary>
    public static bool UpStar(JobData job)
    {
        var tables = ConfigureManager.Instance;
        if (job.jobStars >= tables.GetJobStarLevelMax() || job.firstChapter >= job._currentChapter
            || tables.GetJobStarLevel(job.jobType, job.jobStars + 1) is null)
        {
            return false;
        }

        job.jobStars++;
        return true;
    }
}
