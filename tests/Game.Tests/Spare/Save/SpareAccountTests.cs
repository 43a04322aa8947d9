/*
 * These tests check what the account keeps between runs: free offers, passes with their remaining
 * time, old currencies and the star dust of a finished run. A test opens an AccountGame, sets its
 * clock and the few table rows the case depends on, calls the game code, and compares the stored
 * account or the returned numbers. The game code works through singletons such as
 * AccountDataManager.Instance, so the fixture must be opened before they are touched and is closed
 * by its using. Table values are set inside the tests, which makes the expected figures follow
 * from numbers visible here.
 */
namespace Dusmere.Game.Tests;

using System;
using System.Globalization;
using System.Linq;
using Dusmere.ProtoConfig;
using Dusmere.QellData;
using Xunit;

public sealed class SpareAccountTests
{
    /// <summary>
    /// Read from the singleton at each use instead of being kept in a field, so it yields whichever
    /// manager is current for the running test.
    /// </summary>
    private static AccountDataManager Account => AccountDataManager.Instance;

    [Fact]
    public void Free_offers_come_back_on_any_other_day()
    {
        using var game = new AccountGame().Start();
        AccountGame.Tables.defaultConfig.MaxADTimes = 2;
        game.Clock.Now = new DateTimeOffset(2026, 3, 20, 9, 0, 0, TimeSpan.FromHours(8));
        // With a limit of two, the first two tries succeed and the third is refused. The refusal
        // proves that the offers are used up before the clock moves.
        Assert.Equal([true, true, false], Enumerable.Range(0, 3).Select(_ => AccountDataExtern.TryUseFreeAd(Account.AccountData)));

        game.Clock.Now = game.Clock.Now.AddDays(21);
        Assert.Equal(2, AccountDataExtern.GetFreeAdNum(Account.AccountData));
    }

    // Each time after the first: "+" when the day's offer comes back, "-" when not.
    [Theory]
    [InlineData("2026-02-05 10:00,+2026-03-05 10:00")]
    [InlineData("2026-03-06 00:01,-2026-03-05 23:58,-2026-03-06 00:02,+2026-03-07 00:00")]
    [InlineData("2026-03-05 10:00,+2031-07-01 10:00,-2026-03-05 11:00,+2026-03-06 10:00")]
    public void Each_day_has_its_free_offer_once_whatever_the_clock_does(string times)
    {
        // The rows also move the clock backwards. In the second, an offer taken on 6 March is not
        // given again by returning to 5 March, and comes back on 7 March. In the third, a visit to
        // 2031 neither frees 5 March again nor blocks 6 March.
        using var game = new AccountGame().Start();
        AccountGame.Tables.defaultConfig.MaxADTimes = 1;
        foreach (string time in times.Split(','))
        {
            game.Clock.Now = new DateTimeOffset(
                DateTime.Parse(time.TrimStart('+', '-'), CultureInfo.InvariantCulture),
                TimeSpan.FromHours(8));
            // The first entry has no sign and starts with a digit, so it counts as an expected
            // success. The time stands on both sides of the comparison so that a failure names the
            // entry at which it happened.
            Assert.Equal((time, time[0] != '-'), (time, AccountDataExtern.TryUseFreeAd(Account.AccountData)));
        }
    }

    /// <summary>
    /// Whole days are shown as they are, and less than a day as hours times 100. Of 7 days, an age
    /// of 3 days 2 hours leaves 3 days 22 hours, shown as 3, while 6 days 21 hours leaves 3 hours,
    /// shown as 300. An overdue pass is negative: 2 days 5 hours too late gives -500, from the
    /// hours alone. A start in the future gives 0, as does a length of 14, and 999999 comes back
    /// uncounted.
    /// </summary>
    [Theory]
    [InlineData(7, "3.02:00", 3)]
    [InlineData(7, "6.21:00", 300)]
    [InlineData(7, "9.05:00", -500)]
    [InlineData(1, "0.01:00", 2300)]
    [InlineData(1, "-0.05:00", 0)]
    [InlineData(999999, "800.00:00", 999999)]
    [InlineData(14, "1.00:00", 0)]
    public void A_potion_shows_its_days_then_its_hours(int days, string age, int shown)
    {
        using var game = new AccountGame();
        // The start is stored as a Windows file time, so the age is subtracted from the test clock
        // first and the result converted. A negative age puts the start after now.
        var potion = new Potin { time = (game.Clock.Now - TimeSpan.Parse(age, CultureInfo.InvariantCulture)).ToFileTime() };
        Assert.Equal(shown, PotionDataExtern.RemainTime(potion, days));
    }

    [Fact]
    public void A_running_pass_is_neither_extended_nor_replaced()
    {
        using var game = new AccountGame().Start();
        // Type 1 is added first and is still running when the other calls arrive. The day pass
        // must keep type 1 afterwards, and UsePotion must still answer with it.
        Account.AddPotionData(1, PotionDataExtern.Day);
        Account.AddPotionData(2, PotionDataExtern.Day);
        Account.AddPotionData(1, PotionDataExtern.Forever);
        Account.AddExtraLife(1, PotionDataExtern.Day);

        Assert.Equal(1, Account.AccountData.potionDay!.type);
        Assert.Equal(1, Account.UsePotion());
        Assert.Equal([0, 0, 0, 0, 999999], Account.GetPotionInfo());
    }

