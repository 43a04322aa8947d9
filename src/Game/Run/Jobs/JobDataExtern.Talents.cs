/*
 * Decides whether a talent can be learnt, charges for it and applies its effect. UnlockTalent
 * leaves all its conditions to CheckTalent, then pays, calls Learn, and saves the job's progress
 * and the account. UnLockAllTalent goes straight to Learn, past the checks and the prices. What is
 * owned stands in job.TalentId, which Learn extends before it triggers the effect.
 */
namespace Dusmere.Data;

using System.Collections.Generic;
using System.Linq;
using Dusmere.Game;
using Dusmere.QellData;

/// <summary>Learning talents and raising stars. <see cref="JobDataIncrement.ResetAllTalentAndIncrement"/> takes talents back.</summary>
public static partial class JobDataExtern
{
    private const int RootPath = 0;

    public static List<int> GetAllTalent(JobData job) =>
        [.. ConfigureManager.Instance.GetAllTalentConfig().Values.Where(row => row.jobtype == job.jobType).Select(row => row.ID)];

    public static TalentInfo? GetTalentByPathAndIndex(JobData job, int path, int index) =>
        TalentManager.Instance.AllTalentInfo(job).Find(info => info.Path == path && info.SortIndex == index);

    public static bool CanUnlockThisTalent(JobData job, int id) => CheckTalent(job, id) == TalentCheck.Learnable;

    /// <summary>
    /// The first case that applies wins, so an owned talent is reported as Owned even when its job
    /// is closed, and one out of reach is never called Unaffordable.
    /// </summary>
    public static TalentCheck CheckTalent(JobData job, int id)
    {
        if (IsUnlockThisTalent(job, id))
        {
            return TalentCheck.Owned;
        }

        if (ConfigureManager.Instance.GetJob(JobType(job))?.isOpenJob == 1 || !IsUnLock(job)
            || TalentManager.Instance.AllTalentInfo(job).Find(info => info.TalentId == id) is not { } talent)
        {
            return TalentCheck.Closed;
        }

        var account = AccountDataManager.Instance.AccountData;
        // Meteors of the job and the account count together: a cost of 50 is met by 20 held and 30
        // common. Dark meteors are counted from the account alone.
        return !IsWithinReach(job, talent) ? TalentCheck.OutOfReach
            : job.HoldMeteorNum + account.CommonMeteor < talent.Config.MeteorCost || account.DarkMeteor < talent.Config.Darkmatter
                ? TalentCheck.Unaffordable
            : TalentCheck.Learnable;
    }

    /// <summary>Pays for the talent, lets it act, and saves. False, with nothing paid, when it can't be learnt now.</summary>
    public static bool UnlockTalent(JobData job, int id)
    {
        if (!CanUnlockThisTalent(job, id))
        {
            return false;
        }

        var account = AccountDataManager.Instance;
        var row = ConfigureManager.Instance.GetTalentConfig(id)!;
        TryUseMeteor(job, row.MeteorCost);
        // A negative Darkmatter counts as a price of 0.
        AccountDataExtern.TryUseDarkMeteor(account.AccountData, int.Max(0, row.Darkmatter));
        Learn(job, id);
        JobDataIO.SaveProgress(job);
        account.SaveAccountData();
        return true;
    }

    /// <summary>For developers and simulations: nothing is paid, and the caller saves.</summary>
    public static void UnLockAllTalent(JobData job)
    {
        // The list is fixed before the first Learn, which adds to job.TalentId.
        foreach (int id in GetAllTalent(job).Except(job.TalentId).ToList())
        {
            Learn(job, id);
        }
    }

    private static void Learn(JobData job, int id)
    {
        job.TalentId.Add(id);
        TalentManager.Instance.TriggerEffect(id, job, afterTrigger: null);
    }

    /// <summary>
    /// Off the root path, each lower index must exist and be owned: SortIndex 2 needs 0 and 1,
    /// while SortIndex 0 needs nothing.
    /// </summary>
    private static bool IsWithinReach(JobData job, TalentInfo talent) =>
        talent.Path == RootPath || Enumerable.Range(0, talent.SortIndex).All(
            index => GetTalentByPathAndIndex(job, talent.Path, index) is { } before && IsUnlockThisTalent(job, before.TalentId));
}
