/*
 * Plays windows of runs, houses and hero choice from prepared samples and checks what they change
 * in the run, the hero and the account. Most cases start a stage, call Open to show a window and
 * run a script of taps and waits, then compare data and the window on top. Several windows are
 * often played in one case, so counts taken at its start carry through to its end. A few cases
 * skip the windows and call the managers directly. The data is reached through shared instances,
 * so a game has to be started before any of it is read.
 */
namespace Dusmere.Game.Tests.Run;

using System.Collections.Generic;
using System.Linq;
using Dusmere.Data;
using Dusmere.Engine;
using Dusmere.Game.Tests.App;
using Dusmere.ProtoConfig;
using Dusmere.QellData;
using Xunit;

/// <summary>The windows of runs, houses and heroes that no flow opens, played from their samples.</summary>
public sealed class SpareRunTests
{
    private static AccountDataManager Accounts => AccountDataManager.Instance;

    private static PlayerData Run => PlayerData.Instance;

    private static HeroData Hero => Run.Hero;

    /// <summary>
    /// Asked anew on each read, so it follows the script; null means that no window is left open.
    /// </summary>
    private static Window? Top => PlayedGame.Windows.GetTopWindow();

    [Fact]
    public void The_older_houses_take_their_price_and_give_their_goods_once()
    {
        using var game = PlayedGame.On(SampleStage.Run);
        // Taken once for the whole case: the card shop adds one and the chest another, which is
        // why cards + 2 is expected further down. Moving these blocks round would break that sum.
        int cards = Hero.cards.Count;
        Open(game, "UICardShopPanel", "tap Offer1/BtnBuy\nwait 0.5\ntap Offer0/BtnBuy");
        // Both offers are tapped, but one card is gained and one price leaves the 85 coins.
        Assert.Equal((85 - ConfigureManager.Instance.GetNewCard(Hero.cards[^1])!.cost, cards + 1), (Hero.coin, Hero.cards.Count));

        Open(game, "UILabShop", "tap Offer1/BtnBuy\nwait 0.5\ntap Offer0/BtnBuy");
        Assert.Equal(
            (42 - ConfigureManager.Instance.GetAllMedicaments().Values.First().basicPrice, 2, true),
            (Hero.coin, Hero.medcamentBuyNum, Hero.hp > Hero.maxhp / 2));

        Open(game, "UISmithyPanel", "tap BtnForge\nwait 0.6\nkey Escape\nwait 0.6\ntap BtnGift");
        Assert.Equal((100, null), (Hero.coin, Top));

        Open(game, "UIBlackSmithPanel", "tap BtnForge\nwait 0.6\ntap BtnPick\nwait 4");
        Assert.Equal((1, null), (Hero.updateCardNum, Top));

        Open(game, "UIChestTypePanel", "tap Offer0/BtnBuy");
        Assert.Equal((cards + 2, false), (Hero.cards.Count, PlayedGame.Shows("Finds")));

        // The first piece is noted before the shop opens, as it is gone from the hero's list once
        // pawned.
        int pawned = HeroExtern.GetAllRuneAndEquip(Hero)[0];
        Open(game, "UIEquipShopStage2", "tap Ticket/BtnBuy");
        Assert.True(Hero.coin > 85 && !HeroExtern.GetAllRuneAndEquip(Hero).Contains(pawned));
    }

    [Fact]
    public void The_deck_at_a_house_serves_only_who_can_pay()
    {
        using var game = PlayedGame.On(SampleStage.Run);
        var (cards, price) = (Hero.cards.Count, BuildExtern.GetForgetCardCost());
        // One coin short, the tap must change nothing. The window stays open, and the same tap
        // works once the sum is raised to the exact price, so the coins are read at the tap and
        // not at opening.
        Hero.coin = price - 1;
        Open(game, "UICardViewDelete", "tap BtnPick");
        Assert.Equal(cards, Hero.cards.Count);

        Hero.coin = price;
        game.Play("tap BtnPick\nwait 2");
        Assert.Equal((0, cards - 1, null), (Hero.coin, Hero.cards.Count, Top));

        Hero.coin = 500;
        // Declining the question keeps all 500 coins; the next tap pays and upgrades.
        Open(game, "UICardViewUpgrade", "tap BtnPick\nwait 0.6\ntap BtnNo\nwait 0.6");
        Assert.Equal(500, Hero.coin);
        game.Play("tap BtnPick\nwait 0.6\ntap BtnOK\nwait 4");
        Assert.True(Hero is { coin: < 500, updateCardNum: 1 } && Top is null);
    }