    // Then: the notice's star dust, common, warrior's and dark meteors, and how many items stay in the histories.
    [Theory]
    [InlineData(100, "", "", "131 3 0 0 0")]
    [InlineData(0, "1,1,2,3", "", "1137 0 26 1 1")]
    [InlineData(0, "", "10009,10010,10011", "2100 48 0 0 0")]
    [InlineData(0, "", "10009,10010", "none 0 0 0 2")]
    public void Old_currencies_become_meteors_once(int starDust, string boxes, string items, string expected)
    {
        using var game = new AccountGame().Start();
        game.Expect("can not found the item");
        // Class "1" and class "9|1" both lead to meteors for the current hero, so a class list has
        // to be searched and not compared as a whole. Item 3 of the second row has no entry here.
        AccountGame.Tables._allItems[1] = new ProtoConfig.Item { id = 1, starBoxLv = 1, @class = "1" };
        AccountGame.Tables._allItems[2] = new ProtoConfig.Item { id = 2, starBoxLv = 2, @class = "9|1" };
        var data = Account.AccountData;
        (data.startDust, data.resurgenceCoin) = (starDust, 0);
        data.boxGetItemHistory.AddRange(boxes.ToIntList(','));
        data.itemHistory.AddRange(items.ToIntList(','));
        // Stays "none" unless the event is raised, which is how the last row shows that nothing
        // was converted: 10009 and 10010 without 10011 remain in the history, while the three
        // together are exchanged.
        string notice = "none";
        EventCenter.instance.AddListener<UIEventOldDataConverted>(e => notice = $"{e.StarDust}");

        OldIOSDataUpgrade.Instance.UpdateCurrency();
        // The second call must find nothing left to convert. If the old amounts survived the
        // first, the meteors would be added again and the first row would end with 6 common ones
        // instead of 3.
        OldIOSDataUpgrade.Instance.UpdateCurrency();

        int left = AccountDataExtern.GetAllItemHistory(data).Count;
        Assert.Equal(expected, $"{notice} {data.CommonMeteor} {Account.CurrentJob!.HoldMeteorNum} {data.DarkMeteor} {left}");
    }

    /// <summary>
    /// Three kills at 5 make 15, and the difficulty's addition of 0.5 makes that 22.5, counted as
    /// 22. Two cards at 4 make 8, without the addition. A normal win adds 6 and 7 for 43 in all; a
    /// lost run is paid just the 6, though its kills and cards are still reported; a flip win takes
    /// 22, 6 and 9 for 37 and counts no cards.
    /// </summary>
    [Theory]
    [InlineData(GameMode.NormalMode, true, 22 + 8 + 6 + 7, 8)]
    [InlineData(GameMode.NormalMode, false, 6, 8)]
    [InlineData(GameMode.FlipMode, true, 22 + 6 + 9, 0)]
    public void Star_dust_counts_by_outcome_and_mode(GameMode mode, bool isWin, int total, int cards)
    {
        using var game = new AccountGame().Start();
        game.Expect("NewCard [");
        var run = PlayerData.Instance;
        // Must come before the hero is changed below, because heroData is used there without a
        // null check.
        run.SetNormalData();
        Put(ScoreType.KillCreep, 5, calculateType: 0, isRewardAddition: 1);
        Put(ScoreType.GetCardCount, 4, calculateType: 0);
        Put(ScoreType.FirstGame, 6, calculateType: 2);
        Put(ScoreType.FirstPassDifficulty1, 7, calculateType: 0);
        Put(ScoreType.DayFirstPass, 9, calculateType: 0);
        AccountGame.Tables._allDifficulties[1] = new GameDifficulty { level = 1, RewardAddition = 0.5f };
        AccountGame.Tables.defaultConfig.FlipModeScoreCoeDiff = 2;
        run.heroData!.difficulty = 1;
        run.heroData.cards.AddRange([3, 4]);
        DataCenter.Instance.ChangeGameMode(mode);

        ScoreManager.Instance.CaculateReward(new ScoreData { monsterNum = 3 }, isWin, isRepop: false);

        Assert.Equal(total, ScoreManager.Instance.TotalDust);
        Assert.Equal(22, ScoreManager.Instance.GetDustNum(ScoreType.KillCreep));
        Assert.Equal(cards, ScoreManager.Instance.GetDustNum(ScoreType.GetCardCount));
        // Holds in all three rows, so the first game's score is stored for a lost run as well.
        Assert.Equal(6, Account.AccountData.firstGameScore);
    }

    /// <summary>
    /// Writes the row under the number of its type, replacing one already there. isRewardAddition
    /// decides whether the difficulty's addition applies, and of the rows above just KillCreep sets
    /// it.
    /// </summary>
    private static void Put(ScoreType type, int starCoin, int calculateType, int isRewardAddition = 0) =>
        AccountGame.Tables._clearningScore[(int)type] = new Score
        {
            id = (int)type,
            starCoin = starCoin,
            calculateType = calculateType,
            isRewardAddition = isRewardAddition,
        };
}
