/*
 * Opens camp and run windows from named samples and drives them with short scripts of taps and
 * waits, then checks the account, the saved job data and the texts on screen. Open sets up the
 * stage a sample asks for before opening it; tests that need no window start from PlayedGame.On.
 * Tests that may begin or end a run first put an InstantRunStage in RunStage.Current. Amounts and
 * ids that an action will change are read before it.
 */
namespace Dusmere.Game.Tests.Campsite;

using System.Linq;
using Dusmere.Data;
using Dusmere.Engine;
using Dusmere.Game.Tests.App;
using Dusmere.ProtoConfig;
using Dusmere.QellData;
using Xunit;

/// <summary>The camp's windows that no flow opens, played from their samples.</summary>
public sealed class SpareCampTests
{
    /// <summary>
    /// Looked up anew at each use, like the two below it, so a test reads the account of the game
    /// it has just opened.
    /// </summary>
    private static AccountDataManager Accounts => AccountDataManager.Instance;

    private static AccountData Account => Accounts.AccountData;

    private static JobData Warrior => Accounts.GetJob(Job_Type.Warrior)!;

    [Fact]
    public void A_paged_book_keeps_its_page_shows_only_what_was_met_and_forgets_what_was_new()
    {
        using var game = Open("UIMonsterBookPanel");
        int last = PagedBook.TabsOf(BookType.MonsterBook)[0].Entries.Count - 1;
        // Eight entries fill a page. With 20 entries last is 19, so 19 / 8 = 2 taps lead down to
        // page "3/", where the last one is Entry3.
        string lastPage = $"{(last / 8) + 1}/";
        Assert.False(InputScript.Find("PageUpBtn")!.Get<Button>()!.Interactable);
        game.Play("tap Entry0\nuntil ItemView\nkey Escape\nwait 0.5"
            + string.Concat(Enumerable.Repeat("\ntap PageDownBtn\nwait 0.5", last / 8)));
        Assert.StartsWith(lastPage, PlayedGame.TextOf("PageNum"));
        // The last entry stands for something not yet met, so a click on it must open no view,
        // unlike Entry0 above.
        game.Click(InputScript.PlaceOf(InputScript.Find($"Entry{last % 8}")!)!.Value);
        Assert.False(PlayedGame.Shows("ItemView"));

        // Going to the cards and back keeps the page and clears the new marks of both tabs. The
        // runes keep theirs, as their tab has not been opened yet.
        game.Play("tap BtnCards\nwait 0.5\ntap BtnMonsters\nwait 0.5");
        Assert.StartsWith(lastPage, PlayedGame.TextOf("PageNum"));
        Assert.DoesNotContain(Account.unlockMonsters.Concat(Account.unlockCards), static entry => entry.isNew != 0);
        Assert.Contains(Account.unlockRunes, static entry => entry.isNew != 0);

        game.Play("tap BtnAwards\nwait 0.5\ntap BtnClose\nwait 0.5");
        Assert.DoesNotContain(Account.unlockRunes, static entry => entry.isNew != 0);
    }

    [Theory]
    [InlineData("UIAchivement", "")]
    [InlineData("NewUIAchievement", "tap Tabs/Complete\nwait 0.5\n")]
    public void A_paid_tablet_makes_room_for_the_next_one(string window, string way)
    {
        using var game = Open(window);
        // Summed before the first tap, because each payment changes which achievements are still
        // due.
        int due = AchievementManager.Instance.GetComplete().Sum(static entry => AchiveExtern.GetConfig(entry)!.starCoin);
        int before = Account.CommonMeteor;
        // The same place is tapped three times: a paid tablet leaves the list and the next one
        // moves up to Entry0. Only if all the completed ones were paid does the balance rise by
        // the whole sum.
        game.Play(way + string.Concat(Enumerable.Repeat("tap Entry0\nwait 0.5\n", 3)));
        Assert.Equal(before + due, Account.CommonMeteor);
    }

    [Theory]
    [InlineData("UIDifficultyNew", "tap BtnLeft", 1)]
    [InlineData("UIDifficultyNew", "tap BtnRight", null)]
    [InlineData("UISelectDifficulty", "tap Level2/BG", 2)]
    public void Only_a_level_that_was_reached_begins(string window, string choice, int? level)
    {
        using var game = Open(window);
        RunStage.Current = new InstantRunStage();
        game.Play($"{choice}\nwait 0.5\ntap BtnEnter\nwait 0.1");
        // No NextMap means that no run began, which a null level stands for; otherwise the hero's
        // difficulty must be the level chosen.
        Assert.Equal(level, ((InstantRunStage)RunStage.Current).NextMap is null ? null : Warrior._hero!.difficulty);
    }

