namespace Dusmere.Game;

using Dusmere.Data;
using Dusmere.QellData;

/// <summary>A hero who has learnt everything may change his own meteors into common ones.</summary>
public static class SpareMeteors
{
    public const int JobMeteorToCommonMeteorCoe = 3;

    /// <summary>The common meteors that he would get now.</summary>
    public static int GetGain(JobData job) =>
        TalentManager.Instance.AllTalentInfo(job) is { Count: > 0 } talents
        && talents.TrueForAll(talent => JobDataExtern.IsUnlockThisTalent(job, talent.TalentId))
            ? job.HoldMeteorNum / JobMeteorToCommonMeteorCoe
            : 0;

    /// <summary>Changes them and saves; the remainder stays with him.</summary>
    public static void Convert(JobData job)
    {
        int gain = GetGain(job);
        if (gain > 0 && JobDataExtern.TryUseMeteor(job, gain * JobMeteorToCommonMeteorCoe))
        {
            JobDataIO.SaveProgress(job);
            AccountDataExtern.AddCommonMeteor(AccountDataManager.Instance.AccountData, gain);
            AccountDataManager.Instance.SaveAccountData();
        }
    }
}
