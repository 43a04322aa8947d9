namespace Dusmere.Simulator;

using System.Linq;
using Dusmere.Data;
using Dusmere.Difficulty;
using Dusmere.Engine;
using Dusmere.Game;
using Dusmere.ProtoConfig;

/// <summary>The account on which a simulated run is played.</summary>
internal static class Accounts
{
    /// <summary>Starts the current game on a new account, gives it what the options say, and begins the run.</summary>
    public static void BeginRun(Options options, int seed)
    {
        Open(options, seed);
        RunRoads.Begin((Job_Type)options.Job, options.Difficulty, options.Mode);
    }

    public static void Open(Options options, int seed)
    {
        GlobalRandom.Current.Seed(seed);
        HeadlessRun.StartGame();
        var account = AccountDataManager.Instance;
        var job = account.GetJob(options.Job)!;
        JobDataExtern.SetUnlock(job, true);
        if (options.IsAccountFull)
        {
            JobDataExtern.UnLockAllTalent(job);

            // Cards, runes and affixes that must be opened each name an item.
            account.AccountData.LootByItemId.AddRange(ConfigureManager.Instance.GetItems().Keys);
            account.AccountData.itemHistory.AddRange(ConfigureManager.Instance.GetItems().Keys);
            JobDataIncrement.CheckElementAffix(job);
        }

        if (options.SeeksLastPage)
        {
            job.PassDiffuculty.Add(options.Difficulty);

            // Else the next start would pay for it, and open cards that this one doesn't have.
            if (!DiffCultyManager.Instance.IsGetDiffReward(job, options.Difficulty))
            {
                DiffCultyManager.Instance.GetDiffReward(job, options.Difficulty);
            }
        }

        JobDataIO.SaveProgress(job);
    }

    /// <summary>Opens all heroes, difficulties and houses of the current account, and fills its purses.</summary>
    public static void Enrich()
    {
        var accounts = AccountDataManager.Instance;
        foreach (var job in OfferedJobs.All.Select(hero => accounts.GetJob(hero.Job)!))
        {
            JobDataExtern.SetUnlock(job, true);
            job.PassDiffuculty.AddRange([0, 1, 2]);
            (job.curCouldChoseMaxDifficultyLv, job.HoldMeteorNum) = (3, 2000);
            JobDataIO.SaveProgress(job);
        }

        var account = accounts.AccountData;
        (account.startDust, account.CommonMeteor, account.DarkMeteor, account.skinStamps) = (5000, 2000, 200, 200);
        (account.KeyNum, account.MagicKey, account.resurgenceCoin, account.passAllChapterNum) = (5, 5, 5, 18);
        accounts.SaveAccountData();
    }
}
