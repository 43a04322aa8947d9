/*
 * Compares what CardSimulationManager shows for a card with what a real play or turn then does,
 * and checks that previewing changes nothing. Simulate previews one card, while SimulateTurn works
 * through the enemy's hand as its coming turn would. Results are read from the card itself, from
 * RealDamagePoint, RealShieldPoint and simulaterResult. PreviewWatch gathers traces of side
 * effects and is created after the setup, since the setup changes the battle for real. Where a
 * test both previews and plays, the preview has to come first, on the untouched state.
 */
namespace Dusmere.Game.Tests;

using System.Linq;
using Xunit;

public sealed class PreviewTests
{
    /// <summary>Every function there is, with parameters that let it do something.</summary>
    public static TheoryData<string> AllFunctions => [.. SampleEffects.All];

    [Theory]
    [MemberData(nameof(AllFunctions))]
    public void A_preview_leaves_nothing_behind(string effect)
    {
        using var game = SampleEffects.NewGame();
        // An extra draw and an extra pass are left waiting, so that a preview has something it
        // could wrongly use up.
        game.Do("SetNextDrawCardExtra;1", "SetNextCardTwice;1;1");
        game.Card(50, effect);
        var watch = new PreviewWatch();

        CardSimulationManager.Simulate(game.Give(game.Player, 50), isFilterSpecialWhenSimulator: false);
        CardSimulationManager.Simulate(game.Give(game.Enemy, 50), isFilterSpecialWhenSimulator: true);

        // The count guards against a list of traces that is empty just because the watch saw no
        // preview.
        Assert.Equal(2, watch.Previews);
        Assert.Empty(watch.Traces);
    }

    /// <summary>
    /// The card counts itself: with 0 plays before it, it is play 1, and with 2 before it, play 3.
    /// The same holds for the grave, where 1 + 1 is not more than 2 but 2 + 1 is.
    /// </summary>
    [Theory]
    [InlineData("Expression==1;BattleInfo_PlayerCurrentPlayNum", 0, 5)]
    [InlineData("Expression==1;BattleInfo_PlayerCurrentPlayNum", 1, 0)]
    [InlineData("Expression==3;BattleInfo_PlayerPlayNum", 2, 5)]
    [InlineData("SelfGraveCard>2", 1, 0)]
    [InlineData("SelfGraveCard>2", 2, 5)]
    public void A_card_that_counts_plays_or_the_grave_shows_the_damage_that_it_then_deals(string condition, int playedBefore, int damage)
    {
        using var game = new BattleFixture();
        game.Card(2, "FunctionNULL").Intentions = BattleFixture.When(game.Intention("Damage;5@Enemy"), condition).proro_key_1;
        game.Tables.Add(game.Tables.Card(2)!.Row);
        game.Start(1, 1, 2);
        for (int i = 0; i < playedBefore; i++)
        {
            game.Play(1);
        }

        CardSimulationManager.Simulate(game.InHand(2), isFilterSpecialWhenSimulator: true);
        int shown = game.InHand(2).RealDamagePoint;
        game.Play(2);

        Assert.Equal((damage, damage), (shown, 50 - game.Enemy.heroData.hp));
    }

    [Fact]
    public void A_card_that_grows_and_acts_twice_shows_both_blows_and_still_acts_twice_when_it_is_played()
    {
        using var game = new BattleFixture();
        game.Card(2, "DamageByCardValue;1;1@Enemy", "ChangeCardValue;1;4").SavedValues = "8";
        game.Tables.Add(game.Tables.Card(2)!.Row);
        game.Start(2).Do("SetNextCardTwice;1;0");

        // The saved value 8 gives the first blow, grows by 4 and gives 12 on the second pass: 8 +
        // 12 = 20. The play could not repeat the 20 if the preview had kept the growth (12 + 16 =
        // 28) or spent the extra pass (8).
        CardSimulationManager.Simulate(game.InHand(2), isFilterSpecialWhenSimulator: true);
        int shown = game.InHand(2).RealDamagePoint;
        game.Play(2);

        Assert.Equal((20, 20), (shown, 50 - game.Enemy.heroData.hp));
    }

