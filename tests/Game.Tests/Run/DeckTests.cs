/*
 * Checks how the hero's deck and gold change when cards are upgraded, copied or sold, and what
 * random draws may offer. The deck tests call CardManager, answer the prompts that RunGame holds
 * open, and then read Hero.cards and Hero.coin. Others look at card offers after a fight, the
 * weighted draw beneath Run, and the life lost by bleeding. Each test starts a game of its own
 * with OnMap, and the hero it changes is the one of that game.
 */
namespace Dusmere.Game.Tests.Run;

using System.Collections.Generic;
using System.Linq;
using Dusmere.QellData;
using Xunit;
using static RunGame;

public sealed class DeckTests
{
    private static CardManager Cards => CardManager.Instance;

    [Theory]
    [InlineData(true, 0, true)]
    [InlineData(true, -1, false)]
    [InlineData(false, 0, false)]
    public void A_paid_upgrade_takes_its_gold_only_when_it_happens(bool isHeld, int goldOver, bool happens)
    {
        using var game = OnMap();
        var card = Tables.GetNewCard(Hero.cards[0])!;
        // Without the card in hand, every copy of it has to go, as a second one in the deck would
        // still allow the upgrade.
        Hero.cards.RemoveAll(id => !isHeld && id == card.id);
        // A goldOver of 0 pays the price exactly and leaves no gold; -1 is one coin short, and
        // then the gold must stay as it was.
        int gold = Hero.coin = card.GetCardUpgradeCost() + goldOver;

        Cards.UpgradeCard(card.id, isUseCoin: true);

        Assert.Equal((happens, happens ? 0 : gold), (Hero.cards[^1] == card.nextLvCard, Hero.coin));
    }

    [Fact]
    public void Copying_a_card_puts_the_deck_in_order_and_adds_the_copy_last()
    {
        using var game = OnMap();
        // One card for each type, highest type first. With no two types alike the sorted order is
        // unambiguous: types 3, 2, 1 become 1, 2, 3, and the copy of the picked 3 follows.
        int[] deck =
        [
            .. Tables.GetAllCard()!.Values
                .DistinctBy(static card => card.cardType)
                .OrderByDescending(static card => card.cardType)
                .Select(static card => card.id),
        ];
        Hero.cards.Clear();
        Hero.cards.AddRange(deck);

        CardManager.Instance.CopyCard(1, null, 1);
        game.Asked<CopyPickPrompt>().Pick(deck[0]);
        game.AnswerAll();

        Assert.Equal([.. deck.Reverse(), deck[0]], Hero.cards);
    }

    [Fact]
    public void Skipping_uses_a_pick_up_and_the_deck_changes_after_the_last()
    {
        using var game = OnMap();
        // Noted before the sale, which changes the deck and the gold.
        var (card, size, gold) = (Tables.GetNewCard(Hero.cards[0])!, Hero.cards.Count, Hero.coin);
        // Two picks at half price. The gold expected below is card.cost / 2, so it has to change
        // along with the 0.5.
        Cards.SellCardByNum(2, 0.5f, null);

        game.Asked<RemovePickPrompt>().Pick(card.id);
        // After the first pick the prompt lists one card fewer, while the deck is still whole.
        Assert.Equal((size, size - 1), (Hero.cards.Count, game.Asked<RemovePickPrompt>().Cards.Count));
        game.Asked<RemovePickPrompt>().Skip();

        Assert.Equal((null, size - 1, gold + (card.cost / 2)), (game.Top, Hero.cards.Count, Hero.coin));
    }

    [Fact]
    public void Cards_sold_together_are_shown_together()
    {
        using var game = OnMap();
        var shown = new List<int>();
        // Must be subscribed before the sale. Each message adds the number of its cards, so two
        // cards told of separately would give 1, 1 instead of 2.
        DataChangeBroadcast.Instance.Subscribe(DataChangeType.OnLossCardTip, (_, args) => shown.Add(((List<int>)args[0]).Count));

        Cards.SellCardByNum(2, 0.5f, null);
        game.AnswerAll();

        Assert.Equal([2], shown);
    }

    [Fact]
    public void A_monster_offers_three_different_cards_and_a_promised_one_first_but_once()
    {
        using var game = OnMap();
        int promised = Hero.cards[0];
        for (int i = 0; i < 50; i++)
        {
            var offer = Cards.MonsterdropCard(Run.Floor.monsters.Count > 0 ? Run.Floor.monsters[0] : Run.Floor.boss, []);
            // An upgraded card counts as the card it came from, so a card and its upgrade in one
            // offer make only two kinds of three and fail the check.
            var kinds = offer.Select(static id => Tables.GetNewCard(id)! is { preLvCard: not 0 } row ? row.preLvCard : id).Distinct();
            Assert.Equal(3, kinds.Count());
        }

        Hero.cardDrops.Add(new MonCardDrop { card = promised, battleChance = 0 });
        Assert.Equal(promised, Cards.MonsterdropCard(Run.Floor.boss, [])[0]);
        // The promise is used up by the offer before. This also needs a card that the ordinary
        // draw does not bring by chance.
        Assert.DoesNotContain(promised, Cards.MonsterdropCard(Run.Floor.boss, []));
    }

    [Fact]
    public void A_weighted_draw_repeats_nothing_and_ends_when_only_weightless_entries_are_left()
    {
        using var game = OnMap();

        // Five are asked for, but the entry of weight 0 can't be drawn, so two come back. They are
        // sorted because the draw may give them in either order.
        Assert.Equal([1, 2], Run.ExcuteRandom([1, 2, 3], [5, 5, 0], needNum: 5).Order());
    }

    [Fact]
    public void Bleeding_takes_a_point_at_every_interval_but_never_the_last()
    {
        using var game = OnMap();
        (Hero.hp, Hero.bleedSteps, Hero.bleedInterval) = (3, 9, 2);
        var life = new List<int>();
        for (int i = 0; i < 6; i++)
        {
            HeroExtern.HeroMoveBleed(Hero);
            life.Add(Hero.hp);
        }

        // With an interval of 2, the first and the third step take a point, from 3 to 1. The fifth
        // would be the next, but the last point stays.
        Assert.Equal([2, 2, 1, 1, 1, 1], life);
    }
}