    [Theory]
    [InlineData("UIClearningSucceed", "", "MenuBtn", true)]
    [InlineData("LostRunSettled", "", "MenuBtn", false)]
    [InlineData("UIClearningPanel", "tap MenuBtn\nwait 3.3", "CancelProcessBtn", false)]
    public void A_bill_is_paid_once_and_ends_the_run(string window, string way, string button, bool isPassed)
    {
        using var game = Open(window);
        RunStage.Current = new InstantRunStage();
        int before = Accounts.GetStarDust();
        game.Play("wait 0.1\n" + way);
        // The second click must not pay again: the gain is compared with the single amount on the
        // bill, and a double payment would be twice that.
        game.DoubleClick(button);

        Assert.True(Accounts.GetStarDust() > before);
        Assert.Equal((Accounts.GetStarDust() - before).ToDustStr(), PlayedGame.TextOf("Final/Dust"));
        // Read back from storage, so the end of the run must have been saved and not just noted in
        // memory.
        Assert.False(RunRoads.CanContinue(JobDataIO.ReadJobData(Job_Type.Warrior)));
        Assert.Equal(isPassed, Warrior.PassDiffuculty.Contains(0));
    }

    [Fact]
    public void The_lines_of_a_bill_add_up_and_its_film_cannot_be_skipped_the_first_time()
    {
        using var game = PlayedGame.On(SampleStage.Run);
        PlayerData.Instance.Hero.difficulty = 3;
        var bill = new DustSettlement(new ScoreData { monsterNum = 9, bossNum = 2 }, new Chapter { id = 2 }, isWin: true, isRepop: true);
        int sum = bill.Lines.Sum(static line => line.Dust);
        // The total is the sum of the lines times 1.2 with the fraction cut off: 101 would give
        // 121.
        Assert.Equal((int)(1.2f * sum), bill.FinalGain);

        WindowSamples.Find("UIClearningSucceed")!.Open();
        game.Play("wait 0.5\ntap MenuBtn\nuntil UIEndGameMovie");
        Assert.False(PlayedGame.Windows.Find<UIEndGameMovie>()!.CanJump);
        Assert.Equal(1, Account.hasSeeGoodEnd);
    }

    /// <summary>
    /// With nine rewards the fee of 50 is due, so 49 is refused and left untouched, while 50 is
    /// taken down to 0. The tenth reward makes the entry free, and 49 stays 49.
    /// </summary>
    [Theory]
    [InlineData(9, 49, false, 49)]
    [InlineData(9, 50, true, 0)]
    [InlineData(10, 49, true, 49)]
    public void Another_challenge_costs_its_fee_until_ten_rewards_are_won(int rewards, int held, bool begins, int left)
    {
        using var game = PlayedGame.On(SampleStage.Run);
        RunStage.Current = new InstantRunStage();
        ConfigureManager.Instance.defaultConfig.ChallengeModeEnterCost = 50;
        Warrior.challengeAwardIdList.AddRange(Enumerable.Range(1, rewards));
        Account.startDust = held;
        // Tuple parts are evaluated from left to right, so the dust is read after TryAgain has
        // taken its fee.
        Assert.Equal((begins, left), (ChallengeEnd.TryAgain(), Account.startDust));
        Assert.Equal(begins, DataCenter.Instance.IsChanllengeMode());
    }