    [Theory]
    [InlineData(0, 11)]
    [InlineData(1, 7)]
    [InlineData(2, 0)]
    public void A_card_shows_what_the_stun_meter_takes_after_the_stuns_so_far(int stuns, int gain)
    {
        using var game = new BattleFixture();
        game.Card(2, "AddDizziness;3@Enemy", "PhysicalDamage;8@Enemy");
        var card = game.Start(2).InHand(2);
        for (int i = 0; i < stuns; i++)
        {
            // The second stun is given twice the amount: the shift yields maxDizziness times 1,
            // then times 2. The stun count in the assert proves that this setup worked and that
            // the card adds no stun of its own.
            game.Do($"AddDizziness;{game.Enemy.heroData.maxDizziness << i}@Enemy");
        }

        CardSimulationManager.Simulate(card, isFilterSpecialWhenSimulator: true);
        game.Play(2);

        Assert.Equal(
            (stuns, gain, gain),
            (game.Center.BattleRecordManager.GetStunCount(), card.simulaterResult.dizziness, game.Enemy.heroData.dizziness));
    }

    /// <summary>
    /// Of 5 layers the hit of 8 uses up all, and 3 get through. Layers that the card strips off
    /// beforehand are not blocked damage: after -2 there are 3 left to block, so 5 get through.
    /// </summary>
    [Theory]
    [InlineData("PhysicalDamage;8@Enemy", 3, 5)]
    [InlineData("AddBuff;1;-9999@Enemy PhysicalDamage;8@Enemy", 8, 0)]
    [InlineData("AddBuff;1;-2@Enemy PhysicalDamage;8@Enemy", 5, 3)]
    public void Only_what_a_hit_uses_up_of_a_shield_counts_as_blocked(string effects, int damage, int blocked)
    {
        using var game = new BattleFixture();
        game.Buff(1, game.Intention("ChangeDamageByBuffLayer;1;1", "WhenRoleRaiseIntention", "All"));
        game.Card(2, effects.Split(' '));
        var card = game.Start(2).InHand(2);
        game.Enemy.AddBuff(1, 5);

        CardSimulationManager.Simulate(card, isFilterSpecialWhenSimulator: true);

        Assert.Equal((damage, blocked), (card.RealDamagePoint, card.simulaterResult.ShieldTaken));
    }

    [Fact]
    public void Layers_stop_at_their_most_and_a_card_shows_how_many_still_come()
    {
        using var game = new BattleFixture();
        game.Buff(1);
        game.Card(2, $"AddBuff;1;{int.MaxValue}@Self");
        var card = game.Start(2).InHand(2);
        // The limit is 9999, so on top of 9000 there is room for 999. The card asks for
        // int.MaxValue, and 9000 plus that does not fit an int, which makes this a test of the
        // overflow as well.
        game.Player.AddBuff(1, 9000);

        CardSimulationManager.Simulate(card, isFilterSpecialWhenSimulator: true);
        game.Play(2);

        Assert.Equal((999, 9999), (card.RealShieldPoint, game.Player.GetShieldLayer()));
    }

    [Fact]
    public void Cards_that_a_card_sends_from_the_deck_to_the_grave_count_for_the_damage_that_it_shows()
    {
        using var game = new BattleFixture();
        game.Card(2, "RandomDiscardFromDeck;2", "HitByExpression;Self_GraveNum@Enemy");
        var card = game.Start(1, 1, 1, 1, 1, 1, 1).Give(game.Player, 2);

        CardSimulationManager.Simulate(card, isFilterSpecialWhenSimulator: true);

        // The 3 are the two discarded cards and the played card itself. The real deck and grave
        // keep their 2 and 0 cards, for nothing was played.
        Assert.Equal((3, 2, 0), (card.RealDamagePoint, game.Player.DeckNum, game.Player.GraveNum));
    }

    [Fact]
    public void How_many_cards_come_counts_in_a_preview_but_not_which_ones()
    {
        using var game = new BattleFixture();
        var ofRed = BattleFixture.When(game.Intention("Damage;9@Enemy", "RoleDrawCard"), "DrawCardType##1");
        game.Buff(5, game.Intention("Damage;2@Enemy", "RoleDrawCard"), ofRed);
        game.Card(2, "DrawCard;3");
        game.Card(3, "FunctionNULL").cardType = 1;
        game.Start(3, 3, 3, 3, 3, 3, 3);
        game.Player.AddBuff(5, 1);
        var card = game.Give(game.Player, 2);

        CardSimulationManager.Simulate(card, isFilterSpecialWhenSimulator: true);
        game.Play(2);

        // Two cards are left in the deck, so DrawCard;3 brings two. The preview counts 2 damage
        // for each, 4 in all; the bonus of 9 hangs on the type of the drawn card, which a preview
        // must not give away, and joins in the play: 2 * (2 + 9) = 22.
        Assert.Equal((4, 22), (card.RealDamagePoint, 50 - game.Enemy.heroData.hp));
    }

