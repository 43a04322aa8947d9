/*
 * Tests the rules of buying and drawing directly on the managers, with no scene. AccountGame
 * supplies the account, the tables and a clock that can be moved, and each test adds just the rows
 * it needs. The constructor creates one item, Spark, that adds one common meteor whenever it is
 * given, so CommonMeteor serves as a counter of what was handed out. Tests that concern a daily
 * limit move the clock on by a day.
 */
namespace Dusmere.Game.Tests.Campsite;

using System;
using System.Collections.Generic;
using System.Linq;
using Dusmere.InAppPurchase;
using Dusmere.ProtoConfig;
using Dusmere.QellData;
using Xunit;

/// <summary>Shop, boxes, wheel and costumes without a screen, on a handful of rows.</summary>
public sealed class ShopRulesTests : IDisposable
{
    private const int Spark = 900;

    private readonly AccountGame game = new AccountGame().Start();

    public ShopRulesTests()
    {
        AccountGame.AddItemRow(Spark, "AddMeteor", "1");
        // Spark is also what boxes and the wheel give when nothing new is left.
        Tables.defaultConfig.RepeatedlyItemID = Spark;
        Shop.Init();
    }

    private static ConfigureManager Tables => AccountGame.Tables;

    private static AccountData Account => AccountGame.Account.AccountData;

    private static ShopItemManager Shop => ShopItemManager.Instance;

    public void Dispose() => game.Dispose();

    /// <summary>
    /// At full price 149 dust pays 10, 20, 40 and 40. The 39 left can't pay another 40, so the
    /// fifth purchase takes nothing. The last price of a list repeats: in the discount row 8 is
    /// followed by 15 each time. Only the window that opens at eleven is in force; the one from
    /// twelve leaves the normal prices.
    /// </summary>
    [Theory]
    [InlineData("", "", new[] { 10, 20, 40, 40, 0 })]
    [InlineData("2026-3-5-11-0-0;2026-3-5-13-0-0", "8折", new[] { 8, 15, 15, 15, 15 })]
    [InlineData("2026-3-5-12-0-0;2026-3-5-13-0-0", "", new[] { 10, 20, 40, 40, 0 })]
    public void Prices_climb_by_the_list_and_what_cannot_be_paid_is_not_given(string discount, string rate, int[] paid)
    {
        var row = Row(new() { id = 1, price = "10;20;40", priceAfterDiscountRmb = "8;15", DiscountTime = discount });
        NetworkTimeManager.Instance.RefreshNowNetTimeOpenStarShop();
        Account.startDust = 149;
        Assert.Equal(rate, row.GetDiscountRate());
        foreach (int price in paid)
        {
            (int dust, int sparks) = (Account.startDust, Account.CommonMeteor);
            Shop.BuyShopItem(1, true);
            // Sign turns a paid price into 1 and a refused purchase into 0, so a Spark must come
            // exactly when dust was taken.
            Assert.Equal((dust - price, sparks + Math.Sign(price)), (Account.startDust, Account.CommonMeteor));
        }
    }

    [Fact]
    public void A_gift_is_given_once_a_day_and_a_sold_out_entry_takes_no_money()
    {
        Row(new() { id = 1, type = 2, appearType = 3 });
        Row(new() { id = 2, price = "10", isGet = 1 });
        Account.startDust = 50;
        // Both entries are asked for twice. The gift gives one Spark and the sale one more, for 10
        // of the 50 dust; neither second call gives or takes anything.
        Array.ForEach([1, 1, 2, 2], id => Shop.BuyShopItem(id, true));
        Assert.Equal((2, 40, false), (Account.CommonMeteor, Account.startDust, Shop.HasGiftToTake()));

        game.Clock.Now += TimeSpan.FromDays(1);
        // The new day has to be applied to the account after the clock is moved, before the gift
        // is looked for again.
        AccountGame.Account.ReFreshDayFirstReward();
        Assert.True(Shop.HasGiftToTake());
    }

    [Fact]
    public void The_stall_lists_only_what_the_account_has_opened()
    {
        Row(new() { id = 1, isGet = 1, otherShopItemControl = "7|8" });
        Row(new() { id = 2, isGet = 1, otherShopItemControl = "8|9" });
        // One met condition is enough: this row is offered although 6 is not owned, while row 4
        // asks for 6 alone and is left out.
        Row(new() { id = 3, OnListCondition = $"{Spark}|-1|6" });
        Row(new() { id = 4, OnListCondition = "6" });
        Row(new() { id = 5, isNeedPassDiff1 = 2 });
        Array.ForEach([7, 8, 9], id => Row(new() { id = id }));
        Account.itemHistory.Add(Spark);
        Assert.Equal([1, 2, 3, 9], Shop.GetOffers().Select(static offer => offer.Config.id));
    }

    [Fact]
    public void Views_wait_for_the_camp_and_come_one_by_one_past_those_that_are_dropped()
    {
        Row(new() { id = 1, isGet = 1 });
        Row(new() { id = 2, isGet = 2 });
        Tables._allItems[Spark].isPutInBag = 1;
        var shown = new List<UIEventShowGainedItems>();
        EventCenter.instance.AddListener<UIEventShowGainedItems>(shown.Add);
        // Nothing may be shown while CanPopBuyItemView is still false, so the views of these calls
        // have to wait.
        Array.ForEach([1, 2, 1], id => Shop.AddShopItem(id, true, 1));
        Assert.Empty(shown);

        Shop.CanPopBuyItemView = true;
        Shop.CheckBuyItemView();
        // AfterShown is what brings the next view. Three additions end in two views, so the one
        // that is dropped must not block the queue. HasItem is empty in the first view and holds
        // Spark in the second, when the item is already owned.
        Assert.Single(shown).AfterShown();
        Assert.Equal([[], [Spark]], shown.Select(static e => e.View.HasItem));
    }

