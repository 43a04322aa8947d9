namespace Dusmere.Game;

using System.Collections.Generic;
using System.Linq;
using Dusmere.Data;
using Dusmere.ProtoConfig;
using Dusmere.QellData;

/// <summary>The reset of a job's talents, and the element affixes that items have bought for good.</summary>
public static partial class JobDataIncrement
{
    private static readonly (int Item, int Affix)[] BoughtAffixes = [(90117, 6), (90118, 5), (90119, 7)];

    public static List<int> GetCanChoseAffixType(JobData job) => [.. job.increment?.CanChoseeAffixType ?? []];

    public static void AddCanChoseAffixType(JobData job, int type)
    {
        var types = (job.increment ??= new JobIncrement()).CanChoseeAffixType;
        if (!types.Contains(type))
        {
            types.Add(type);
        }
    }

    /// <summary>Gives the Elementalist the affixes of the items ever obtained; the caller saves.</summary>
    public static void CheckElementAffix(JobData job)
    {
        if (job.jobType != (int)Job_Type.Elementalist)
        {
            return;
        }

        var owned = AccountDataExtern.GetAllItemHistory(AccountDataManager.Instance.AccountData);
        foreach (var (item, affix) in BoughtAffixes)
        {
            if (owned.Contains(item))
            {
                AddCanChoseAffixType(job, affix);
            }
        }
    }

    /// <summary>Takes back all resettable talents with everything they have added, refunds them, and saves.</summary>
    public static void ResetAllTalentAndIncrement(JobData job)
    {
        var talents = ConfigureManager.Instance.GetAllTalentConfig();
        var reset = job.TalentId
            .Select(id => talents.GetValueOrDefault(id)).OfType<TalentConfig>()
            .Where(row => row.CanReset != 0).ToList();
        if (reset.Count == 0)
        {
            return;
        }

        job.TalentId.RemoveAll(id => reset.Exists(row => row.ID == id));
        job.increment = new JobIncrement();
        job.drawCardIncrement = 0;
        job.goldIncrement = 0;
        job.hpIncrement = 0;
        CheckElementAffix(job);
        JobDataExtern.AddMeteor(job, reset.Sum(row => row.MeteorCost), checkLimit: false);
        JobDataIO.SaveProgress(job);
        AccountDataExtern.AddDarkMeteor(AccountDataManager.Instance.AccountData, reset.Sum(row => row.Darkmatter));
        AccountDataManager.Instance.SaveAccountData();
    }
}
