/*
 * Takes a backup from one game and restores it over the store of another, first where that must
 * succeed and then where it must be refused. Backup() runs a short game to produce the list of
 * records, and the tests hand that list to PrefKeyCenter.RefreshAllPrefKey. The games share their
 * managers as singletons, so each one is disposed before the next starts.
 */
namespace Dusmere.Game.Tests;

using System.Collections.Generic;
using System.Linq;
using Dusmere.Engine;
using Xunit;

public sealed class BackupTests
{
    private static AccountDataManager Account => AccountDataManager.Instance;

    [Fact]
    public void A_backup_brings_an_account_to_another_device()
    {
        var backup = Backup();
        var store = new MemoryPreferenceStore();
        using (new AccountGame(store).Start())
        {
            Assert.True(PrefKeyCenter.RefreshAllPrefKey(backup));

            // The game runs on for a moment with the account it had.
            Account.AddStarDust(1, needTip: false, needFresh: false);
        }

        // Only a second start on the same store shows what was kept: had the running game written
        // its own account over the restored one, 777 would be gone.
        using var game = new AccountGame(store).Start();
        Assert.Equal(777, Account.GetStarDust());
        Assert.True(NewbieGuideManager.Instance.IsHasShowJobWarriorTip);
        Assert.Null(Account.FlipModeJob);
        Assert.Empty(SaveNotices.Instance.Take());
    }

    [Theory]
    [InlineData("AndroidTest_201912_Hero_Warrior")]
    [InlineData(PrefKeyCenter.KeyAccount)]
    [InlineData(null)]
    public void A_damaged_backup_or_a_full_disk_changes_nothing(string? damaged)
    {
        // Cuts eight characters off the one named record and leaves the others whole. With null no
        // entry is cut, so the full disk alone must cause the refusal.
        var backup = Backup().ConvertAll(info => info.KeyName == damaged ? info with { KeyValue = info.KeyValue[..^8] } : info);
        var store = damaged is null ? new FullDisk() : new MemoryPreferenceStore();
        using var game = new AccountGame(store).Start();
        game.Expect("The backup's record");
        var before = store.Entries.ToList();

        Assert.False(PrefKeyCenter.RefreshAllPrefKey(backup));

        Assert.Equal(before, store.Entries);
        Assert.Same(store, Preferences.Current);
    }

    private static List<PrefKeyInfo> Backup()
    {
        using var game = new AccountGame().Start();
        Account.AccountData.startDust = 777;
        Account.SaveAccountData();
        NewbieGuideManager.Instance.IsHasShowJobWarriorTip = true;
        return PrefKeyCenter.ReadAllPrefKey();
    }

    private sealed class FullDisk : MemoryPreferenceStore
    {
        public override bool Save() => false;
    }
}