    [Fact]
    public void An_older_twin_answers_the_prompt_and_leaves_the_next_one_to_the_newer_window()
    {
        using var game = PlayedGame.On(SampleStage.Run);
        // The first confirm comes before a rune is chosen and must not answer the prompt; the
        // window is still on top afterwards.
        Open(game, "UISelectTalent", "tap BtnConfirm\nwait 0.3\ntap Offer2/clickArea");
        var window = Assert.IsType<UISelectTalent>(Top);
        int rune = window.Prompt.Runes[2].ID;
        // The two lists count differently: the prompt's rune 2 sits on tile 1 of TalentItemLv1.
        Assert.Equal(rune, window.TalentItemLv1[1].RuneId);
        game.Play("tap BtnConfirm\nwait 0.3");
        Assert.Contains(rune, Hero.EquipRunes);

        int cards = Hero.cards.Count;
        Open(game, "UISelectcard", "tap Offer1/BtnBuy");
        Assert.Equal(cards + 1, Hero.cards.Count);
        // Asking again, now that the older window has answered its prompt, must bring up the newer
        // one.
        new CardChoicePrompt(Hero.cards).Ask();
        Assert.IsType<UISelectCardNew>(Top);
    }

    /// <summary>
    /// The rows cover an offer that can be paid, one without the dust for it, and a rule that is
    /// switched off so that nothing is offered.
    /// </summary>
    [Theory]
    [InlineData(1, 1000, true)]
    [InlineData(1, 0, false)]
    [InlineData(0, 1000, false)]
    public void A_gift_is_offered_once_a_first_floor_and_paid_only_when_it_is_given(int isOpen, int dust, bool isBought)
    {
        using var game = RunGame.OnMap();
        (Run.CurrentMap!.LevelRunes, Run.Rules.OpenInitialReward, Accounts.AccountData.startDust) = (0, isOpen, dust);
        InitialRewardManager.Instance.TriggerInitialPanelPop();
        // Null when no offer came up; the purchase is then skipped and the same check serves all
        // three rows.
        var offer = game.Top as SealedGiftPrompt;
        offer?.Buy(offer.Gifts[0]);
        Assert.Equal((isBought, isBought), (game.Top is InitialRewardNotice, Accounts.GetStarDust() < dust));

        game.AnswerAll();
        // With the first round answered, a second trigger on the same floor must put nothing on
        // top.
        InitialRewardManager.Instance.TriggerInitialPanelPop();
        Assert.Equal((0, null), (Hero.InitialRewardId, game.Top));
    }

    [Fact]
    public void The_chapters_pay_their_box_once_begin_only_the_first_and_lead_on_to_the_heroes_and_the_camp()
    {
        using var game = PlayedGame.On(SampleStage.Run);
        // The second chapter is picked and entered, yet the chapter window must stay on top, since
        // just the first can begin.
        Open(game, "UISelectChapters", "tap Chapter1/Tile/BtnBox\ntap Chapter2/Tile/BtnChapter\ntap BtnEnter");
        Assert.Equal((1, false), (Run.Job._chapters[0].isGetPassReward, PlayedGame.Shows("BtnContinue")));
        Assert.IsType<UISelectChapters>(Top);
        // One number carries either unit: 45 reads as days, 2300 as 23 hours, and 999999 as no
        // limit.
        Assert.Equal(["Max", "45d", "23h"], new long[] { 999999, 45, 2300 }.Select(UISelectChapters.TimeLeft));

        game.Play("tap Chapter1/Tile/BtnChapter\ntap BtnEnter\nwait 0.6");
        Assert.IsType<UITwoButtonTipWndProOutside>(Top);
        // Escape turns down the question, so the way back leads through the hero choice to the
        // camp.
        game.Play("key Escape\nwait 0.6\ntap BtnBack\nuntil Jobs\nwait 3\ntap BtnBack\nwait 4");
        Assert.NotNull(CampsiteManager.Find());
    }

