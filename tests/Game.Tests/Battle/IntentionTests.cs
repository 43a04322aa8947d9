/*
 * Plays small battles on a BattleFixture and checks how effects given as intentions combine:
 * answers to a hit, priorities, extra passes, turn timings, costs and previews. Where a test needs
 * its own card or buff rows, it registers them before Start; then it hands out buffs or runs
 * effects through Do, Play or EndTurn, and last reads hp, layers or costs. The sums rest on the
 * fixture's opening values, 50 hp for the enemy, 40 for the player and 3 actions, so changing
 * those breaks the numbers here.
 */
namespace Dusmere.Game.Tests;

using System.Collections.Generic;
using Dusmere.Engine;
using Xunit;

/// <summary>How intentions meet: what answers, what comes first, what is counted.</summary>
public sealed class IntentionTests
{
    /// <summary>
    /// All three answers keep the enemy at 50 hp, and the action is spent all the same: 3 - 1 = 2.
    /// Rebound alone sends the 5 damage back, so the player ends at 40 - 5 = 35.
    /// </summary>
    [Theory]
    [InlineData("Counter", 50, 40)]
    [InlineData("Immune", 50, 40)]
    [InlineData("Rebound", 50, 35)]
    public void A_buff_can_answer_what_comes_in(string type, int enemyHp, int playerHp)
    {
        using var game = new BattleFixture();
        game.Card(2, "Damage;5@Enemy").actionCost = 1;
        var answer = game.Intention("FunctionNULL");
        answer.intentionType.Add(type);
        game.Tables.Add(answer);
        game.Buff(5, answer);
        game.Start();
        game.Center.BuffLogic.AddBuffLayer(game.Enemy, 5, 1, null, isFromRune: false);

        game.Play(2);

        Assert.Equal((enemyHp, playerHp, 2), (game.Enemy.heroData.hp, game.Player.heroData.hp, game.Player.Action));
    }

    /// <summary>
    /// The higher priority acts first. At 6000 the bonus comes before the critical hit, (10 + 4) *
    /// 1.5 = 21; at 5000 it comes after, 10 * 1.5 + 4 = 19.
    /// </summary>
    [Theory]
    [InlineData(6000, 21)]
    [InlineData(5000, 19)]
    public void Damage_is_changed_before_or_after_the_critical_hit_by_priority(int priority, int damage)
    {
        using var game = new BattleFixture();
        // A rate of 1 makes the hit critical for certain, which keeps chance out of the sums.
        game.Hero.StandardCritalRate = game.Hero.CurrentCritalRate = 1;
        game.Hero.criticalDamage = 1.5f;
        game.Buff(5, game.Intention("ChangeDamage;4", "WhenRoleRaiseIntention", priority: priority));

        // With it in the round, the critical hit is placed by priority, not at the end.
        game.Buff(6, game.Intention("FunctionNULL", "WhenRoleRaiseIntention", priority: 9000));
        game.Start();
        game.Center.BuffLogic.AddBuffLayer(game.Player, 5, 1, null, isFromRune: false);
        game.Center.BuffLogic.AddBuffLayer(game.Player, 6, 1, null, isFromRune: false);

        game.Do("Damage;10@Enemy");

        Assert.Equal(50 - damage, game.Enemy.heroData.hp);
    }

    /// <summary>
    /// The passes are 1, plus EffecTwice, plus 1 more when SetNextCardTwice is waiting: EffecTwice
    /// 1 with a waiting pass gives 3.
    /// </summary>
    [Theory]
    [InlineData(0, false, 1)]
    [InlineData(0, true, 2)]
    [InlineData(2, false, 3)]
    [InlineData(1, true, 3)]
    public void A_card_can_act_several_times(int effecTwice, bool isTwice, int passes)
    {
        using var game = new BattleFixture();
        game.Card(2, "Damage;1@Enemy").EffecTwice = effecTwice;
        game.Start();
        if (isTwice)
        {
            game.Do("SetNextCardTwice;1;0");
        }

        var card = game.Give(game.Player, 2);
        // The preview must not use up the waiting pass, since the play after it still has to deal
        // the full count.
        CardSimulationManager.Simulate(card, isFilterSpecialWhenSimulator: true);
        Assert.Equal(passes, card.RealDamagePoint);
        game.Play(2);
        Assert.Equal(50 - passes, game.Enemy.heroData.hp);
        game.Play(1);
        game.Play(2);
        // The second play of card 2 has lost the one-off pass but keeps those of its own row: with
        // EffecTwice 1 the enemy goes from 47 to 45.
        Assert.Equal(50 - passes - 1 - effecTwice, game.Enemy.heroData.hp);
    }

