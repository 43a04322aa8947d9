namespace Dusmere.Simulator;

using Dusmere.Data;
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
        }

        JobDataIO.SaveProgress(job);
    }
}
