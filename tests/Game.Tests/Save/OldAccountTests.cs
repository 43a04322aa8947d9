/*
 * Loads accounts from earlier play and checks that they carry on and receive what they are owed.
 * One test puts a stored account and run into a store and restarts a game on it; the other builds
 * an account with open debts and starts it twice on one store. In both, the store has to be filled
 * before the game reads it.
 */
namespace Dusmere.Game.Tests;

using System.Collections.Generic;
using Dusmere.Engine;
using Dusmere.Game.Tests.Run;
using Dusmere.ProtoConfig;
using Dusmere.QellData;
using Xunit;

public sealed class OldAccountTests
{
    private static AccountDataManager Account => AccountDataManager.Instance;

    [Fact]
    public void A_stored_account_and_its_run_go_on_in_every_later_version()
    {
        var store = new MemoryPreferenceStore();
        store.SetString(PrefKeyCenter.KeyAccount, StoredRecords.Account);
        store.SetString(PrefKeyCenter.KeyRolePre + Job_Type.Warrior, StoredRecords.Run);
        // The job's name becomes the end of the key, so the run must lie under the slot of its own
        // job to be found.
        using var game = new RunGame();
        game.Restart(store);
        game.Headless.Step();

        // A record that couldn't be read would leave a notice here, so an empty list means both
        // were accepted.
        Assert.Empty(SaveNotices.Instance.Take());
        Assert.Equal(
            (100, 22, 14),
            (Account.AccountData.startDust, Account.AccountData.unlockCards.Count, Account.AccountData.unlockMonsters.Count));
        Assert.Equal((2, 126, 110, 17), (RunGame.Run.currentChapter!.level, RunGame.Hero.hp, RunGame.Hero.coin, RunGame.Hero.cards.Count));
        Assert.NotNull(game.Headless.Visit);
    }

    [Fact]
    public void What_an_old_account_is_owed_is_paid_at_one_start_only()
    {
        var store = new MemoryPreferenceStore();
        store.SetString(PrefKeyCenter.KeyAccount, DataCenter.Serialize(new AccountData
        {
            Keys = { new StarBoxKeyInfo { keyNum = 2 }, new StarBoxKeyInfo { keyNum = 3 } },
            boxGetItemHistory = { 1011001 },
            shopItemHistory = { new ShopItemNote { id = 2 }, new ShopItemNote { id = 7 } },
            scoreDifficultyRewards = { 0, 40, 0, 0 },
            _achive = new AchiveList { completeArchivelist = { new AchiveData { id = 1, type = (int)ArchieveType.JobPassDiff } } },
        }));
        List<AccountNotice> notices = [];
        // Both rounds use the same store and expect the same numbers. A debt paid again at the
        // second start would raise them. The game is disposed at the end of each round, before the
        // next begins.
        for (int start = 0; start < 2; start++)
        {
            using var game = new AccountGame(store);
            game.Expect("can not found the item");
            // The tables and the listener are set before Start, so that payments and notices
            // during the start already meet them.
            AccountGame.Tables.achieveConfig[(int)ArchieveType.JobPassDiff] =
                new() { [1] = new Achievement { ID = 1, condition = 1, value = 2 } };
            AccountGame.Tables._clearningScore[(int)ScoreType.FirstPassDifficulty0] = new Score { starCoin = 9 };
            EventCenter.instance.AddListener<UIEventShowAccountNotice>(e => notices.Add(e.Notice));
            game.Start();

            Account.CheckJobdata();
            Account.ExecuteCompensate();

            var data = Account.AccountData;
            // The keys are the sum of the two old entries, 2 + 3 = 5, and the dust is the 9 that
            // the score table sets for the first difficulty.
            Assert.Equal((5, 9, 30 + 200, 2 + 1 + 10), (data.KeyNum, data.startDust, data.CommonMeteor, data.DarkMeteor));
            Assert.Equal([1011001, 1011002, 1011003], data.boxGetItemHistory);
            // The empty first place now holds the 9 that was paid, the 40 is kept, and the two
            // zeros at the end are gone.
            Assert.Equal([9, 40], data.scoreDifficultyRewards);
        }

        // The list is filled across both starts, so a notice repeated at the second would make it
        // longer.
        Assert.Equal([AccountNotice.CompensateForLoading, AccountNotice.ResetTalent, AccountNotice.CompensateForDepreciate], notices);
    }
}