    [Fact]
    public void Keys_are_bought_and_spent_and_a_review_pays_once()
    {
        using var game = Open("UIOpenBoxPanel");
        game.Play("tap BntOpenBox\nuntil UIStarBoxItem\nwait 0.5\ntap BtnOK\nwait 0.5");
        Assert.EndsWith(" 1/6", PlayedGame.TextOf("Keys/Warrior/Collected"));
        game.Play("tap BtnBuyKey\nwait 0.5\ntap BtnAdd\nwait 0.5\ntap BuyBtn\nwait 0.5\ntap BtnRevert\nwait 0.5");
        Assert.Equal(("4", 1240), (PlayedGame.TextOf("HeldKeys/Count"), Account.startDust));

        // With one plain key left the advanced box is opened by the magic key, and KeyNum must
        // still be 1 afterwards.
        Account.KeyNum = 1;
        game.Play("tap BtnSpecialBox\nuntil DescPanel\nwait 0.5\ntap DescPanel\nwait 0.5\n"
            + "tap BntOpenBox\nwait 0.5\ntap BtnOpenBoxByMagicKey\nwait 0.5");
        Assert.Equal((1, 1), (Account.KeyNum, Account.MagicKey));
        Assert.False(KeyBoxes.Visit(StarBoxLogicManager.AdvancedLevel));

        // The first call pays and the second is refused, so the dust rises by 800 just once, from
        // 1240 to 2040.
        Assert.Equal((true, false), (KeyBoxes.TryTakeReviewReward(), KeyBoxes.TryTakeReviewReward()));
        Assert.Equal(2040, Account.startDust);
    }

    [Fact]
    public void The_costume_comes_once_when_enough_of_every_hero_is_collected()
    {
        using var game = Open("UIOpenBoxPanel");
        // Set before the first try, which fails with only item 6111 in the history. One box for
        // the Alchemist then meets the condition, and the costume can be taken a single time.
        ConfigureManager.Instance.defaultConfig.ConditionOfWarriorSkin001 = "1;0;0;0;0;1";
        Account.itemHistory.Add(6111);
        Assert.False(KeyBoxes.TryTakeSkin());
        Assert.NotNull(KeyBoxes.Open((int)Job_Type.Alchemist, StarBoxLogicManager.NormalLevel, KeyType.NormalKey));
        Assert.Equal((true, false), (KeyBoxes.TryTakeSkin(), KeyBoxes.TryTakeSkin()));
    }

    [Fact]
    public void An_inherited_rune_is_saved_and_listing_enters_nothing_twice()
    {
        using var game = Open("UIShowInherit");
        int rune = PlayedGame.Windows.Find<UIShowInherit>()!.AllRunes[0].id;
        game.Play("tap Entry0\nwait 0.5\ntap SelectBtn\nwait 0.5");
        // The choice is read from storage, which shows that selecting a rune saves the job.
        Assert.Equal(rune, JobDataIO.ReadJobData(Job_Type.Warrior)!.InheritRune);
        Assert.Distinct(Account.InheritRunes.Select(static entry => entry.id));
        // Listing the runes again must neither add an entry twice nor mark one as new.
        Assert.DoesNotContain(Inheritance.GeneratorDataRune(Warrior.jobType), static entry => entry.New != 0);
    }

    [Theory]
    [InlineData("tap Second/Btn", true)]
    [InlineData("tap BtnClose\nwait 0.5\ntap BtnOK", false)]
    public void The_cards_of_the_bosses_are_offered_once(string answer, bool takes)
    {
        using var game = Open("UIInhertCardPanel");
        // The second offer has index 1. It is read before the answer, since taking and declining
        // both empty the list.
        int card = Warrior.cardRewardRandomResult[1];
        game.Play($"wait 3\n{answer}\nwait 0.5");
        Assert.Equal(takes ? card : 0, Warrior.InheritCard);
        Assert.Empty(Warrior.cardRewardRandomResult);
        Assert.Equal(0, PlayedGame.Windows.Count);
    }

    [Fact]
    public void An_offer_of_coins_is_handed_to_the_opener_and_owned_buildings_come_first()
    {
        using var game = Open("UIBuyLifePanel");
        int chosen = 0;
        // The window only hands over the chosen offer; what happens with it is left to the
        // opener's callback.
        PlayedGame.Windows.Find<UIBuyLifePanel>()!.OnBuy = offer => chosen = offer.Config.id;
        game.Play("tap Five/BtnBuy\nwait 0.1");
        Assert.Equal((21, 450.ToDustStr()), (chosen, PlayedGame.TextOf("Five/BtnBuy/Text")));

        // Owning 403 moves it to the front, while 401 and 402 keep their order behind it.
        Account.boxGetItemHistory.Add(403);
        Assert.Equal([403, 401, 402], MapBonuses.All().Select(static bonus => bonus.Item.id));
    }

