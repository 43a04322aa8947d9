/*
 * Plays scripted taps in the camp's windows and compares the account, the open windows and the
 * shown texts with what the purchase, prize or talent should have led to. Each test first writes
 * the purses, jobs or configuration rows it needs, then opens the window, which has to come after
 * so that it shows the changed data. Host.Play runs script lines with their waits, while Click
 * presses one fixed place several times, even when another window has come to lie there. Restart
 * makes the asserts that follow it read what was stored instead of what was in memory.
 */
namespace Dusmere.Game.Tests.Campsite;

using System;
using System.IO;
using System.Linq;
using Dusmere.Data;
using Dusmere.Engine;
using Dusmere.InAppPurchase;
using Dusmere.ProtoConfig;
using Xunit;

/// <summary>The stall, the wheel, the wardrobe and the talents on the screen, with the game's own rows.</summary>
public sealed class CampHousesTests : CampGame
{
    /// <summary>
    /// The order is dust, common sparks, embers, stamps. Comparing all four at once also catches a
    /// change in a purse that should have stayed as it was.
    /// </summary>
    private static (int, int, int, int) Purse => (Account.startDust, Account.CommonMeteor, Account.DarkMeteor, Account.skinStamps);

    [Fact]
    public void A_grown_account_goes_through_every_house()
    {
        (Account.startDust, Account.CommonMeteor, Account.DarkMeteor, Account.skinStamps) = (300, 260, 14, 70);
        Job(Job_Type.Warrior).HoldMeteorNum = 40;
        Account.isFirstEnterGame = 0;
        Guide.GuideManager.Instance.PassOverEverything();
        AccountDataManager.Instance.TestUnlockAllBook();
        DailyTaskManager.Instance.CompleteTask(1);
        AchievementManager.Instance.CompleteArchive(900);
        string? pictures = Environment.GetEnvironmentVariable("DUSMERE_PICTURES");
        // Lines that take pictures are played only if DUSMERE_PICTURES names a folder, which is
        // then put before the picture's name: with "out", "shot altar" becomes "shot out/altar".
        var lines = File.ReadLines(Path.Combine(AppContext.BaseDirectory, "Scripts", "every-house.txt"))
            .Where(line => pictures is not null || !line.StartsWith("shot", StringComparison.Ordinal))
            .Select(line => line.Replace("shot ", $"shot {pictures}/", StringComparison.Ordinal));
        Host.Play(string.Join('\n', lines));

        Restart();
        Assert.True(JobDataExtern.IsUnLock(Job(Job_Type.Paladin)));
        Assert.Equal((null, null), (GameModes.RunOf(GameMode.ChallengeMode), GameModes.RunOf(GameMode.FlipMode)));
        // The flags are numbers, so their sum counts the rewards that were taken.
        int rewards = Account.DailyTaskData.Sum(static task => task.HasGetReward);
        int tablets = AchievementManager.Instance.GetComplete().Sum(static entry => entry.isGetStarDust);
        Assert.Equal((1, 1), (rewards, tablets));
        Assert.Equal((2, 1, 1), (Account.boxGetItemHistory.Count, Account.WatchAdNumForReward, Job(Job_Type.Warrior).TalentId.Count));
        Assert.Equal(ConfigureManager.Instance.GetSkinsByJob(Job_Type.Warrior)[1].ID, Job(Job_Type.Warrior).skinId);
    }

    [Fact]
    public void A_double_click_buys_one_box_which_is_kept_even_if_the_program_ends_before_the_lid_is_off()
    {
        Account.startDust = 200;
        Host.Play("tap Businessman\nuntil job_warriorBox/BtnBuy\nwait 0.5");
        Click("job_warriorBox/BtnBuy", times: 2);
        // The double click on the shelf only leads to the chosen box: its second press must not
        // reach the buy button there, so the dust is still 200.
        Assert.True(Shows("Chosen/BtnBuy") && Account.startDust == 200);

        Host.Run(0.5);
        Click("Chosen/BtnBuy", times: 2);
        // The box's window is open but the lid is still on. The restart comes at this moment, so
        // box and payment must already be stored.
        Assert.NotNull(Windows.Find<UIStarBox>());

        Restart();
        // One box takes the dust from 200 to 140; had both clicks paid, 80 would be left.
        Assert.Equal((140, 1), (Account.startDust, Account.boxGetItemHistory.Count));
    }