    /// <summary>
    /// The last parameter of the effect decides first: 0 sends the card to the grave and 1 keeps it
    /// out, whatever isExile says. With 2 the card's own isExile decides.
    /// </summary>
    [Theory]
    [InlineData(0, 0, 1)]
    [InlineData(0, 1, 0)]
    [InlineData(1, 0, 1)]
    [InlineData(1, 1, 0)]
    [InlineData(0, 2, 1)]
    [InlineData(1, 2, 0)]
    public void A_card_that_acted_twice_leaves_the_battle_when_the_effect_says_so(int cardMark, int effectMark, int inGrave)
    {
        using var game = new BattleFixture();
        game.Card(2, "FunctionNULL").isExile = cardMark;
        game.Start().Do($"SetNextCardTwice;1;{effectMark}");

        game.Play(2);

        Assert.Equal(inGrave, game.Player.FindGraveCardNumByIdList([2]));
    }

    [Fact]
    public void Buffs_that_answer_each_other_without_end_are_cut_off_and_act_again_later()
    {
        using var game = new BattleFixture();
        game.Buff(5, game.Intention("AddBuff;6;1", "AfterBuffAdded", "All"));
        game.Buff(6, game.Intention("AddBuff;5;1", "AfterBuffAdded", "All"));
        game.Start();

        // Each of the two buffs adds a layer of the other, so a single AddBuff would go round for
        // ever; the battle has to cut the chain and log one error.
        game.Do("AddBuff;5;1");
        Assert.Contains("infinite loop", Assert.Single(game.Errors));
        int layers = game.Player.getBuffLayer(5);
        game.Do("AddBuff;5;1");
        // A gain of more than 10 layers from one AddBuff;5;1 shows that the chain runs again, so
        // the cut is no lasting ban.
        Assert.True(game.Player.getBuffLayer(5) > layers + 10);
        game.Errors.Clear();
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void A_buff_acts_by_its_layers_at_its_moment_and_cleans_itself_up_on_both_roads_of_a_moment(bool isTimingInEventCenter)
    {
        using var game = new BattleFixture();
        // The flag is read for the next battle, so it has to be set before Start.
        BattleConfig.Instance.isTimingInEventCenterNextBattle = isTimingInEventCenter;
        var poison = game.Intention("Damage;2", "WhenRoleStartTurn");
        // This makes the effect count by layers: 2 damage times 3 layers takes the enemy from 50
        // to 44.
        poison.isFunctionByBuffLayer = "1";
        game.Buff(68, poison);
        var once = game.Buff(7);
        once.selfCleaning = "WhenRoleEndTurn|Self";
        game.Tables.Add(once);
        game.Start().Do("AddBuff;68;3@Enemy", "AddBuff;7;2");

        game.Battle.EndTurn();

        Assert.Equal(44, game.Enemy.heroData.hp);
        Assert.Equal(0, game.Player.getBuffLayer(7));
    }

    [Fact]
    public void What_lasts_some_turns_ends_with_the_owners_turns()
    {
        using var game = new BattleFixture();
        game.Card(2, "FunctionNULL").actionCost = 2;
        game.Start();
        var card = game.Give(game.Player, 2);
        card.SetActionCostWithBack(1, 1);
        card.SetActionCostWithBack(0, 2);
        card.FrozenCount = 1;

        // The cost of 1 was set for one turn and the cost of 0 for two. After the first turn the 0
        // still holds while the freeze is over; after the second the row's own cost of 2 is back.
        game.Battle.EndTurn();
        Assert.Equal((0, false), (card.TempActionCost, card.IsFrozen));
        game.Battle.EndTurn();
        Assert.Equal(2, card.TempActionCost);
    }

    /// <summary>
    /// The row's 3, less 1 from the pool change, plus 1 from the second effect, is 3; counting the
    /// lasting -1 twice would give 2. The -9 case shows that a cost stops at 0.
    /// </summary>
    [Theory]
    [InlineData("AddAllCardCost;1", 3)]
    [InlineData("ChangeCostByCardPool;1;2", 3)]
    [InlineData("AddCostRandom;1;1;1", 3)]
    [InlineData("AddCostRandomByType;0;1;-9;1", 0)]
    [InlineData("AddCostBySelect;0;1;1;1", 3)]
    public void A_cost_that_lasts_in_the_hand_counts_once_in_later_changes(string effect, int cost)
    {
        using var game = new BattleFixture();
        game.Card(2, "FunctionNULL").actionCost = 3;
        game.Start();
        var card = game.Give(game.Player, 2);

        game.Do("ChangeHandCostByPool;-1;2", effect);

        Assert.Equal(cost, card.TempActionCost);
    }

    [Fact]
    public void A_buff_that_answers_a_draw_knows_the_drawn_card()
    {
        using var game = new BattleFixture();
        game.Card(2, "FunctionNULL").cardType = 7;
        game.Buff(1);
        game.Buff(5, BattleFixture.When(game.Intention("AddBuff;1;1", "RoleDrawCard"), "DrawCardType##7"));
        // With no opening hand all five cards stay in the deck and are drawn once the buff is in
        // place. Two of them are of type 7, hence 2 shield layers.
        game.Hero.StartHandNumber = 0;
        game.Start(1, 2, 1, 2, 1);
        game.Center.BuffLogic.AddBuffLayer(game.Player, 5, 1, null, isFromRune: false);

        game.Do("DrawCard;5");

        Assert.Equal(2, game.Player.GetShieldLayer());
    }

    [Fact]
    public void Buffs_of_one_moment_act_by_priority_and_then_in_the_order_they_came()
    {
        using var game = new BattleFixture();
        const string Moment = "WhenRoleEndTurn";
        // At priority 50 buff 5 sets hp to 9, then buff 6, which came later, sets it to 20; the -1
        // at priority 10 comes last and gives 19. Swapping the two setters would end at 8, and
        // finishing one buff before the next at 20.
        game.Buff(5, game.Intention("AddHp;-1", Moment, priority: 10), game.Intention("SetHpValue;9", Moment, priority: 50));
        game.Buff(6, game.Intention("SetHpValue;20", Moment, priority: 50));
        game.Start().Do("AddBuff;5;1", "AddBuff;6;1");

        game.Battle.EndTurn();

        Assert.Equal(19, game.Player.heroData.hp);
    }

    [Fact]
    public void An_extra_pass_that_still_waits_ends_with_its_battle()
    {
        using var game = new BattleFixture();
        game.Start().Do("SetNextCardTwice;1;0");
        // Disposing the battle has to drop the waiting pass; if it lived on into the next Start,
        // the 5 damage would fall twice and leave 40.
        game.Battle.Dispose();

        game.Start().Do("Damage;5@Enemy");

        Assert.Equal(45, game.Enemy.heroData.hp);
    }

    [Fact]
    public void The_developer_can_time_plays_and_previews()
    {
        using var game = new BattleFixture();
        var lines = new List<string>();
        EngineConsole.Current.MessageLogged += (text, _, _) => lines.Add(text);
        StopwatchManager.isEnable = LogBattle.isLogPerform = true;

        // The test plays no card itself, so the lines about plays and previews have to come from
        // what Start and EndTurn set off.
        game.Start().Battle.EndTurn();

        // The Chinese labels mean playing a card and simulating. They are matched as parts of a
        // line, so the text around them is free to differ.
        string[] starts = ["#Perform#打牌_0 ms", "#Perform#模拟_0 ms", "#Perform#打牌RaiseEvent_0 ms"];
        Assert.All(starts, start => Assert.Contains(lines, line => line.Contains(start)));
    }

    [Fact]
    public void A_failing_row_is_reported_and_the_battle_goes_on()
    {
        using var game = new BattleFixture();
        // The first row names an unknown function and the second has x where a number belongs; 50
        // - 5 = 45 proves that the last row still acts after them.
        game.Card(2, "NoSuchThing;1", "Damage;x@Enemy", "DrawCard;1;2", "Damage;5@Enemy");
        game.Start();

        game.Play(2);

        Assert.Equal(45, game.Enemy.heroData.hp);
        Assert.Contains(game.Errors, error => error.Contains("NoSuchThing", System.StringComparison.Ordinal));
        Assert.Contains(game.Errors, error => error.Contains("i3", System.StringComparison.Ordinal));
        game.Errors.Clear();
    }

    [Fact]
    public void A_preview_tells_what_a_card_would_do_and_whether_it_can_be_paid()
    {
        using var game = new BattleFixture();
        game.Card(2, "Damage;7@Enemy", "AddBuff;1;4").actionCost = 2;
        game.Card(3, "Damage;7@Enemy").actionCost = 4;
        game.Buff(1);
        game.Start();

        var card = game.Give(game.Player, 2);
        CardSimulationManager.Simulate(card, isFilterSpecialWhenSimulator: true);
        // The result holds the hp that the enemy would have, 50 - 7 = 43, while the next assert
        // finds the real enemy still at 50.
        Assert.Equal((7, 4, 2, 43), (card.RealDamagePoint, card.RealShieldPoint, card.simulaterResult.actionCost, card.simulaterResult.hp));
        Assert.Equal((PlayResult.Success, 50), (card.Result, game.Enemy.heroData.hp));

        card = game.Give(game.Player, 3);
        CardSimulationManager.Simulate(card, isFilterSpecialWhenSimulator: true);
        // A cost of 4 is more than the 3 actions at hand, so the preview reports ActionLimit
        // instead of Success.
        Assert.Equal(PlayResult.ActionLimit, card.Result);
    }
}