    [Fact]
    public void The_first_choice_of_a_hero_folds_its_tabs_sells_a_sleeper_and_changes_an_owned_costume()
    {
        using var game = PlayedGame.On(SampleStage.Camp);
        Open(game, "UIPickCharactors", "wait 1.5\ntap Kind1");
        Assert.True(PlayedGame.Shows("Jobs/Samurai"));
        game.Play("tap Kind2\nwait 0.3");
        Assert.False(PlayedGame.Shows("Jobs/Samurai"));

        // The Necromancer is tried first and stays locked; the Samurai is then bought, leaving 30
        // dust.
        game.Play("tap Jobs/Necromancer\nwait 0.3\ntap BtnUnlock\nwait 0.5\ntap Kind1\nwait 0.3\n"
            + "tap Jobs/Samurai\nwait 0.3\ntap BtnUnlock\nwait 0.5");
        var samurai = Accounts.GetJob(Job_Type.Samurai)!;
        Assert.Equal((1, 0, 30), (samurai.isUnlock, Accounts.GetJob(Job_Type.Necromancer)!.isUnlock, Accounts.GetStarDust()));

        // The item goes into the account's history before the button is pressed. The first press
        // puts on costume 32 and the second takes it off again, back to -1.
        Accounts.AccountData.boxGetItemHistory.Add(6003);
        game.Play("tap BtnSkin\nwait 0.3");
        Assert.Equal(32, samurai.skinId);
        game.Play("tap BtnSkin\nwait 0.3\ntap BtnBack\nwait 0.3");
        Assert.Equal((-1, samurai), (samurai.skinId, Accounts.CurrentJob));
    }

    [Fact]
    public void The_compact_choice_of_a_hero_comes_back_from_the_wardrobe_and_sends_him_to_the_boxes()
    {
        using var game = PlayedGame.On(SampleStage.Camp);
        Open(game, "UIPickCharactors_Optimized", "wait 1.2");
        var cameras = new List<CampsiteCameraType>();
        // Listening starts after the window has opened, so the list holds just the moves caused by
        // going to the wardrobe and coming back.
        Top!.Listen<CampEventSetCampCamera>(e => cameras.Add(e.CameraPosType));
        game.Play("tap BtnSkin\nwait 0.6");
        Assert.IsType<UISkin>(Top);

        game.Play("key Escape\nwait 0.6");
        Assert.Equal([CampsiteCameraType.Skin, CampsiteCameraType.SelectHero], cameras);

        game.Play("tap Jobs/Samurai\nwait 0.5\ntap BtnBox\nwait 2");
        Assert.IsType<UIStarDustShop>(Top);
    }

    [Theory]
    [InlineData("UIPickCharactors")]
    [InlineData("UIPickCharactors_Optimized")]
    public void A_run_put_aside_in_the_older_pause_goes_on_from_an_older_choice_of_a_hero(string choice)
    {
        using var game = PlayedGame.On(SampleStage.Run);
        // An arbitrary sum that marks this run: finding 77 again at the end shows that the saved
        // run was taken up and not a new one begun.
        Hero.coin = 77;
        Open(game, "UISettingInside", "tap BtnToMenu\nwait 0.6\ntap BtnOK\nuntil UIMainMenu\nwait 2");
        // The script has gone to the main menu; the camp stage is entered by hand, because the
        // hero choice is opened there.
        SampleStages.Enter(SampleStage.Camp);
        Open(game, choice, "wait 1.5\ntap BtnContinue\nwait 4");
        Assert.Equal((77, true), (Hero.coin, GameLoop.Current.Scenes.Find<MapGenerator>() is not null));
    }

    [Fact]
    public void The_older_pause_goes_back_before_a_fight_and_to_the_start_of_the_floor_without_counting()
    {
        using var game = PlayedGame.On(SampleStage.Run);
        RunRoads.ContinueGame();
        game.Wait(4);
        (Hero.BackBeforeBattleNum, Hero.BackThisFloorNum, Hero.coin) = (0, 0, Hero.coin + 50);
        // Fifty coins were added after the floor was entered. Going back before the fight must
        // keep them, while going back to the start of the floor must lose them, hence gold - 50 at
        // the end.
        int gold = Hero.coin;
        var lair = Run.CurrentMap!.Cells().First(static cell => cell.gridType == GridType.Enemy);
        MapFights.Fight(lair.enermy!.monsterID, lair);
        game.Wait(6);
        // Set by hand right after showing, so that the pause offers the way back before the fight.
        PlayedGame.Windows.showPopupWindow<UISettingInside>()!.IsInBattle = true;
        game.Play("wait 0.6\ntap BtnRestartBattle\nwait 5");
        // The counters start at 0 and must still be 0 after each return: this pause does not count
        // its use.
        Assert.Equal((gold, 0, null), (Hero.coin, Hero.BackBeforeBattleNum, RunRoads.FoughtCell));

        Open(game, "UISettingInside", "tap BtnThisFloor\nwait 0.6\ntap BtnOK\nwait 4");
        game.Wait(8);
        Assert.True(GameLoop.Current.Scenes.Find<FindPath>()!.IsOpen, $"{Top}");
        Assert.Equal((gold - 50, 0), (Hero.coin, Hero.BackThisFloorNum));
    }