    [Fact]
    public void A_box_that_comes_while_the_stall_is_open_stands_among_the_boxes()
    {
        Host.Play("tap Businessman\nuntil shop_sparks_many\nwait 0.5");
        JobDataExtern.SetUnlock(Job(Job_Type.Samurai), true);
        // The unlock alone changes only data; this event tells the open stall about it. The new
        // box must then stand second, before the sparks, and not at the end of the shelves.
        DataChangeBroadcast.Instance.RaiseEvent(DataChangeType.OnShopItemDataChange);
        Host.Run(0.5);
        Assert.Equal(
            ["job_warriorBox", "job_samuraiBox", "shop_sparks"],
            Windows.Find<UIStarDustShop>()!.Shelves.Children.Take(3).Select(static ware => ware.Name));
    }

    [Fact]
    public void The_stall_has_a_dot_until_the_days_gifts_are_taken()
    {
        Assert.True(Shows("Businessman/Dot"));
        // One Escape leaves the window of a gift. After the second gift another one leaves the
        // stall too, since the dot is looked for in the camp.
        Host.Play("tap Businessman\nuntil shop_daily_sparks\nwait 0.5\n"
            + "tap shop_daily_glitter/BtnBuy\nwait 0.5\nkey Escape\nwait 0.5\n"
            + "tap shop_daily_sparks/BtnBuy\nwait 0.5\nkey Escape\nkey Escape\nwait 0.2");
        Assert.True(TakesTaps && !Shows("Businessman/Dot"));
    }

    [Fact]
    public void The_wheel_stops_on_what_it_gives_and_leaving_early_keeps_the_prize()
    {
        int given = 0;
        EventCenter.instance.AddListener<StatEventUseItem>(e => given = e.Item.Id);
        Host.Play("tap AD\nwait 0.5");
        Click("BtnSpin", times: 2);
        Host.Play("until NewBuyShopItemPanle");
        float angle = Windows.Find<TrunTablePanel>()!.Angle;
        // IEEERemainder folds the difference into -180 to 180, so whole turns don't count: an
        // angle of 725 against a middle of 5 gives 720 and then 0. The wheel must rest within one
        // degree of a middle; if it doesn't, the index is -1.
        int sector = Array.FindIndex([.. WheelMotion.Middles], middle => Math.Abs(Math.IEEERemainder(angle - middle, 360)) < 1);
        Assert.Equal((given, 19), (Turntable.GetPrize(sector)!.id, Turntable.SpinsLeft));

        var before = Purse;
        // Escape comes half a second into the spin. The prize must be in the purse right then, and
        // the six seconds further down must not pay it a second time.
        Host.Play("key Escape\nwait 0.5\ntap BtnSpin\nwait 0.5\nkey Escape\nwait 0.2");
        var after = Purse;
        Assert.True(Shows(nameof(UIShowTopTipOutside)), "The prize is told all the same.");
        Host.Run(6);
        Assert.True(after != before && after == Purse && TakesTaps && Windows.Count == 0);
    }

    [Fact]
    public void A_bag_gives_all_that_is_in_it_one_thing_after_the_other()
    {
        Account.startDust = 220;
        Host.Play("tap Businessman\nuntil shop_sparks_many/BtnBuy\nwait 0.5\ntap shop_sparks_many/BtnBuy");
        // Checked right after the tap, before a window tells of the gifts: the 220 dust are spent
        // and the contents are already in the purses.
        Assert.Equal((0, 20, 0, 1), Purse);
        Host.Play("until UIGiftBag\nuntil NewBuyShopItemPanle\nwait 0.5\ntap BtnOK\nwait 0.5\ntap BtnOK\nwait 0.5");
        // One window is left, the stall, so the two taps on BtnOK have gone through all that the
        // bag had to show.
        Assert.Equal(1, Windows.Count);
    }