    [Fact]
    public void A_paged_book_is_shut_by_its_own_button_and_opens_again_at_its_page()
    {
        using var game = Open("UICardBookPanel");
        game.Play("tap PageDownBtn\nwait 0.5\ntap BtnShut\ngone PageNum");
        Assert.DoesNotContain(Account.unlockCards, static entry => entry.isNew != 0);
        // The page outlives the window: the book was shut on page 2 and a new opening starts
        // there.
        game.Play("wait 0.5\ntap BtnCards\nuntil PageNum");
        Assert.StartsWith("2/", PlayedGame.TextOf("PageNum"));
    }

    [Fact]
    public void The_list_of_all_cards_keeps_to_one_kind_until_its_button_is_pressed_again()
    {
        using var game = Open("UICardCollectionList");
        var cards = ConfigureManager.Instance.GetAllCard()!.Values;
        // The first tap on BtnCommon narrows the list to cards of cardBookType 0 and the second
        // lifts that again. The first entry is therefore a common card in round one and the first
        // card of all in round two.
        foreach (var first in new[] { cards.First(static card => card.cardBookType == 0), cards.First() })
        {
            game.Play("tap BtnCommon\nwait 0.5\ntap Entry0\nwait 0.5");
            Assert.Equal(first.id, PlayedGame.Windows.Find<UICardDetailPanel>()!.cardContainer.Child(0).Get<CardItem>()!._thiscardID);
            game.Play("key Escape\nwait 0.5");
        }
    }

    [Fact]
    public void Only_a_rare_find_offers_to_be_shared()
    {
        using var game = Open("SharedTreasure");
        var find = PlayedGame.Windows.Find<UIStarBox>()!.Revealed;
        game.Play("tap ShareButton\nuntil UIShare\ngone UIShare");
        // The same view is used again for an ordinary find, so the share button shown for the rare
        // one has to disappear.
        find.Show(StarBoxLogicManager.Instance.GetContents((int)Job_Type.Warrior)[0]);
        find.ExcuteButton();
        Assert.False(PlayedGame.Shows("ShareButton"));
    }

    [Fact]
    public void A_changed_start_card_is_shown_beside_the_old_one_and_a_refund_closes_the_window()
    {
        using var game = Open("ChangedStartCard");
        var window = PlayedGame.Windows.Find<UIStarBoxItem>()!;
        Assert.Equal([101, 102], [window.LastCardContainer._thiscardID, window.NextCardContainer._thiscardID]);
        // The refresh after a refund is called directly, and the window must close by itself
        // without a tap.
        window.DelayFresh();
        game.Play("gone UIStarBoxItem 1");
    }

    [Fact]
    public void An_advanced_box_repeats_itself_for_plain_keys_but_never_for_a_magic_one()
    {
        using var game = Open("UIOpenBoxPanel");
        var items = StarBoxLogicManager.Instance.GetContents((int)Job_Type.Warrior)[..2];
        // The slice is a new list of the same item objects, so this changes the level in the box's
        // own contents and leaves two known items to draw.
        items.ForEach(static item => item.starBoxLv = StarBoxLogicManager.AdvancedLevel);
        ConfigureManager.Instance.defaultConfig.AdvanceBoxExtenItemId = "";
        (Account.KeyNum, Account.MagicKey) = (5, 3);
        int? Draw(KeyType key) => KeyBoxes.Open((int)Job_Type.Warrior, StarBoxLogicManager.AdvancedLevel, key);

        int?[] drawn = [Draw(KeyType.MagicKey), Draw(KeyType.MagicKey), Draw(KeyType.MagicKey)];
        // Two magic keys bring the two items once each and the third draw brings nothing. Order
        // puts null first, so the sequence of the draws does not matter.
        Assert.Equal([null, .. items.Select(static item => item.id).Order()], drawn.Order());
        Assert.All([Draw(KeyType.NormalKey), Draw(KeyType.NormalKey)], id => Assert.Contains(items, item => item.id == id));
        // Each plain draw costs two keys: 5 - 2 - 2 = 1, too few for a third. The magic draw that
        // gave nothing cost nothing, so 3 - 2 = 1 is left.
        Assert.Equal((null, 1, 1), (Draw(KeyType.NormalKey), Account.KeyNum, Account.MagicKey));
    }

