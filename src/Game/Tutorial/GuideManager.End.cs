namespace Dusmere.Guide;

using System;
using System.Linq;
using Dusmere.Data;
using Dusmere.Game;
using Dusmere.ProtoConfig;
using Dusmere.QellData;

// The end of the tutorial clears the account, so that the first tale begins on a clean page. Hence both ends ask for progress first.
public sealed partial class GuideManager
{
    private static readonly Job_Type[] ClearedJobs =
        [Job_Type.Mage, Job_Type.Necromancer, Job_Type.Warrior, Job_Type.Paladin, Job_Type.Priest, Job_Type.Samurai];

    /// <summary>
    /// Whether this account has walked in the camp or ended the tutorial, or has begun a run of any kind, or a hero has earned something.
    /// </summary>
    private static bool HasProgress()
    {
        var accounts = AccountDataManager.Instance;
        return accounts.AccountData is { isFirstEnterGame: 0 } or { passAllChapterNum: > 0 }
            || Enum.GetValues<Job_Type>().Select(job => accounts.GetJob((int)job))
                .Append(accounts.ChallengeJob).Append(accounts.FlipModeJob).Any(WasPlayed);
    }

    // An account that was damaged begins anew, but its heroes keep what they have earned.
    private static bool WasPlayed(JobData? job) =>
        RunRoads.CanContinue(job) || job is { HoldMeteorNum: > 0 } or { TalentId.Count: > 0 } or { PassDiffuculty.Count: > 0 };

    private static void ClearAccount()
    {
        var accounts = AccountDataManager.Instance;
        DataCenter.Instance.DeleteData(PrefKeyCenter.KeyAccount);
        Array.ForEach(ClearedJobs, DeleteRun);
        if (accounts.GetJob(accounts.AccountData.currentJob) is { } job && JobDataChapter.GetChapter(job, 1) is { } chapter)
        {
            ChapterDataExtern.SetRuntimeDataEmpty(chapter);
        }
    }

    private static void DeleteRun(Job_Type job)
    {
        DataCenter.Instance.DeleteData(JobDataIO.GetJobRoleSaveKey(job, GameMode.NormalMode));
        DataCenter.Instance.DeleteData(JobDataIO.GetJobRoleMapStartKey(job));
        DataCenter.Instance.DeleteData(JobDataIO.GetJobRoleBeforeBattleKey(job));
    }

    private void Complete()
    {
        EventCenter.instance.Raise(new AnalyticsEvent(new AnalyticsParamsCompleteGuide()));
        Data!.isComplete = 1;
        IsGuiding = false;
        LeaveStage();
        UnInitData();
        DeleteRun((Job_Type)Data._job!.jobType);
        if (!HasProgress())
        {
            ClearAccount();
        }

        // The houses stand in the camp by now, and stay there even if the game is closed before the first step.
        AccountDataManager.Instance.AccountData.isFirstEnterGame = 0;

        // A cleared account lives on in memory, with the gifts of its first day: it must not depend on a later save.
        AccountDataManager.Instance.SaveAccountData();
    }
}
