namespace Dusmere.Data;

using System;
using System.Collections.Generic;
using System.Linq;
using Dusmere.Difficulty;
using Dusmere.Game;
using Dusmere.ProtoConfig;
using Dusmere.QellData;

/// <summary>A job's lasting progress. The operations save only where they say so.</summary>
public static partial class JobDataExtern
{
    private const int NoItem = -1;

    public static Job_Type JobType(JobData job) => (Job_Type)job.jobType;

    public static bool IsUnLock(JobData? job) => job?.isUnlock == 1;

    public static void SetUnlock(JobData job, bool isUnlock)
    {
        job.isUnlock = isUnlock ? 1 : 0;
        DataChangeBroadcast.Instance.RaiseEvent(DataChangeType.OnJobDataChanged, job);
    }

    /// <summary>A hero who became free in a newer version of the tables is free in old accounts too. Saves.</summary>
    public static void RepairUnlock(JobData? job)
    {
        if (job is { isUnlock: 0 } && ConfigureManager.Instance.GetJob(JobType(job)) is { isLock: 0, isOpenJob: 0 })
        {
            SetUnlock(job, true);
            JobDataIO.Save(job, GameMode.NormalMode);
        }
    }

    public static int GetMeteorNum(JobData? job) => job?.HoldMeteorNum ?? 0;

    /// <summary>Adds to the job's meteors. The limit stops growth; it never takes away what is held.</summary>
    public static void AddMeteor(JobData job, int add, bool checkLimit)
    {
        if (add < 0)
        {
            return;
        }

        long sum = (long)job.HoldMeteorNum + add;
        long limit = checkLimit ? ConfigureManager.Instance.defaultConfig.MeteorMaxNum : int.MaxValue;
        job.HoldMeteorNum = (int)Math.Max(job.HoldMeteorNum, Math.Min(sum, limit));
        DataChangeBroadcast.Instance.RaiseEvent(DataChangeType.OnMeteorNumChange);
    }

    /// <summary>Pays with the job's meteors first and the account's common ones for the rest.</summary>
    public static bool TryUseMeteor(JobData job, int cost)
    {
        var account = AccountDataManager.Instance.AccountData;
        if (job.HoldMeteorNum + account.CommonMeteor < cost)
        {
            return false;
        }

        int fromAccount = Math.Max(0, cost - job.HoldMeteorNum);
        job.HoldMeteorNum = Math.Max(0, job.HoldMeteorNum - cost);
        if (fromAccount > 0)
        {
            AccountDataExtern.UseCommonMeteor(account, fromAccount);
        }

        DataChangeBroadcast.Instance.RaiseEvent(DataChangeType.OnMeteorNumChange);
        return true;
    }

    /// <summary>The rows of the star levels that the job has reached.</summary>
    public static List<JobStarLevel> GetJobLevels(JobData job) =>
    [
        .. Enumerable.Range(1, job.jobStars)
            .Select(level => ConfigureManager.Instance.GetJobStarLevel(job.jobType, level))
            .OfType<JobStarLevel>(),
    ];

    /// <summary>Raises the appearance level when there is a next one, and saves.</summary>
    public static void UpAppearLevel(JobData job)
    {
        if (ConfigureManager.Instance.GetJobStarLevel(job.jobType, job.appearLevel + 1) is not null)
        {
            job.appearLevel++;
            JobDataIO.SaveProgress(job);
        }
    }

    public static void AddGoldIncrement(JobData job, int add)
    {
        job.goldIncrement += add;
        JobDataIO.SaveProgress(job);
    }

    public static void AddMaxHpIncrement(JobData job, int add)
    {
        job.hpIncrement += add;
        JobDataIO.SaveProgress(job);
    }

    public static void AddBuild(JobData job, int buildType, int layer, int num) =>
        AccountDataExtern.AddBuildNum(job.buildGains, (BuildingType)buildType, layer, num);

    /// <summary>Whether the job owns the talent. Owning an item that stands for it enters the talent, and saves.</summary>
    public static bool IsUnlockThisTalent(JobData job, int id)
    {
        if (!ConfigureManager.Instance.GetAllTalentConfig().TryGetValue(id, out var row))
        {
            return false;
        }

        if (job.TalentId.Contains(id))
        {
            return true;
        }

        var account = AccountDataManager.Instance.AccountData;
        var items = row.equalItemId.ToIntList(';');
        if ((account.HasCheckTalentEqualId == 1 && row.CanReset == 1) || items.Contains(NoItem)
            || !AccountDataExtern.GetAllItemHistory(account).Exists(items.Contains))
        {
            return false;
        }

        job.TalentId.Add(id);
        JobDataIO.SaveProgress(job);
        return true;
    }

    /// <summary>The item that the job gets for its first pass of a difficulty; 0 when none is set.</summary>
    public static int GetDiffRewardId(JobData job, int diff)
    {
        string? cell = DiffCultyManager.PassRewardCell(diff);
        foreach (string entry in cell.ToParaList(';'))
        {
            var pair = entry.ToIntList('-');
            if (pair.Count != 2)
            {
                Debug.LogError("首通奖励信息配置有误," + cell);
            }
            else if (pair[0] == job.jobType)
            {
                return pair[1];
            }
        }

        return 0;
    }

    /// <summary>Buildings that a job has earned are noted, but no floor gets them.</summary>
    public static int GetBuildAddNum(JobData job, BuildingType buildType, int layer) => 0;
}
