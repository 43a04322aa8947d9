namespace Dusmere.Game;

using Dusmere.Data;
using Dusmere.ProtoConfig;
using Dusmere.QellData;

/// <summary>The slots of challenge and flip mode, and the ways back to a checkpoint.</summary>
public sealed partial class AccountDataManager
{
    /// <summary>Makes the challenge slot a copy of the job's run, with nothing in progress.</summary>
    public void ChangeChallengeJob(Job_Type jobtype) => ChallengeJob = CopyToSlot(jobtype, PrefKeyCenter.KeyChallengePre) ?? ChallengeJob;

    /// <summary>Makes the flip slot a copy of the job's run, with nothing in progress.</summary>
    public void ChangeFlipModeJob(Job_Type jobtype) => FlipModeJob = CopyToSlot(jobtype, PrefKeyCenter.KeyFlipPre) ?? FlipModeJob;

    public bool BackToMapStart() => BackToMapStart((Job_Type)AccountData.currentJob);

    /// <summary>Puts the run back to where its floor began; the job's lasting progress stays. False without a checkpoint.</summary>
    public bool BackToMapStart(Job_Type jobType)
    {
        if (Found(JobDataIO.ReadJobDataMapStart(jobType)) is not { } start || RunInPlay(jobType) is not { } run)
        {
            return false;
        }

        run._score = start._score;
        run._hero = start._hero;
        run._chapters.Clear();
        run._chapters.AddRange(start._chapters);
        run._currentChapter = start._currentChapter;
        run._dungLevel = start._dungLevel;
        run._lvlups.Clear();
        run._lvlups.AddRange(start._lvlups);

        // The pawnshop buys start runes too; its gold is gone again, so they come back.
        run.startRune.Clear();
        run.startRune.AddRange(start.startRune);
        JobDataIO.Save(run, GameMode.NormalMode);
        return true;
    }

    public bool BackToBeforeBattle() => BackToBeforeBattle((Job_Type)AccountData.currentJob);

    /// <summary>Replaces the whole run by the checkpoint taken before the battle. False without one.</summary>
    public bool BackToBeforeBattle(Job_Type jobType)
    {
        if (Found(JobDataIO.ReadJobDataBeforeBattle(jobType)) is not { } before)
        {
            return false;
        }

        JobDataIO.Save(before, GameMode.NormalMode);
        Install(jobType, before);
        return true;
    }

    /// <summary>Forgets what the run in play has changed since it was last stored.</summary>
    public void BackToStored()
    {
        var jobType = (Job_Type)AccountData.currentJob;
        if (JobDataIO.ReadJobData(jobType) is { } stored)
        {
            Install(jobType, stored);
        }
    }

    private void Install(Job_Type jobType, JobData run)
    {
        switch (DataCenter.Instance.NowGameMode)
        {
            case GameMode.ChallengeMode:
                ChallengeJob = run;
                break;
            case GameMode.FlipMode:
                FlipModeJob = run;
                break;
            default:
                roles[jobType] = run;
                break;
        }
    }

    private JobData? CopyToSlot(Job_Type jobtype, string key)
    {
        var run = GetJob(jobtype);
        DataCenter.Instance.SaveData(key, run);
        var copy = run?.Clone();
        ChapterDataExtern.Clear(JobDataChapter.GetCurrentChapter(copy));
        return copy;
    }

    private JobData? RunInPlay(Job_Type jobType) => DataCenter.Instance.IsNorMalMode() ? GetJob(jobType) : CurrentJob;

    private static JobData? Found(JobData? checkpoint)
    {
        if (checkpoint is null)
        {
            Debug.LogError("There is no checkpoint to go back to.");
        }

        return checkpoint;
    }
}
