/*
 * Pays compensations and resets talents, each guarded by a mark that is 0 until the grant has been
 * made. Two grants keep their mark in the device's preferences and go through Once; the talent
 * reset and the shop refund keep theirs in the account, so they follow the account.
 * ExecuteCompensate may therefore be called repeatedly, and UI events tell the player of the
 * grants that have a notice.
 */
namespace Dusmere.Game;

using System;
using System.Linq;
using Dusmere.Engine;

/// <summary>One-time grants. The mark of each and what it grants reach the disk in the same save.</summary>
public sealed partial class AccountDataManager
{
    private static readonly int[] DepreciatedShopItems = [2, 7];

    /// <summary>Run each time the main menu closes.</summary>
    public void ExecuteCompensate()
    {
        var account = AccountData;
        Once(PrefKeyCenter.KeyPavCompensateDarkMeteor2, () => AccountDataExtern.AddDarkMeteor(account, 2));
        Once(PrefKeyCenter.KeyPavCompensateFor14loadingBug, () =>
        {
            AccountDataExtern.AddDarkMeteor(account, 1);
            AccountDataExtern.AddCommonMeteor(account, 30);
            Tell(new UIEventShowAccountNotice(AccountNotice.CompensateForLoading, 30, 1));
        });

        // Jobs without a run are passed over, and each run is stored on its own because it is a
        // record apart from the account.
        if (account.HasPopTipResetTalent == 0)
        {
            account.HasPopTipResetTalent = 1;
            foreach (int jobType in Tables.GetAllJob().Keys)
            {
                if (GetJob(jobType) is { } run)
                {
                    JobDataIncrement.ResetAllTalentAndIncrement(run);
                    JobDataIO.SaveProgress(run);
                }
            }

            SaveAccountData();
            Tell(new UIEventShowAccountNotice(AccountNotice.ResetTalent));
        }

        if (account.HasCheckCompensateForDepreciate == 0)
        {
            account.HasCheckCompensateForDepreciate = 1;
            // Counts shop ids, not purchases: item 2 bought twice counts once. With both ids in
            // the history the refund is 200 common and 10 dark meteors. Without any, the mark
            // waits for the next account save, and repeating the check until then costs nothing.
            int bought = DepreciatedShopItems.Count(id => account.shopItemHistory.Exists(note => note.id == id));
            if (bought > 0)
            {
                AccountDataExtern.AddCommonMeteor(account, 100 * bought);
                AccountDataExtern.AddDarkMeteor(account, 5 * bought);
                SaveAccountData();
                Tell(new UIEventShowAccountNotice(AccountNotice.CompensateForDepreciate, 100 * bought, 5 * bought));
            }
        }
    }

    /// <summary>Grants what the preference flag guards, unless this device has had it.</summary>
    internal void Once(string flag, Action grant)
    {
        // The flag is set before the grant runs, so a grant that throws halfway is not paid a
        // second time.
        if (Preferences.Current.GetInt(flag) == 0)
        {
            Preferences.Current.SetInt(flag, 1);
            grant();
            SaveAccountData();
        }
    }

    private static void Tell(UIEventShowAccountNotice notice) => EventCenter.instance.Raise(notice);
}
