namespace Dusmere.Game;

using System.Collections.Generic;
using System.Linq;
using Dusmere.Data;
using Dusmere.ProtoConfig;
using Dusmere.QellData;

/// <summary>The two modes behind the gate. Each has one run, whatever its hero; <see cref="RunRoads.Begin"/> starts it.</summary>
public static class GameModes
{
    private const int RewardsThatEndTheFee = 10;

    /// <summary>The heroes that may go through the gate.</summary>
    public static List<Job_Type> Heroes =>
    [
        .. ConfigureManager.Instance.GetAllJob().Keys.Order().Select(static job => (Job_Type)job)
            .Where(static job => ConfigureManager.Instance.GetJob(job) is { isOpenJob: 0 } && JobDataExtern.IsUnLock(Accounts.GetJob(job))),
    ];

    private static AccountDataManager Accounts => AccountDataManager.Instance;

    /// <summary>The mode's run, if one is under way.</summary>
    public static JobData? RunOf(GameMode mode) =>
        (mode == GameMode.FlipMode ? Accounts.FlipModeJob : Accounts.ChallengeJob) is { } job && RunRoads.CanContinue(job) ? job : null;

    /// <summary>What the day's first clear pays: stamps for the challenge, dark meteors for the flip.</summary>
    public static int DayReward(GameMode mode) => mode == GameMode.FlipMode
        ? ConfigureManager.Instance.defaultConfig.FlipModeDayFirstPassRewardNum
        : ConfigureManager.Instance.defaultConfig.ChallengeModeDayFirstPassRewardNum;

    public static bool IsDayRewardTaken(GameMode mode) =>
        (mode == GameMode.FlipMode
            ? Accounts.AccountData.HasGetDayFirstReward
            : Accounts.AccountData.HasGetChallengeModeDayFirstReward) != 0;

    /// <summary>What a new challenge costs the hero, in star dust; the flip is free.</summary>
    public static int Price(GameMode mode, Job_Type hero) =>
        mode != GameMode.ChallengeMode || Accounts.GetJob(hero)?.challengeAwardIdList.Count >= RewardsThatEndTheFee
            ? 0
            : ConfigureManager.Instance.defaultConfig.ChallengeModeEnterCost;

    public static void Continue(GameMode mode)
    {
        if (RunOf(mode) is { } run)
        {
            DataCenter.Instance.ChangeGameMode(mode);
            Accounts.CurrentJob = run;
            RunRoads.ContinueGame();
        }
    }

    /// <summary>Throws the mode's run away, from the camp.</summary>
    public static void GiveUp(GameMode mode)
    {
        if (RunOf(mode) is not { } job)
        {
            return;
        }

        // The mode decides where a run is saved.
        DataCenter.Instance.ChangeGameMode(mode);
        ChapterDataExtern.Clear(JobDataChapter.GetCurrentChapter(job));
        JobDataIO.Save(job, GameMode.NormalMode);
        DataCenter.Instance.ChangeGameMode(GameMode.NormalMode);
        if (mode == GameMode.ChallengeMode)
        {
            ArchivingManager.Instance.deleteArchive();
        }
    }
}
