namespace Dusmere.Game;

using System;
using Dusmere.Data;

/// <summary>A talent lets a hero buy a rune for meteors before his first step.</summary>
internal static class StartRuneOffer
{
    private const int StartRuneSource = 23;

    private static PlayerData Run => PlayerData.Instance;

    private static int Price => ConfigureManager.Instance.defaultConfig.InitialRunePrice;

    public static void CheckInitialRune(Action then)
    {
        if (!JobDataIncrement.IsOpenStartRandomRune(Run.Job))
        {
            then();
            return;
        }

        if (RuneManager.Instance.GetConditionRunes(Run.Job.jobType, StartRuneSource, 1, true, true, null) is [int drawn, ..])
        {
            Run.Hero.InitialRune = drawn;
        }

        if (ConfigureManager.Instance.GetRuneConfig()?.ContainsKey(Run.Hero.InitialRune) != true)
        {
            then();
            return;
        }

        Ask("UITipBuyStartRune", Price.ToJobMeteorStr(Run.Job), Buy, then);
    }

    private static void Buy(Action then)
    {
        var account = AccountDataManager.Instance;
        if (JobDataExtern.GetMeteorNum(Run.Job) >= Price)
        {
            JobDataExtern.TryUseMeteor(Run.Job, Price);
            Give(then);
        }
        else if (AccountDataExtern.GetCommonMeteor(account.AccountData) < Price)
        {
            RunStage.Tip("UITipMeteorNotEnough");
            then();
        }
        else
        {
            Ask("UINotEnoughJobMeteor", JobDataRes.GetName(Run.Job), PayWithCommonMeteors, then);
        }
    }

    private static void PayWithCommonMeteors(Action then) => Give(() =>
    {
        // The account is stored apart from the run, so it pays last: closing the game in between must not cost the rune.
        then();
        AccountDataExtern.UseCommonMeteor(AccountDataManager.Instance.AccountData, Price);
        AccountDataManager.Instance.SaveAccountData();
    });

    private static void Give(Action then) => JobDataRune.EnSock(Run.Job, Run.Hero.InitialRune, true, then);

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
