namespace Dusmere.Data;

using System.Collections.Generic;
using System.Linq;
using Dusmere.Game;
using Dusmere.QellData;

public static partial class JobDataExtern
{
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
}
