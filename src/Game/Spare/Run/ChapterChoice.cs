/*
 * Wraps one job's record for the choice of a chapter: it tells how far the job has come, and
 * starts or resumes a run. The two Take methods change a chapter's flag and save at once, so what
 * was taken is not offered again.
 */
namespace Dusmere.Game;

using System.Linq;
using Dusmere.Data;
using Dusmere.QellData;

/// <summary>What the choice of a chapter asks of a job's record, and does to it.</summary>
public sealed class ChapterChoice(JobData job)
{
    private const int FirstChapter = 1;

    public JobData Job => job;

    public int Passed => job._chapters.Count(ChapterDataExtern.IsPass);

    /// <summary>
    /// The cast comes before the division, so 2 of 5 gives 0.4 and not 0; no chapters give 0.
    /// </summary>
    public float GetChapterProgress() => job._chapters.Count == 0 ? 0 : (float)Passed / job._chapters.Count;

    public static bool CanBegin(Chapter chapter) => chapter.id == FirstChapter;

    public static bool IsRewardDue(Chapter chapter) => chapter is { isPass: 1, isGetPassReward: 0 };

    /// <summary>True once for an open chapter: its unlocking is still to be shown.</summary>
    public bool TakeUnlocking(Chapter chapter)
    {
        if (chapter is not { isUnLocked: 1, isPlayPassAnimation: 0 })
        {
            return false;
        }

        chapter.isPlayPassAnimation = 1;
        JobDataIO.Save(job, GameMode.NormalMode);
        return true;
    }

    public void TakeReward(Chapter chapter)
    {
        if (IsRewardDue(chapter))
        {
            ChapterDataExtern.GetPassReward(chapter);
            JobDataIO.Save(job, GameMode.NormalMode);
            // The items lie in the account and the mark in the job, so both are saved.
            AccountDataManager.Instance.SaveAccountData();
        }
    }

    public void Begin() => RunRoads.Begin(JobDataExtern.JobType(job), difficulty: 0);

    public void Continue(Chapter chapter)
    {
        // The chapter must be current before the game goes on.
        JobDataChapter.SetChapter(job, chapter.id);
        RunRoads.ContinueGame();
    }
}