    [Fact]
    public void Cards_to_inherit_are_the_jobs_own_the_new_ones_first_and_the_locked_ones_last()
    {
        using var game = PlayedGame.On(SampleStage.Camp);
        var cards = ConfigureManager.Instance.GetAllCard()!.Values.Take(4).ToList();
        (cards[0].InheritCardJop, cards[0].LootByItemID) = ("1", "3101");
        (cards[1].InheritCardJop, cards[1].LootByItemID) = ("3|1", "3101");
        (cards[2].InheritCardJop, cards[2].LootByItemID) = ("1", "-1");
        (cards[3].InheritCardJop, cards[3].LootByItemID) = ("10", "-1");
        // The job's number must match a whole part of the list: "3|1" counts as the Warrior's,
        // "10" does not. Card 2 needs no item and is new, card 1 is already entered as unlocked,
        // and card 0 still lacks its item, which gives the order 2, 1, 0.
        Account.InheritCards.Add(new InheriteData { id = cards[1].id, unLock = 1 });
        Assert.Equal(
            [cards[2].id, cards[1].id, cards[0].id],
            Inheritance.GeneratorDataCard((int)Job_Type.Warrior).Select(static entry => entry.id));
    }

    [Fact]
    public void The_stall_scrolls_to_its_resurgence_coins()
    {
        using var game = PlayedGame.On(SampleStage.Camp);
        var shop = InAppPurchase.ShopItemManager.Instance;
        // Twelve fillers push the coins, added last, out of sight. They are added before the
        // window opens, so that it lists them.
        shop.AllItems.AddRange(Enumerable.Range(0, 12).Select(_ => new InAppPurchase.ShopItemData(shop.Find(2)!.Config, 0)));
        // A clone is renamed, so the row that item 7 uses keeps its own name.
        var coins = shop.Find(7)!.Config.Clone();
        coins.name = "GetExtraLife";
        shop.AllItems.Add(new InAppPurchase.ShopItemData(coins, 0));
        var stall = PlayedGame.Windows.showPopupWindow<UIStarDustShop>()!;
        game.Play("until GetExtraLife\nwait 0.2");
        stall.FocusResurgenceCoinItem();
        game.Play("wait 0.2\ntap GetExtraLife/Frame\nuntil GroupInclude");
    }

    [Fact]
    public void A_bill_can_count_its_hero_back_and_end_the_run_from_the_sheet_of_progress()
    {
        using var game = Open("RunUnwound");
        RunStage.Current = new InstantRunStage();
        game.Play("until CancelProcessBtn\nwait 3");
        // After the wait the figures have run back to the start of a run, level 1 and no runes.
        Assert.Equal(("1", "0"), (PlayedGame.TextOf("Figures/Level/Count"), PlayedGame.TextOf("Figures/Runes/Count")));
        game.Play("tap CancelProcessBtn");
        Assert.Contains(0, Warrior.PassDiffuculty);
    }

    [Fact]
    public void Butterflies_stay_with_their_hero_and_go_with_him()
    {
        using var game = Open("HeroWithButterflies");
        game.Wait(20);
        var hero = UICharactorDetail.Instance!.CurrentCharactor!;
        // After 20 of flight each butterfly must still be within 5 of the hero, so they follow him
        // rather than drift away.
        Assert.All(InputScript.Find("EffectsButterfly")!.Children, butterfly =>
            Assert.InRange((butterfly.Position - hero.Position).Length(), 0, 5));
        game.Play("tap Heroes/Samurai\ngone EffectsButterfly 1");
    }

    [Fact]
    public void A_first_unlocking_holds_the_camp_still_and_then_opens_the_house()
    {
        using var game = PlayedGame.On(SampleStage.Camp);
        var library = InputScript.Find("Library")!.Get<CampsiteBuild>()!;
        // The routine is started by hand and runs on with game time: at 3 it still blocks taps,
        // and soon after it opens the house by itself.
        library.StartRoutine(library.ExcuteFirstUnlockAni());
        game.Wait(3);
        Assert.False(CampsiteManager.Find()!.TakesTaps);
        game.Play("until BtnCardBook 2");
    }

    private static PlayedGame Open(string name)
    {
        var sample = WindowSamples.Find(name)!;
        var game = PlayedGame.On(sample.Stage);
        sample.Open();
        // The wait lets the window finish opening, so that callers can tap at once.
        game.Wait(0.8);
        return game;
    }
}