    [Fact]
    public void The_wardrobe_leaves_out_costumes_that_are_not_for_show()
    {
        ConfigureManager.Instance.GetSkinsByJob(Job_Type.Warrior)[1].isNeedShow = 0;
        OpenHeroChoice();
        Host.Play("wait 1\ntap BtnSkins\nwait 0.5");
        // Counts active entries only, because a costume left out may still have an inactive entry
        // among the children.
        Assert.Equal(
            ConfigureManager.Instance.GetSkinsByJob(Job_Type.Warrior).Count - 1,
            Windows.Find<UISkin>()!.Content.Children.Count(static entry => entry.ActiveSelf));
    }

    [Fact]
    public void A_costume_that_was_only_tried_on_is_taken_off_again()
    {
        OpenHeroChoice();
        // Reads the figure anew at each call, since trying on a costume changes what the hero
        // wears.
        FigurePlan? Worn() => UICharactorDetail.Instance!.CurrentCharactor!.Get<Figure>()!.Plan;
        var own = Worn();
        Host.Play("wait 1\ntap BtnSkins\nwait 0.5\ntap Skin1\nwait 0.5\ntap BtnBuySkin");
        // The purchase fails for want of stamps, yet the figure already wears the other costume;
        // Escape must bring back the plan kept in own.
        Assert.True(Says("UIunSkinStamps") && Shows("BtnBuySkin") && Worn() != own);

        Host.Play("key Escape\nwait 0.2");
        Assert.True(Worn() == own && !Shows("BtnBuySkin") && Shows("BtnNew"));
    }

    [Fact]
    public void Common_sparks_are_spent_on_talents_only_after_asking_and_spare_ones_are_changed_at_three_to_one()
    {
        var job = Job(Job_Type.Warrior);
        (Account.CommonMeteor, Account.DarkMeteor) = (900, 50);
        OpenHeroChoice();
        // BtnLearn only asks, because common sparks would be spent. Escape declines, so no talent
        // is learnt and all 900 remain.
        Host.Play("wait 1\ntap BtnTalent\nwait 0.5\ntap Talent0_0/Seal\ntap BtnLearn\nwait 0.5\nkey Escape");
        Assert.Equal((0, 900), (job.TalentId.Count, Account.CommonMeteor));
        Host.Play("wait 0.5\ntap BtnLearn\nwait 0.5\ntap BtnOK\nwait 0.5\nkey Escape");
        Assert.Single(job.TalentId);

        // Learns the talents directly, without the window, so that the sparks the hero still holds
        // have no talent left to go to and the window offers to change them.
        TalentManager.Instance.AllTalentInfo(job)
            .OrderBy(static talent => talent.SortIndex)
            .ToList().ForEach(talent => JobDataExtern.UnlockTalent(job, talent.TalentId));
        (job.HoldMeteorNum, Account.CommonMeteor) = (10, 0);
        Host.Play("wait 0.5\ntap BtnTalent\nwait 0.5\ntap BtnOK");
        // Of 10 sparks 9 are changed into 3 common ones at three to one, and the remaining 1 stays
        // with the hero.
        Assert.Equal((1, 3), (job.HoldMeteorNum, Account.CommonMeteor));
    }

