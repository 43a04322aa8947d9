/*
 * Gives the real account its skins, unlocks, currencies and rewards. Two helpers decide how a
 * change is stored: Change runs an action and then saves the account, while ChangeJobs alters each
 * hero's record and saves that hero's progress. UnlockSkins and TakePassRewards use neither helper
 * and ask for no save here. Grant is the shared way to hand out an item.
 */
namespace Dusmere.Game;

using System;
using System.Collections.Generic;
using System.Linq;
using Dusmere.Data;
using Dusmere.Difficulty;
using Dusmere.Engine;
using Dusmere.QellData;

/// <summary>What the cheat panel does to the account. It is the real one, and it is saved.</summary>
public static class AccountCheats
{
    private const int GoldCard = 2000;
    private const int LevelsWithReward = 4;

    private static AccountDataManager Accounts => AccountDataManager.Instance;

    private static ConfigureManager Tables => ConfigureManager.Instance;

    /// <summary>Stored by the next save of the account.</summary>
    public static void UnlockSkins()
    {
        foreach (var skin in Tables.GetAllSkins().Values)
        {
            if (skin.TryGetUnlockItemId(out int id) && Grant(id))
            {
                Accounts.AccountData.boxGetItemHistory.Add(id);
            }
        }
    }

    public static void UnlockJobs() => ChangeJobs(static job => JobDataExtern.SetUnlock(job, true));

    public static void UnlockDifficulties() => ChangeJobs(JobDataExtern.UnlockAllDifficulty);

    /// <summary>
    /// Stored twice over: ChangeJobs saves each hero's progress, then Change saves the account.
    /// </summary>
    public static void UnlockTalents() => Change(static () => ChangeJobs(JobDataExtern.UnLockAllTalent));

    public static void UnlockBooks() => Change(Accounts.TestUnlockAllBook);

    public static void AddSkinStamps(int count) => Change(() => Accounts.AddSkinStamps(count));

    public static void AddMeteors(int count) => Change(() => AccountDataExtern.AddCommonMeteor(Accounts.AccountData, count));

    public static void AddDarkMeteors(int count) => Change(() => AccountDataExtern.AddDarkMeteor(Accounts.AccountData, count));

    public static void AddGoldCard() => Change(static () => Grant(GoldCard));

    /// <summary>The next check of the compensations pays this one again.</summary>
    public static void ForgetCompensation() =>
        Change(static () => Preferences.Current.SetInt(PrefKeyCenter.KeyPavCompensateFor14loadingBug, 0));

    public static void BeginNewDay() => Change(Accounts.ResetDailyOffers);

    public static void TakePassRewards()
    {
        foreach (var job in Records(Tables.GetAllJob().Values.Where(JobConfigureExtern.IsOpenJob)))
        {
            // Levels run from 0 to 3, less those in GetRewardDifficulty: with 0 and 2 taken, 1 and
            // 3 are paid. ToList settles the choice first, so that list may change during the
            // payments without upsetting the loop.
            foreach (int level in Enumerable.Range(0, LevelsWithReward).Except(job.GetRewardDifficulty).ToList())
            {
                DiffCultyManager.Instance.GetDiffReward(job, level);
            }
        }
    }

    /// <summary>
    /// A row without a record gives null, which OfType drops. The query is lazy: each record is
    /// fetched as the loop reaches it.
    /// </summary>
    private static IEnumerable<JobData> Records(IEnumerable<ProtoConfig.Job> rows) => rows.Select(Accounts.GetJob).OfType<JobData>();

    private static void ChangeJobs(Action<JobData> change)
    {
        foreach (var job in Records(Tables.GetAllJob().Values))
        {
            change(job);
            JobDataIO.SaveProgress(job);
        }
    }

    private static void Change(Action change)
    {
        change();
        Accounts.SaveAccountData();
    }

    /// <summary>
    /// An id that the item table lacks changes nothing and gives false, by which UnlockSkins keeps
    /// it out of boxGetItemHistory. Saving is left to the caller.
    /// </summary>
    private static bool Grant(int item)
    {
        if (!Tables.GetItems().ContainsKey(item))
        {
            return false;
        }

        Accounts.AddItem(item);
        Accounts.AccountData.itemHistory.Add(item);
        return true;
    }
}