    [Fact]
    public void A_box_gives_each_of_its_items_once_the_promised_one_first_and_then_sparks()
    {
        foreach (var (id, jobs, level) in new[] { (11, "1", 1), (12, "1|3", 1), (13, "1", 1), (14, "3", 1), (15, "1", 2) })
        {
            Tables._allItems[id] = new() { id = id, function = "", isStarBoxItem = 1, @class = jobs, starBoxLv = level, weight = 5 };
        }

        // Job 1 is promised item 13 and job 3 item 14, so these come first.
        Tables.defaultConfig.StarBoxCertainlyLoot = "3;0;14|1;0;13";
        Array.ForEach([1, 1, 1, 1, 3, 3], StarBoxManager.CreateStarBox);
        var given = Account.boxGetItemHistory;
        // Job 1 can draw 11, 12 and 13 at level 1, so its fourth box gives a Spark. Item 12 also
        // belongs to job 3 but has already been given, which leaves only 14 before the next Spark.
        // Items 11 and 12 are sorted because their order is left to chance.
        Assert.Equal([13, 11, 12, Spark, 14, Spark], [given[0], .. given[1..3].Order(), .. given[3..]]);
        Assert.False(StarBoxLogicManager.Instance.IsAllBoxOwned());

        // Having 15 in itemHistory does not count as having drawn it from a box: it is still given
        // once, and only then does the Spark follow.
        Account.itemHistory.Add(15);
        Assert.Equal(15, StarBoxLogicManager.Instance.GetNewBoxID(1, 2, KeyType.NormalKey));
        Assert.Equal(Spark, StarBoxLogicManager.Instance.GetNewBoxID(1, 2, KeyType.MagicKey));
        Assert.True(StarBoxLogicManager.Instance.IsAllBoxOwned());
    }

    [Fact]
    public void The_wheel_turns_twenty_times_a_day_and_a_list_gives_each_prize_once()
    {
        Array.ForEach([21, 22], static id => AccountGame.AddItemRow(id, ""));
        for (int id = 1; id <= Turntable.SectorCount; id++)
        {
            // Row 8 outweighs the seven others by 1000 to 7, so its short list is used up within
            // the day's spins. After 21 and 22 it falls back on Spark.
            Tables.AdAwardConfig[id] = id == 8
                ? new AdAward { id = id, getItem = "21;22", isDynamicReward = 1, fakerRewardId = Spark, probability = 1000 }
                : new AdAward { id = id, getItem = $"{Spark}", probability = 1 };
        }

        // Spins beyond the daily limit return null, which OfType drops, so 25 tries leave 20
        // prizes. Two of them are 21 and 22 and the other 18 are Sparks, one meteor each. Sector
        // counts from zero, which makes row 8 sector 7.
        var prizes = Enumerable.Range(0, 25).Select(static _ => Turntable.Spin()).OfType<WheelPrize>().ToList();
        Assert.Equal([21, 22], prizes.Where(static prize => prize.Sector == 7).Select(static prize => prize.Item.id));
        Assert.Equal((20, 18), (prizes.Count, Account.CommonMeteor));

        game.Clock.Now += TimeSpan.FromDays(1);
        Assert.NotNull(Turntable.Spin());
    }

    [Fact]
    public void The_pointer_ends_in_the_middle_of_its_sector_from_wherever_it_starts()
    {
        foreach (float from in WheelMotion.Middles)
        {
            for (int sector = 0; sector < Turntable.SectorCount; sector++)
            {
                var motion = new WheelMotion(from, sector);
                // The remainder measures the distance to the nearest whole turn, so extra rounds
                // don't matter: 725 against 5 degrees gives 0. Asking five seconds after the end
                // also shows that the pointer stays where it stopped.
                Assert.Equal(0, Math.IEEERemainder(motion.AngleAt(motion.Duration + 5) - WheelMotion.Middles[sector], 360), 0.01);
            }
        }
    }

    [Fact]
    public void A_costume_is_paid_once_and_worn_only_when_owned()
    {
        AccountGame.AddItemRow(61, "");
        var skin = new Skin { ID = 12, heroSkinType = 1, condition = "61", isCanPurchase = 1, price = 60 };
        var job = AccountGame.Account.GetJob(Job_Type.Warrior)!;
        Account.skinStamps = 59;
        Assert.Equal((false, false, 0), (skin.BuySkin(), skin.Wear(job), job.skinId));

        Account.skinStamps = 120;
        // The tuple is evaluated from left to right, so the second purchase meets a skin already
        // owned. It is refused without payment, and 60 of the 120 stamps remain.
        Assert.Equal((true, false, true), (skin.BuySkin(), skin.BuySkin(), skin.Wear(job)));
        Assert.Equal((60, 12), (Account.skinStamps, job.skinId));
    }

    private static NewShopItem Row(NewShopItem row)
    {
        (row.getItemID, row.isNeedShow, row.shopOrder) = ($"{Spark}", 1, row.id);
        return Tables.GetNewShopItems()[row.id] = row;
    }
}
