/*
 * Checks how a battle fills, refills and empties the hands of the hero and the monster. A test
 * adjusts the rows of the fixture that NewGame prepared, starts the battle with the hero's card
 * ids, lets a turn pass with EndTurn and compares the piles, by id through Ids or by card
 * instance. Rows, hand numbers and the static switches are set before the start, states of the
 * running battle such as CanDrawCard after it.
 */
namespace Dusmere.Game.Tests;

using System.Collections.Generic;
using System.Linq;
using Xunit;

/// <summary>How cards come into the hands, and back.</summary>
public sealed class DrawTests
{
    [Fact]
    public void A_guided_battle_deals_the_cards_in_the_order_of_their_lists_and_may_let_the_monster_begin()
    {
        using var game = NewGame();
        game.Card(6, "Damage;1@Enemy").isInherentCard = 1;
        game.Hero.StartHandNumber = 3;
        game.Monster.cardSlot = "6;1|7|3;1|2;1";
        PlayerAI.IsRandomDrawCard = BattleInitializeManager.isPlayerRandomInitCard = false;
        BattleInitializeManager.isMonsterRandomInitCard = BattleInitializeManager.isPlayerRoundFirst = false;

        game.Start(4, 2, 3, 5, 6);

        // The inherent 6 comes before 4 and 2, though it is last in the hero's list. The monster
        // has already acted: its own 6 has taken 1 of the hero's 40 HP.
        Assert.Equal(("6 4 2", "3"), (Ids(game.Player.cardHands), Ids(game.Enemy.cardHands)));
        Assert.Equal((1, 39), (game.Center.CurrentRoundNum, game.Player.heroData.hp));
    }

    [Fact]
    public void The_monster_opens_with_its_fixed_cards_and_keeps_what_it_may_not_play()
    {
        using var game = NewGame();
        game.Card(4, "FunctionNULL").actionCost = 9;
        game.Monster.cardSlotI = "3;1|2;1|4;2";
        game.Monster.cards = 5;
        game.Start();
        // Four fixed cards in the order of cardSlotI, then an ordinary 1 to reach the five of
        // cards.
        Assert.Equal("3 2 4 4 1", Ids(game.Enemy.cardHands));
        game.Enemy.cardHands[1].FrozenCount = 1;
        game.Enemy.cardHands[2].NeedReserve = true;
        game.Enemy.CanDrawCard = false;

        game.Battle.EndTurn();

        // The 2 stays because it is frozen, the first 4 because it is reserved. The other 4 costs
        // too much to be played, so it reaches the grave without entering the record.
        Assert.Equal(("2 4", "3 1 4"), (Ids(game.Enemy.cardHands), Ids(game.Enemy.cardGraves)));
        Assert.Equal([3, 1], game.Center.BattleInfo.cardRecordQueue.Select(record => record.cardID));
    }

    [Fact]
    public void The_monsters_deck_keeps_its_order_until_its_third_draw()
    {
        using var game = NewGame();
        game.Monster.cardSlot = "1;30";
        game.Start();
        // The end of the list is the top of the deck. All the cards have id 1, so the comparison
        // must tell instances apart.
        var topFirst = Enumerable.Reverse(game.Enemy.cardDecks).ToList();

        for (int draw = 1; draw <= 3; draw++)
        {
            game.Battle.EndTurn();
            Assert.Equal(draw < 3, Enumerable.Reverse(game.Enemy.cardDecks).Take(9).SequenceEqual(topFirst.Skip(draw).Take(9)));
        }
    }

    [Fact]
    public void The_kinds_of_a_monsters_cards_take_turns()
    {
        using var game = NewGame();
        game.Card(2, "FunctionNULL").drawCardType = 1;
        game.Monster.cardSlot = "1;4|2;2";

        game.Prepare().InitEnermy(game.Monster.ID);

        // Either kind may lead; they alternate until both 2s are used up, and the surplus 1s
        // follow.
        Assert.Matches("^(1 2 1 2 1 1|2 1 2 1 1 1)$", Ids(BattleDataCenter.Instance.BattleDataMonster.cardDecks));
    }

    /// <summary>
    /// Of five cards in the grave, a share of 0.5 makes 2.5 and returns 2, while 0 still returns
    /// one. With a cardNum of 9 the hero draws all that came back, so the hand shows their number.
    /// </summary>
    [Theory]
    [InlineData(0.5f, 2)]
    [InlineData(0, 1)]
    [InlineData(1, 5)]
    public void A_share_of_the_heros_grave_returns_before_he_draws(float share, int returned)
    {
        using var game = NewGame();
        game.Hero.cardNum = 9;
        game.Start(1, 1, 1, 1, 1);
        game.Player.AllHandToGrave();
        game.Player.ShufflePectRoundStart = share;

        game.Battle.EndTurn();

        Assert.Equal((returned, 0, 5 - returned), (game.Player.HandNum, game.Player.DeckNum, game.Player.GraveNum));
    }

    [Theory]
    [InlineData(10, "2 2 2 2 2 2", "")]
    [InlineData(3, "2 2 2", "2 2")]
    public void Drawn_cards_bring_their_copies_and_what_doesnt_fit_goes_to_the_grave(int limit, string hand, string grave)
    {
        using var game = NewGame();
        game.Card(2, "FunctionNULL").isCopySelfWhenDraw = 1;
        game.Hero.StartHandNumber = 0;
        game.Hero.cardNum = 2;
        game.Hero.maxHandCard = limit;
        game.Start(2, 2, 2);
        game.Player.ExtraCards = 2;

        game.Battle.EndTurn();

        // Two of three cards are drawn, and with ExtraCards at 2 each brings two copies: six cards
        // if there is room. With a limit of 3, hand and grave together hold only five.
        Assert.Equal((hand, grave, 1), (Ids(game.Player.cardHands), Ids(game.Player.cardGraves), game.Player.DeckNum));
    }

    [Fact]
    public void A_card_that_returns_does_so_only_after_it_was_played()
    {
        using var game = NewGame();
        game.Card(2, "FunctionNULL").isRecycle = 1;
        game.Start(2, 2);
        var (played, discarded) = (game.Player.cardHands[0], game.Player.cardHands[1]);
        game.Battle.Play(played);
        game.Player.HandToGrave(discarded);
        game.Player.CanDrawCard = false;

        game.Battle.EndTurn();

        // Both cards have the same row, so only the instance tells the played one from the
        // discarded one. Ordinary draws are off, as they could blur the result.
        Assert.Equal([played], game.Player.cardHands);
    }

    [Fact]
    public void A_card_brings_its_buff_along_while_it_is_in_the_hand()
    {
        using var game = NewGame();
        game.Buff(5);
        game.Card(2, "FunctionNULL").FollowBuff = 5;

        game.Start(2, 2);
        Assert.Equal(2, game.Player.getBuffLayer(5));
        game.Play(2);
        Assert.Equal(1, game.Player.getBuffLayer(5));
    }

    /// <summary>
    /// Cards 2 to 5 do nothing when played, so only the piles change. The caller disposes the
    /// fixture.
    /// </summary>
    private static BattleFixture NewGame()
    {
        var game = new BattleFixture();
        for (int id = 2; id <= 5; id++)
        {
            game.Card(id, "FunctionNULL");
        }

        return game;
    }

    private static string Ids(List<BattleData_Card> cards) => string.Join(' ', cards.Select(card => card.config.id));
}
