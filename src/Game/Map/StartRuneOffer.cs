namespace Dusmere.Game;

using System;
using Dusmere.Data;
using Dusmere.QellData;

/// <summary>A talent lets a hero buy a rune for meteors before his first step.</summary>
internal static class StartRuneOffer
{
    private const int StartRuneSource = 23;

    private static PlayerData Run => PlayerData.Instance;

    /// <summary>The hero's own record, which holds his meteors: challenge and flip mode play with a copy of it.</summary>
    private static JobData Purse => AccountDataManager.Instance.GetJob(Run.Job.jobType) ?? Run.Job;

    private static int Price => ConfigureManager.Instance.defaultConfig.InitialRunePrice;

    public static void CheckInitialRune(Action then)
    {
        if (!JobDataIncrement.IsOpenStartRandomRune(Run.Job))
        {
            then();
            return;
        }

        if (RuneManager.Instance.GetConditionRunes(Run.Job.jobType, StartRuneSource, 1, true, true, null) is not [int rune, ..])
        {
            then();
            return;
        }

        Ask("UITipBuyStartRune", Price.ToJobMeteorStr(Run.Job), done => Buy(rune, done), then);
    }

    /// <summary>Meteors lie outside of what going back in time restores; so a purchase that it has undone is paid back.</summary>
    public static void RefundIfUndone(HeroData before)
    {
        if (before.InitialRune != Run.Hero.InitialRune)
        {
            JobDataExtern.AddMeteor(Purse, Price, checkLimit: false);
            JobDataIO.SaveProgress(Purse);
        }
    }

    private static void Buy(int rune, Action then)
    {
        var account = AccountDataManager.Instance;
        if (JobDataExtern.GetMeteorNum(Purse) >= Price)
        {
            JobDataExtern.TryUseMeteor(Purse, Price);
            Give(rune, () =>
            {
                // Where the run is a copy, the purse is stored apart from it, and so last, like the account below.
                then();
                JobDataIO.SaveProgress(Purse);
            });
        }
        else if (AccountDataExtern.GetCommonMeteor(account.AccountData) < Price)
        {
            RunStage.Tip("UITipMeteorNotEnough");
            then();
        }
        else
        {
            Ask("UINotEnoughJobMeteor", JobDataRes.GetName(Run.Job), done => PayWithCommonMeteors(rune, done), then);
        }
    }

    private static void PayWithCommonMeteors(int rune, Action then) => Give(rune, () =>
    {
        // The account is stored apart from the run, so it pays last: closing the game in between must not cost the rune.
        then();
        AccountDataExtern.UseCommonMeteor(AccountDataManager.Instance.AccountData, Price);
        AccountDataManager.Instance.SaveAccountData();
    });

    private static void Give(int rune, Action then)
    {
        Run.Hero.InitialRune = rune;
        JobDataRune.EnSock(Run.Job, rune, true, then);
    }

    private static void Ask(string titleKey, string argument, Action<Action> yes, Action then)
    {
        bool isWanted = false;
        new Question(titleKey, "", yes: () => isWanted = true) { Arguments = [argument] }.Ask(() =>
        {
            if (isWanted)
            {
                yes(then);
            }
            else
            {
                then();
            }
        });
    }
}