    /// <summary>
    /// Three cards of cost 1 wait in the order 4, 2, 3. With 2 actions card 3 is left over, yet it
    /// still shows the 9 layers that card 2 brings; with 1 action card 2 is not reached either, so
    /// it shows 0.
    /// </summary>
    [Theory]
    [InlineData(3, 9, false)]
    [InlineData(2, 9, true)]
    [InlineData(1, 0, true)]
    public void A_card_in_its_turn_finds_what_the_cards_before_it_have_left(int actions, int damage, bool isLeftOver)
    {
        using var game = new BattleFixture();
        game.Buff(1);
        game.Card(2, "AddBuff;1;9@Self").actionCost = 1;
        game.Card(3, "DamageBySelfBuff;1;1@Enemy").actionCost = 1;
        game.Card(4, "FunctionNULL").actionCost = 1;
        game.Start();
        game.Enemy.heroData.action = actions;
        // The actions at hand are emptied, so the plan has to reckon with heroData.action, which
        // the coming turn brings.
        game.Enemy.Action = 0;
        game.Give(game.Enemy, 4);
        game.Give(game.Enemy, 2);
        var card = game.Give(game.Enemy, 3);
        var watch = new PreviewWatch();

        CardSimulationManager.SimulateTurn(game.Enemy);

        Assert.Equal((damage, isLeftOver), (card.RealDamagePoint, card.simulaterResult.IsLeftOver));

        // The monster tries every card before it plays one; those that it leaves stay in the dark.
        CardSimulationManager.Simulate(card, isFilterSpecialWhenSimulator: true);
        Assert.Equal(isLeftOver, card.simulaterResult.IsLeftOver);
        Assert.Empty(watch.Traces);
    }

    /// <summary>
    /// Card 2 brings card 3 with 4 damage, which brings card 4 with 2, and all of it is credited to
    /// card 2: 4 + 2 = 6. At cost 9 card 3 cannot be paid and the chain ends at 0. The card 4 that
    /// was already in the hand answers for its own 2 alone.
    /// </summary>
    [Theory]
    [InlineData(0, 6)]
    [InlineData(9, 0)]
    public void A_card_in_its_turn_answers_for_those_that_it_brings_along_to_be_played_at_once(int cost, int damage)
    {
        using var game = new BattleFixture();
        game.Card(2, "CreateCardsToHandById;3;1@Self").actionCost = 1;
        game.Card(3, "Damage;4@Enemy", "CreateCardsToHandById;4;1@Self").actionCost = cost;
        game.Card(4, "Damage;2@Enemy").actionCost = 0;
        game.Start();
        // The hand is emptied so that the plan holds just the cards given next; any other would
        // add plays of its own.
        game.Enemy.AllHandToGrave();
        var card = game.Give(game.Enemy, 2);
        var other = game.Give(game.Enemy, 4);
        var watch = new PreviewWatch();

        CardSimulationManager.SimulateTurn(game.Enemy);

        Assert.Equal((damage, 2), (card.RealDamagePoint, other.RealDamagePoint));
        Assert.Empty(watch.Traces);
    }

    [Fact]
    public void The_cards_that_the_monster_will_lock_in_the_heros_hand_count_in_its_plan()
    {
        using var game = new BattleFixture();
        game.Buff(1);
        game.Card(2, "RandomFreezeCard;2;1@Enemy").actionCost = 0;
        // Two of the hero's three cards get frozen, each is worth 4 layers, and the damage follows
        // the layers: 2 * 4 = 8. The plan has to carry the freeze from card 2 over to this card,
        // though no real card is frozen yet.
        game.Card(3, "AddBuffByHandFreeze;1;1;4", "DamageBySelfBuff;1;1@Enemy").actionCost = 0;
        game.Start(1, 1, 1);
        game.Give(game.Enemy, 2);
        var card = game.Give(game.Enemy, 3);

        CardSimulationManager.SimulateTurn(game.Enemy);
        int shown = card.RealDamagePoint;
        game.Battle.EndTurn();

        Assert.Equal((8, 8), (shown, 40 - game.Player.heroData.hp));
    }

