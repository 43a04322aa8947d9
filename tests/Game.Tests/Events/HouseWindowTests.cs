/*
 * Plays the windows of map houses, a story and the element exchange by simulated taps, keys and
 * pointing, then compares the hero, the house and the number of open windows. Each test starts a
 * PlayedGame before it touches Hero or a manager, brings up one window and hands a script to Walk,
 * which plays it step by step with waits between. The results are read from the game's own state,
 * and in one test from the text on the screen.
 */
namespace Dusmere.Game.Tests.Events;

using System.Linq;
using Dusmere.Game.Tests.App;
using Dusmere.ProtoConfig;
using Dusmere.QellData;
using Xunit;
using static Dusmere.Game.Tests.Run.RunGame;

/// <summary>The ways through the windows, with the mouse.</summary>
public sealed class HouseWindowTests
{
    [Theory]
    [InlineData(GridType.Anvil, "tap Slot4\ntap BtnPick\nkey Escape\ntap BtnClose")]
    [InlineData(GridType.Monastery, "tap BtnSell\nkey Escape\ntap BtnSell\ntap BtnPick")]
    [InlineData(GridType.Chest, "tap Offer0/BtnBuy")]
    [InlineData(GridType.AttributeShop, "tap Offer1/BtnBuy\ntap Offer0/BtnBuy\ntap Offer2/BtnBuy")]
    [InlineData(GridType.WishingWell, "tap BtnYes\ntap BtnPick\nkey Escape")]
    [InlineData(GridType.EquipShop, "tap Ticket/BtnBuy")]
    [InlineData(GridType.HealthPool, "tap BtnYes")]
    public void A_house_is_used_up_and_leaves_no_window(GridType kind, string way)
    {
        using var game = PlayedGame.On(SampleStage.Run);
        (Hero.coin, Hero.hp) = (100, 10);
        var house = HouseTests.Build(kind);

        // Some scripts press Escape in the middle, so backing out at that point must neither lose
        // the house nor leave a window behind.
        Walk(game, way);

        Assert.Equal((GridType.Ground, 0), (house.gridType, PlayedGame.Windows.Count));
    }

    [Fact]
    public void A_double_click_buys_one_card_and_the_others_keep_their_places()
    {
        using var game = PlayedGame.On(SampleStage.Run);
        Hero.coin = 1000;
        // The list is copied before anything is bought, so the positions 0 and 1 compared below
        // hold even if the shop changes its own list.
        var offers = HouseTests.Build(GridType.CardShop).shop!.cards.ToList();
        game.Wait(0.6);

        game.DoubleClick("Offer0/BtnBuy");
        // Offer1 must still be the second card after the first is sold; if the rest moved up, this
        // tap would buy the third one.
        Walk(game, "key Escape\ntap Offer1/BtnBuy");

        Assert.Equal([offers[0].ShopID, offers[1].ShopID], Hero.cards.TakeLast(2));
        Assert.Equal(1000 - offers.Take(2).Sum(ShopPrompt.PriceOf), Hero.coin);
    }

    [Fact]
    public void A_double_click_on_the_sparks_buys_one_pack_although_more_are_left()
    {
        using var game = PlayedGame.On(SampleStage.Run);
        Hero.coin = 1000;
        var offers = HouseTests.Build(GridType.ArtifactShop).artifactShopData!.data;
        // ShopID is the number left of this last offer: one purchase must take it from 3 to 2,
        // while a double click counted twice would give 1.
        offers[^1].ShopID = 3;
        game.Wait(0.6);

        game.DoubleClick($"Offer{offers.Count - 1}/BtnBuy");

        Assert.Equal((1000 - ShopPrompt.PriceOf(offers[^1]), 2), (Hero.coin, offers[^1].ShopID));
    }

    [Fact]
    public void A_story_is_shown_a_card_turns_its_page_and_its_gift_is_not_lost_by_the_back_key()
    {
        const int Critic = 9;
        using var game = PlayedGame.On(SampleStage.Run);
        StoryEffectTests.SetDeck(101);
        RandomEventsManager.Instance.DebugRunOne(Critic);

        // Escape is pressed both on story pages and while the gift waits, and the last BtnPick
        // must still find it. The deck began as 101 alone, so a single 102 shows that the change
        // came through exactly once.
        Walk(game, "key Escape\ntap Choice0\nkey Escape\ntap Choice0\ntap BtnPick\ntap Choice0\nkey Escape\nkey Escape\ntap BtnPick");

        Assert.Equal((102, 0), (Assert.Single(Hero.cards), PlayedGame.Windows.Count));
    }

    [Fact]
    public void Two_elements_are_traded_for_a_third_which_then_pays_an_infusion()
    {
        using var game = PlayedGame.On(SampleStage.Run);
        int arcane = CardManager.Instance.GetAllConfigArcaneCard()[0];
        var form = ElementPrompt.FormsOf(arcane).First();
        StoryEffectTests.SetDeck(arcane);
        // The fire is one short of the recipe, so the first tap on BtnBuy cannot pay. Trading the
        // two ice for one fire fills the gap, and the infusion then brings both to zero.
        Hero.ElementsNum = new Elements { Fire = form.GetElementsRecipe().Fire - 1, Ice = 2 };
        new ElementPrompt().Ask();

        Walk(game, "tap Offer0/BtnBuy\ntap TogElementReplace\ntap BtnFromFire\ntap BtnFromIce\n"
            + "tap BtnFromIce\ntap BtnMiddleFrom2\ntap BtnFromIce\ntap BtnToFire\ntap BtnToIce\ntap BtnReplace");
        Walk(game, "key Escape\ntap TogElementInfusion\ntap Offer0/BtnBuy");

        Assert.Equal((form.id, 0, 0), (Assert.Single(Hero.cards), Hero.ElementsNum.Fire, Hero.ElementsNum.Ice));
        Assert.Contains(form.id, AccountDataManager.Instance.unlockCardDictionary.Keys);
    }

    [Fact]
    public void Rule_words_explain_themselves_where_one_has_to_choose()
    {
        const int Bark = 15;
        using var game = PlayedGame.On(SampleStage.Run);

        HouseTests.Build(GridType.ArtifactShop);
        Walk(game, "point Offer0/Tag");
        Assert.Contains("带刺", PlayedGame.TextOf("Words/TextDesc"));

        Walk(game, "tap BtnClose");
        RandomEventsManager.Instance.DebugRunOne(Bark);
        Walk(game, "point Choice0");
        Assert.Contains("树皮", PlayedGame.TextOf("Note/TextDesc"));
    }

    /// <summary>
    /// Plays one step per line of the script. The wait comes before the step, so a window raised by
    /// the test or by the step before has time to appear; the longer one at the end lets the last
    /// step settle before the caller asserts.
    /// </summary>
    private static void Walk(PlayedGame game, string way)
    {
        foreach (string step in way.Split('\n'))
        {
            game.Wait(0.6);
            game.Play(step);
        }

        game.Wait(2.5);
    }
}