    [Fact]
    public void A_prayer_is_for_one_card_or_none_and_a_blessing_upgrades_for_nothing_and_both_let_the_hero_go_again()
    {
        using var game = PlayedGame.On(SampleStage.Run);
        bool isInUse = false;
        // The event's first value tells whether a skill has begun or ended; the closure keeps the
        // latest one for Use to check.
        DataChangeBroadcast.Instance.Subscribe(DataChangeType.OnUseSkill, (_, paras) => isInUse = (bool)paras[0]);
        Use(MapSkill.Pray);
        Assert.Contains(Hero.prayCardID, Hero.cards);
        // Picking once more takes the prayer back, which leaves 0.
        Use(MapSkill.Pray);
        Assert.Equal(0, Hero.prayCardID);

        var (gold, upgraded) = (Hero.coin, Upgraded());
        Use(MapSkill.BlessWeapon);
        Assert.Equal((gold, upgraded + 1), (Hero.coin, Upgraded()));

        static int Upgraded() => DeckList.Rows(Hero.cards).Count(static card => card.IsUpgradeCard());

        // Runs one skill from its description to the picked card. The tree is opened just when no
        // window is on top, so it can be called several times in a row. The first tile's
        // description is told to show whichever skill is wanted, which avoids having to unlock it
        // in the tree. The skill must count as in use between BtnUse and BtnPick, and be free
        // again afterwards.
        void Use(MapSkill skill)
        {
            if (Top is null)
            {
                Open(game, "UISkillTree", "wait 0");
            }

            var entry = Assert.IsType<UISkillTree>(Top).SkillItem[0];
            entry._skillDesc.Show((int)skill, comBat: false, entry.Object.Position);
            game.Play("wait 0.3\ntap BtnUse\nwait 0.6");
            Assert.True(isInUse);
            game.Play("tap BtnPick\nwait 4");
            Assert.False(isInUse);
        }
    }

    [Fact]
    public void Stars_rise_as_far_as_the_dust_held_allows_and_strengthen_the_next_hero()
    {
        using var game = PlayedGame.On(SampleStage.Empty);
        var warrior = Accounts.GetJob(Job_Type.Warrior)!;
        int gold = JobDataIncrement.GetGoldIncrement(warrior);
        // Two confirms are tapped, but the dust pays for one rise, so the stars stop at 2 and the
        // gold bonus grows by 20.
        Open(game, "UIUpgradeJobstar", "tap BtnConfirm\nwait 0.5\ntap BtnConfirm");
        Assert.Equal((2, gold + 20), (warrior.jobStars, JobDataIncrement.GetGoldIncrement(warrior)));
    }

    [Fact]
    public void A_card_of_a_class_is_missed_when_there_is_none()
    {
        using var game = RunGame.OnMap();
        // The second draw asks for class 77, which no card has; it logs this text and returns 0
        // instead of a card.
        game.Expect("无法随机到");
        var cards = CardManager.Instance;
        int drawn = cards.GetRandomCardByDropClass(1, [1], null);
        Assert.Contains(1, ConfigureManager.Instance.GetNewCard(drawn)!.GetClasses());
        Assert.Equal(0, cards.GetRandomCardByDropClass(1, [77], null));
    }

    /// <summary>
    /// Eight slots lie 45 degrees apart, and 3 is the last one allowed. At 200 the nearest slot
    /// would be 4, so the ring falls back to 3; at 300 slot 0 is nearer, going round past 360.
    /// Exact halves go to the even slot: 22.5 to 0 and 67.5 to 2.
    /// </summary>
    [Theory]
    [InlineData(200, 3)]
    [InlineData(300, 0)]
    [InlineData(22.5, 0)]
    [InlineData(67.5, 2)]
    public void A_ring_that_is_let_go_rests_on_the_nearest_slot_that_it_may(float degrees, int slot) =>
        Assert.Equal(slot, WheelRing.SlotAt(degrees, 8, 3));

    [Fact]
    public void A_drag_turns_the_ring_under_the_pointer_and_a_click_slides_the_skill_tree()
    {
        using var game = PlayedGame.On(SampleStage.Run);
        // The pointer is moved in two steps while held, so that the ring sees a drag and not one
        // jump.
        Open(game, "WheelAssit", "point Outer1\nbutton down\npoint -30 0\npoint -45 0\nbutton up\nwait 1");
        Assert.Equal([2, 1, 1], Top!.Object.GetBelow<WheelAssit>()!.Rings.Select(static ring => ring.index));

        Open(game, "UISkillTree", "tap Group4/Up\nwait 1.2");
        // The last argument is a precision, so the position is compared to one decimal.
        Assert.Equal(-164, InputScript.Find("Bed/Row")!.Rect!.AnchoredPosition.X, 1);
        Assert.Equal(LocalizationManager.Instance.GetString("UnlockSkillUnkown"), PlayedGame.TextOf("InfoUp/Slip/Desc"));

        int cards = Hero.cards.Count;
        Open(game, "UIWorldSkillDesc", "tap BtnUse\nwait 0.6\ntap BtnPick\nwait 2");
        Assert.Equal(cards - 1, Hero.cards.Count);
    }