    /// <summary>
    /// The effect takes 2 random cards before the monster can act. A hand of 1 or 2 is surely lost,
    /// so all of it lies dark; of 3 one is spared, but which one is up to chance, so none is
    /// marked.
    /// </summary>
    [Theory]
    [InlineData("RandomDiscard;2@Enemy", 1, true)]
    [InlineData("RandomDiscard;2@Enemy", 2, true)]
    [InlineData("RandomDiscard;2@Enemy", 3, false)]
    [InlineData("RandomFreezeCard;2;1@Enemy", 2, true)]
    [InlineData("RandomFreezeCard;2;1@Enemy", 3, false)]
    public void A_hand_that_the_end_of_the_heros_turn_takes_whole_lies_dark(string atItsEnd, int cards, bool isLeftOver)
    {
        using var game = new BattleFixture();
        game.Buff(1, game.Intention(atItsEnd, "WhenRoleEndTurn"));
        game.Card(2, "Damage;5@Enemy").actionCost = 0;
        game.Start();
        game.Enemy.AllHandToGrave();
        game.Player.AddBuff(1, 1);
        var hand = Enumerable.Range(0, cards).Select(_ => game.Give(game.Enemy, 2)).ToList();
        var watch = new PreviewWatch();

        CardSimulationManager.SimulateTurn(game.Enemy);

        Assert.All(hand, card => Assert.Equal(isLeftOver, card.simulaterResult.IsLeftOver));
        Assert.Empty(watch.Traces);
    }

    /// <summary>
    /// The hero's buff gives the monster 3 layers whenever the hero's turn ends. An extra turn puts
    /// two such ends before the monster's turn, so the damage is 2 * 3 = 6, and EndTurn has to be
    /// called twice to get there.
    /// </summary>
    [Theory]
    [InlineData("FunctionNULL", 1, 3)]
    [InlineData("ExtraTurn", 2, 6)]
    public void The_monsters_plan_knows_of_the_turn_that_the_hero_has_won_before_it(string effect, int turns, int damage)
    {
        using var game = new BattleFixture();
        game.Buff(1);
        game.Buff(5, game.Intention("AddBuff;1;3@Enemy", "WhenRoleEndTurn"));
        game.Card(2, "DamageBySelfBuff;1;1@Enemy").actionCost = 0;
        game.Start().Do(effect);
        game.Player.AddBuff(5, 1);
        var card = game.Give(game.Enemy, 2);
        var watch = new PreviewWatch();

        CardSimulationManager.SimulateTurn(game.Enemy);
        int shown = card.RealDamagePoint;
        for (int turn = 0; turn < turns; turn++)
        {
            game.Battle.EndTurn();
        }

        Assert.Equal((damage, damage), (shown, 40 - game.Player.heroData.hp));
        Assert.Empty(watch.Traces);
    }

    /// <summary>
    /// Either a ban on card type 1 or too little mana gets the gift refused. The third case differs
    /// from the first just in the giver's mana, 2 against the monster's 1, so what the gift asks
    /// for goes by the one who gave it.
    /// </summary>
    [Theory]
    [InlineData("FunctionNULL", 0, false)]
    [InlineData("CantCardType;1", 0, true)]
    [InlineData("FunctionNULL", 2, true)]
    public void A_card_that_the_monster_will_be_refused_lies_dark(string atItsTurn, int giversMana, bool isLeftOver)
    {
        using var game = new BattleFixture();
        game.Buff(5, game.Intention(atItsTurn, "WhenRoleStartTurn"));
        var row = game.Card(2, "Damage;5@Enemy", "CostAllMana");
        (row.actionCost, row.cardType) = (0, 1);
        game.Start();
        game.Enemy.AllHandToGrave();
        game.Enemy.AddBuff(5, 1);
        // With both hands emptied the gift is the one card that can be chosen, and the one that
        // Assert.Single finds on the other side.
        game.Player.AllHandToGrave();
        game.Give(game.Player, 2);
        game.Do("SelectHandCardToEnemy;1");
        (game.Player.Mp, game.Enemy.Mp) = (giversMana, 1);
        var (gift, watch) = (Assert.Single(game.Enemy.cardHands), new PreviewWatch());

        CardSimulationManager.SimulateTurn(game.Enemy);
        Assert.Equal(isLeftOver, gift.simulaterResult.IsLeftOver);
        Assert.Empty(watch.Traces);

        game.Battle.EndTurn();
        Assert.Equal(isLeftOver ? 50 : 45, game.Enemy.heroData.hp);
    }

    /// <summary>
    /// Tests the watch itself, because empty traces elsewhere would prove nothing if it missed
    /// things. The listener draws from GlobalRandom when the previewed card counts as played, and
    /// that one draw must leave exactly one trace, which names SeededRandom.
    /// </summary>
    [Fact]
    public void The_watch_over_previews_sees_a_single_draw_of_chance()
    {
        using var game = SampleEffects.NewGame();
        var watch = new PreviewWatch();
        game.Center.Events.AddListener<BattleIntentionCardPlayedEvent>(_ => GlobalRandom.Current.Range(0, 2));

        CardSimulationManager.Simulate(game.InHand(2), isFilterSpecialWhenSimulator: false);

        Assert.Contains(nameof(SeededRandom), Assert.Single(watch.Traces));
    }
}