    [Fact]
    public void A_talent_that_advances_a_card_shows_both_forms_and_is_paid_once_however_its_window_is_left()
    {
        var job = Job(Job_Type.Warrior);
        // The talent with path 0 and index 0 is the one behind the button Talent0_0. Its row is
        // rewritten before the window opens, so that it turns card 101 into 102.
        var root = TalentManager.Instance.AllTalentInfo(job).Single(static talent => talent is { Path: 0, SortIndex: 0 }).Config;
        (root.effect, root.showCardId, job.HoldMeteorNum) = ("AddAdvancedCard;101-102", "101;102", 50);
        OpenHeroChoice();
        Host.Play("wait 1\ntap BtnTalent\nwait 0.5\ntap Talent0_0/Seal\nuntil UITalentUnlockCardPreview/Arrow\nwait 0.5");
        // Three clicks, then Escape, then time for anything delayed: the cost may be taken from
        // the 50 only once and the talent listed only once.
        Click("UITalentUnlockCardPreview/BtnLearn", times: 3);
        Host.Play("key Escape\nwait 3");
        Assert.Equal((root.ID, 50 - root.MeteorCost), (Assert.Single(job.TalentId), job.HoldMeteorNum));
        Assert.True(Says("UITalentLearnt"));
    }

    [Fact]
    public void A_bag_shows_its_items_in_turn_pays_back_what_was_owned_and_lets_the_next_view_follow()
    {
        var shop = ShopItemManager.Instance;
        var costume = StarBoxLogicManager.Instance.GetContents((int)Job_Type.Warrior)[^1];
        var bag = shop.Find(2)!.Config;
        (bag.getItemID, bag.isGet) = ($"{costume.id}|104", 1);
        // The bag holds a costume and item 104. Noting the costume as owned beforehand is what
        // makes the bag pay back its price.
        Account.itemHistory.Add(costume.id);
        shop.CanPopBuyItemView = true;
        shop.AddShopItem(2, true, 1);
        // A second purchase follows at once, so its view has to wait until the bag has shown both
        // of its items.
        shop.AddShopItem(1031, true, 1);

        Host.Play("until Refund\nwait 0.5");
        // Three quick clicks on BtnOK may lead only from the costume to the ember, and must not
        // skip it.
        Click("BtnOK", times: 3);
        Host.Run(1.5);
        Assert.True(Says("item_ember_1"));
        Host.Play("key Escape\nwait 0.2");
        Assert.True(Says("item_glitter_30"));
        Host.Play("key Escape");
        Assert.Equal((0, costume.price, 1), (Windows.Count, Account.CommonMeteor, Account.DarkMeteor));
    }

    [Fact]
    public void Every_costume_has_a_figure_and_a_picture_for_the_windows_of_a_run()
    {
        foreach (var job in OfferedJobs.All.Select(static offered => Job(offered.Job)))
        {
            foreach (var skin in ConfigureManager.Instance.GetSkinsByJob(JobDataExtern.JobType(job)))
            {
                // Picture and figure are looked up through the job's present costume, so it is set
                // on the job before both are asked for. The name given to the assert tells which
                // costume lacks one.
                job.skinId = skin.ID;
                Assert.True(
                    job.GetHeroPicture() is not null && HeroFigures.Make(job, Camp.Object).Get<Figure>()!.Plan is not null,
                    skin.name);
            }
        }
    }

    [Fact]
    public void Nothing_on_offer_is_of_no_use_in_a_tale()
    {
        string[] useful = ["StarDust", "AddMeteor", "AddDarkMeteor", "SkinStamps", "StarBox", "JobUnlock", "UnlockRune", "UnlockCard"];
        var tables = ConfigureManager.Instance;
        // A costume's condition holds the id of an item as text. An item that matches one is of
        // use even if its function isn't in the list above.
        var costumes = tables.GetAllJob().Keys
            .SelectMany(job => tables.GetSkinsByJob((Job_Type)job))
            .Select(static skin => skin.condition).ToList();
        // Gathers what can be had from three sources: the shop's rows, each sector of the wheel,
        // and the items marked for the star boxes.
        var offered = ShopItemManager.Instance.AllItems.SelectMany(static entry => entry.Config.GetItems()).Select(tables.GetItem)
            .Concat(Enumerable.Range(0, Turntable.SectorCount).Select(Turntable.GetPrize))
            .Concat(tables.GetItems().Values.Where(static item => item.isStarBoxItem == 1));
        Assert.All(offered, item => Assert.True(useful.Contains(item!.function) || costumes.Contains($"{item.id}"), item.itemName));
    }
}
