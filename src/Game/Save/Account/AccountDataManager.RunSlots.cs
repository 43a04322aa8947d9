namespace Dusmere.Game;

using System;
using Dusmere.Data;
using Dusmere.ProtoConfig;
using Dusmere.QellData;

/// <summary>The slots of challenge and flip mode, and the ways back to a checkpoint.</summary>
public sealed partial class AccountDataManager
{
    /// <summary>Makes the challenge slot a copy of the job's run, with nothing in progress.</summary>
    public void ChangeChallengeJob(Job_Type jobtype) => ChallengeJob = CopyToSlot(jobtype, GameMode.ChallengeMode) ?? ChallengeJob;

    /// <summary>Makes the flip slot a copy of the job's run, with nothing in progress.</summary>
    public void ChangeFlipModeJob(Job_Type jobtype) => FlipModeJob = CopyToSlot(jobtype, GameMode.FlipMode) ?? FlipModeJob;

    public bool BackToMapStart() => BackToMapStart((Job_Type)AccountData.currentJob);

    /// <summary>Puts the run back to where its floor began; the job's lasting progress stays. False without a checkpoint.</summary>
    public bool BackToMapStart(Job_Type jobType)
    {
        if (ReadCheckpoint(jobType, JobDataIO.ReadJobDataMapStart) is not { } start || RunInPlay(jobType) is not { } run)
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
        JobDataIO.Save(run, GameMode.NormalMode);
        return true;
    }

    public bool BackToBeforeBattle() => BackToBeforeBattle((Job_Type)AccountData.currentJob);

    /// <summary>Replaces the whole run by the checkpoint taken before the battle. False without one.</summary>
    public bool BackToBeforeBattle(Job_Type jobType)
    {
        if (ReadCheckpoint(jobType, JobDataIO.ReadJobDataBeforeBattle) is not { } before)
        {
            return false;
        }

        JobDataIO.Save(before, GameMode.NormalMode);
        switch (DataCenter.Instance.NowGameMode)
        {
            case GameMode.ChallengeMode:
                ChallengeJob = before;
                break;
            case GameMode.FlipMode:
                FlipModeJob = before;
                break;
            default:
                roles[jobType] = before;
                break;
        }

        return true;
    }

    private JobData? CopyToSlot(Job_Type jobtype, GameMode mode)
    {
        var run = GetJob(jobtype);
        JobDataIO.Save(run, mode);
        var copy = run?.Clone();
        ChapterDataExtern.Clear(JobDataChapter.GetCurrentChapter(copy));
        return copy;
    }

    private JobData? RunInPlay(Job_Type jobType) => DataCenter.Instance.IsNorMalMode() ? GetJob(jobType) : CurrentJob;

    private static JobData? ReadCheckpoint(Job_Type jobType, Func<Job_Type, JobData?> read)
    {
        try
        {
            if (read(jobType) is { _hero: not null } checkpoint)
            {
                return checkpoint;
            }

            Debug.LogErrorFormat("There is no checkpoint of {0} to go back to.", jobType);
        }
        catch (Exception error) when (error is FormatException or WireException)
        {
            Debug.LogErrorFormat("The checkpoint of {0} cannot be read: {1}", jobType, error.Message);
        }

        return null;
    }
}