    /// <summary>
    /// The number is the change in deck size: deleting takes one card away, while the other window
    /// swaps a card and keeps the size.
    /// </summary>
    [Theory]
    [InlineData("UIDeleteCardPanel", -1)]
    [InlineData("UIShopUpTypePanel", 0)]
    public void A_card_taken_off_the_line_changes_the_deck_only_after_a_second_look(string window, int change)
    {
        using var game = PlayedGame.On(SampleStage.Run);
        Open(game, window, "");
        // A copy, because Hero.cards is the live list and would change along with what it is
        // compared to.
        int[] deck = [.. Hero.cards];
        game.Play("tap Offer1/BtnBuy\nwait 0.5\ntap BtnAgain\nwait 0.3\ntap Offer1/BtnBuy\nwait 0.5");
        Assert.Equal(deck, Hero.cards);

        game.Play("tap BtnSure\nwait 1");
        // Size alone cannot show a swap, so the contents must differ as well.
        Assert.Equal((deck.Length + change, false), (Hero.cards.Count, deck.SequenceEqual(Hero.cards)));
    }

    [Fact]
    public void A_pressed_rune_and_a_shops_sign_speak_only_while_the_pointer_is_on_them()
    {
        using var game = PlayedGame.On(SampleStage.Run);
        Open(game, "RunePieces", "");
        var tile = Top!.Object.GetBelow<RuneDesc>()!;
        game.Play($"point Mount/{tile.Object.Name}\nbutton down\nwait 0.2");
        // The tile's object is named after its rune's number, which leads to the expected text.
        Assert.Equal(ConfigureManager.Instance.GetRune(tile.Object.Name.ToInt()).GetDoc(), PlayedGame.TextOf("Panel/Words"));
        game.Play("button up\nwait 0.2");
        Assert.False(PlayedGame.Shows("Panel/Words"));

        var words = Top.Object.GetBelow<ExploreViewWhenDescriptionShow>()!.TextProDesc;
        // The sign is put on the same tile and borrows the same text, so the pointer can be moved
        // on and off without another layout. Unlike the rune, it speaks without a press.
        tile.Object.Add<Build_Shop>().Info = words;
        game.Play("point Locked\nwait 0.2");
        Assert.False(words.Object.IsActive);
        game.Play($"point Mount/{tile.Object.Name}\nwait 0.2");
        Assert.True(words.Object.IsActive);
    }

    [Fact]
    public void A_skill_is_replaced_only_when_it_is_held_and_the_pawnshop_notes_each_worn_rune_once()
    {
        using var game = RunGame.OnMap();
        int[] skills = [.. ConfigureManager.Instance._allSkills.Keys.Take(3)];
        Hero.skills.Clear();
        Hero.skills.Add(new SkillData { id = skills[0] });
        HeroExtern.ReplaceSkill(Hero, skills[0], skills[1], isNeedPop: false);
        // The first skill has already been replaced, so this call finds nothing to change and the
        // list keeps its single entry.
        HeroExtern.ReplaceSkill(Hero, skills[0], skills[2], isNeedPop: false);
        Assert.Equal(skills[1], Assert.Single(Hero.skills).id);

        var (shop, head) = (new GridData.EquipShopData(), Run.GetPreviewTalentLv1([])[0]);
        Hero.EquipRunes.Add(head);
        BuildExtern.RefreshEquipData(shop);
        // Refreshing twice must leave one entry for the worn rune, not two.
        BuildExtern.RefreshEquipData(shop);
        Assert.Equal(Run.GetPreviewTalentNotUntraSkill([head]), Assert.Single(shop.data).randomResultPool);
    }

    /// <summary>
    /// Closes what is open, shows the named sample and plays the script. The 0.8 before it lets the
    /// window finish appearing, and the 0.3 after it lets the last tap take effect. An empty script
    /// is allowed and just lets the time pass.
    /// </summary>
    private static void Open(PlayedGame game, string name, string script)
    {
        PlayedGame.Windows.HidePopupWindow(true);
        WindowSamples.Find(name)!.Open();
        game.Play($"wait 0.8\n{script}\nwait 0.3");
    }
}
