/*
 * Plays battles without a scene and checks hit points, rounds and results along the way. Each
 * fixture gets its cards, buffs and monster values first and is started afterwards, since Player,
 * Enemy and Center throw until a battle exists. Do and Play run cards, EndTurn ends the hero's
 * turn, and a few tests raise an event themselves and then run the stage. Unless a test changes
 * it, the hero has 40 HP and 3 actions and the monster 50 HP. Disposing the fixture fails a test
 * that leaves logged errors behind.
 */
namespace Dusmere.Game.Tests;

using System.Collections.Generic;
using System.Linq;
using Dusmere.Engine;
using Dusmere.ProtoConfig;
using Dusmere.QellData;
using Xunit;

/// <summary>The course of a battle: turns, deaths, returns and ends.</summary>
public sealed class BattleFlowTests
{
    [Fact]
    public void A_played_card_is_paid_for_acts_and_goes_to_the_grave()
    {
        using var game = new BattleFixture();
        game.Card(2, "PhysicalDamage;6@Enemy", "AddBuff;1;4").actionCost = 2;
        game.Buff(1);
        game.Start();

        game.Play(2);

        // The monster falls from 50 to 44, and 2 of the 3 actions are spent. The deck was empty at
        // Start and Play put the card into the hand itself, so the hand is empty again.
        Assert.Equal(44, game.Enemy.heroData.hp);
        Assert.Equal(4, game.Player.GetShieldLayer());
        Assert.Equal(1, game.Player.Action);
        Assert.Equal(1, game.Player.GraveNum);
        Assert.Equal(0, game.Player.HandNum);
    }

    [Fact]
    public void The_trace_follows_a_battle_without_touching_it()
    {
        using var game = new BattleFixture();
        game.Card(2, "PhysicalDamage;6@Enemy", "AddBuff;1;4");
        game.Buff(1, game.Intention("AddHp;1", timing: "AfterRoleRaisedIntention"));
        LogBattle.isLog = LogBattle.isLogDetail = LogBattle.isLogTiming = LogBattle.isLogTimingRaise = LogBattle.isLogFunction = true;
        LogBattle.isLogMonsterAI = LogBattle.isLogLastStrikes = LogBattle.isLogCurStrikes = LogBattle.isLogSortIntention = true;
        var lines = new List<string>();
        // Subscribed before Start, so that the lines of the opening are caught too.
        EngineConsole.Current.MessageLogged += (text, _, _) => lines.Add(text);
        game.Start();

        game.Play(2);
        game.Battle.EndTurn();

        // The 6 damage must leave 44 and the turn must lead to round 2 although everything is
        // being traced.
        Assert.Equal((44, 2), (game.Enemy.heroData.hp, game.Center.CurrentRoundNum));
        foreach (string mark in new[] { "#Play#", "#Fun#", "#DD#", "#sort#", "#Timing#", "#LastCmds#", "#ai#", "#Step#怪物打牌" })
        {
            Assert.Contains(lines, line => line.Contains(mark, System.StringComparison.Ordinal));
        }
    }

    [Fact]
    public void Turns_alternate_until_a_role_is_dead()
    {
        using var game = new BattleFixture();
        game.Card(2, "Damage;10@Enemy").actionCost = 1;
        game.Monster.cardSlot = "2;10";
        // One action and a card that costs one keep the monster to a single hit of 10 a turn.
        game.Monster.actions = 1;
        game.Start();

        for (int round = 1; round <= 3; round++)
        {
            Assert.Equal(round, game.Center.CurrentRoundNum);
            Assert.Equal(40 - (10 * (round - 1)), game.Player.heroData.hp);
            game.Battle.EndTurn();
        }

        // Three turns took 30, so the hero still has 10 HP; the fourth hit brings him to 0 and the
        // battle is lost.
        Assert.False(game.Battle.IsOver);
        game.Battle.EndTurn();
        Assert.True(game.Battle.IsOver);
        Assert.False(game.Battle.IsWon);
    }

    [Fact]
    public void A_victory_brings_the_hero_back_to_the_run()
    {
        using var game = new BattleFixture();
        game.Monster.expDrop = 7;
        game.Monster.goldDrop = "5|6";
        game.Start();

        game.Do("AddHp;-12", "AddGold;3", "Damage;50@Enemy");

        Assert.True(game.Battle.IsWon);
        // 40 - 12 leaves 28 HP for the run's hero. His 3 coins are those the card gave; the
        // dropped gold of 5 stands in battleResult and isn't among them.
        Assert.Equal((28, 3, 1), (game.Hero.hp, game.Hero.coin, game.Hero.TotalKillMonsterNum));
        Assert.Equal((7, 5), (game.Hero.battleResult!.rewardExpNum, game.Hero.battleResult.rewardGoldNum));
    }

    [Fact]
    public void Who_escapes_keeps_his_wounds_and_who_dies_on_the_way_has_not_escaped()
    {
        // Each case has a block of its own, so that one fixture leaves its GameContext before the
        // next enters another.
        using (var game = new BattleFixture())
        {
            game.Start().Do("AddHp;-12", "Escape");
            Assert.True(game.Battle.IsOver);
            Assert.Equal((1, 0, 28), (game.Center.Result.isEscape, game.Center.Result.isWin, game.Hero.hp));
        }

        using (var game = new BattleFixture())
        {
            game.Start().Do("Escape", "AddHp;-40");
            Assert.True(game.Battle.IsOver);
            // Effects behind Escape still run, so the outcome depends on the whole card: losing 40
            // of 40 HP voids the escape, and the run's hero keeps the 40 HP he came with.
            Assert.Equal((0, 40), (game.Center.Result.isEscape, game.Hero.hp));
        }

        using (var game = new BattleFixture())
        {
            game.Start().Do("Escape", "Damage;50@Enemy");
            // Here the monster dies after the escape was called, which makes it a victory instead.
            Assert.Equal((0, 1), (game.Center.Result.isEscape, game.Center.Result.isWin));
        }
    }

    [Theory]
    [InlineData(5, 10)]
    [InlineData(-4, 6)]
    public void Who_escapes_takes_no_gold_along_but_pays_what_he_has_spent(int gold, int left)
    {
        using var game = new BattleFixture();
        game.Hero.coin = 10;

        game.Start().Do($"AddGold;{gold}", "Escape");

        // A gain of 5 is dropped and leaves 10, while a loss of 4 is kept and leaves 10 - 4 = 6.
        Assert.Equal(left, game.Hero.coin);
    }

    [Fact]
    public void A_card_that_was_given_away_is_paid_by_the_monster_and_acts_wholly_for_the_giver()
    {
        using var game = new BattleFixture();
        game.Buff(1, game.Intention("ChangeDamageByBuffLayer;1;1", "WhenRoleRaiseIntention", "All"));
        game.Card(2, "AddBuff;1;4", "Damage;6@Enemy").actionCost = 2;
        // The deck holds card 2 alone, so that is the card given away.
        game.Start(2).Do("SelectHandCardToEnemy;1");

        game.Battle.EndTurn();

        // Self and Enemy in the card's effects still follow the giver: the hero gets the 4 layers,
        // and the monster that plays the card loses 6 of its own 50 HP. The cost of 2 comes off
        // the monster's 3 actions.
        Assert.Equal((4, 0), (game.Player.GetShieldLayer(), game.Enemy.GetShieldLayer()));
        Assert.Equal((40, 44, 1), (game.Player.heroData.hp, game.Enemy.heroData.hp, game.Enemy.Action));
    }

    [Fact]
    public void A_hero_who_draws_as_his_turn_ends_draws_nothing_as_the_next_starts()
    {
        using var game = new BattleFixture();
        game.Start(1, 1, 1, 1, 1, 1, 1, 1);
        ((PlayerAI)game.Center.Controllers.GetRoleAI(isTargetPlayer: true)).drawCardOnRoundType = PlayerAI.DrawCardOnRoundType.OnRoundEnd;

        // Raised directly and not through EndTurn, so that the hand can be counted before the
        // stage runs on: 5 dealt and 1 drawn make 6.
        game.Center.Events.Raise(new BattleEventPlayerRoundEnd());
        Assert.Equal(6, game.Player.HandNum);
        game.Battle.Stage.Run();
        // Two of the 8 cards are still in the deck, so a second draw would show as a hand of 7.
        Assert.Equal((2, 6), (game.Center.CurrentRoundNum, game.Player.HandNum));
    }

    [Fact]
    public void An_extra_turn_skips_the_monster_once()
    {
        using var game = new BattleFixture();
        game.Card(2, "Damage;10@Enemy");
        game.Monster.cardSlot = "2;10";
        game.Start().Do("ExtraTurn", "ExtraTurn");

        // The first pass leads straight to round 2 with all 40 HP. The second ExtraTurn isn't
        // saved up, so after the next pass the monster hits for 10.
        game.Battle.EndTurn();
        Assert.Equal((2, 40), (game.Center.CurrentRoundNum, game.Player.heroData.hp));
        game.Battle.EndTurn();
        Assert.Equal((3, 30), (game.Center.CurrentRoundNum, game.Player.heroData.hp));
    }

    [Fact]
    public void A_dead_monster_that_is_reborn_fights_on()
    {
        using var game = new BattleFixture();
        game.Card(2, "Damage;10@Enemy");
        game.Monster.cardSlot = "2;10";
        game.Buff(5, game.Intention("Rebirth;0.5", "AfterRoleDied"));
        game.Start();
        game.Center.BuffLogic.AddBuffLayer(game.Enemy, 5, 1, null, isFromRune: false);

        game.Do("Damage;50@Enemy");

        Assert.False(game.Battle.IsOver);
        // Rebirth;0.5 gives back half of the 50 HP. The hit that follows shows that the monster
        // takes its turns again.
        Assert.Equal(25, game.Enemy.heroData.hp);
        game.Battle.EndTurn();
        Assert.Equal(30, game.Player.heroData.hp);
    }

    [Fact]
    public void A_hero_who_is_reborn_as_his_turn_ends_gets_the_next_one()
    {
        using var game = new BattleFixture();
        game.Card(2, "Damage;10@Enemy");
        game.Monster.cardSlot = "2;10";
        // One buff carries both effects: the end of the turn kills its holder, and that death sets
        // off the rebirth.
        game.Buff(5, game.Intention("Suicide", "AfterRoleEndTurn"), game.Intention("Rebirth;0.5", "AfterRoleDied"));
        game.Start();
        game.Center.BuffLogic.AddBuffLayer(game.Player, 5, 1, null, isFromRune: false);

        game.Battle.EndTurn();

        // Half of 40 is 20; a turn of the monster in between would have cost another 10.
        Assert.Equal((2, 20), (game.Center.CurrentRoundNum, game.Player.heroData.hp));
    }

    [Fact]
    public void A_simulated_player_who_falls_by_his_own_card_and_rises_passes_once_in_his_new_turn()
    {
        using var game = new BattleFixture();
        game.Card(2, "Suicide");
        game.Buff(5, game.Intention("Rebirth;0.5", "AfterRoleDied"));
        game.Start(2);
        game.Center.BuffLogic.AddBuffLayer(game.Player, 5, 1, null, isFromRune: false);
        var player = new Faller();

        // The player falls and rises in round 1 and passes in round 2, which brings round 3 and
        // ends the loop.
        while (game.Center.CurrentRoundNum < 3)
        {
            game.Battle.PlayTurn(player);
        }

        // If he were asked again after his rebirth in the same round, or twice in the new one, a
        // round would be listed twice.
        Assert.Equal([1, 2], player.Rounds);
    }

    [Fact]
    public void A_choice_at_the_end_of_the_monsters_turn_doesnt_give_it_another()
    {
        using var game = new BattleFixture();
        game.Card(2, "Damage;10@Enemy");
        game.Monster.cardSlot = "2;10";
        // The timing role is seen from the buff's holder, so on the hero this waits for the end of
        // the monster's turn.
        game.Buff(5, game.Intention("DiscardCard;1", "AfterRoleEndTurn", "Enemy"));
        game.Start(1, 1, 1);
        game.Center.BuffLogic.AddBuffLayer(game.Player, 5, 1, null, isFromRune: false);
        int choices = 0;
        game.Battle.Stage.Chooser = (_, offered, _) =>
        {
            choices++;
            return [offered[0]];
        };

        game.Battle.EndTurn();

        // A second turn of the monster would leave 20 HP and ask for a second choice.
        Assert.Equal((1, 2, 30), (choices, game.Center.CurrentRoundNum, game.Player.heroData.hp));
    }

    [Fact]
    public void The_hero_can_be_revived_after_a_defeat()
    {
        using var game = new BattleFixture();
        game.Start().Do("Suicide");
        Assert.True(game.Battle.IsOver);

        game.Center.Events.Raise(new BattleEventPlayerReliveOpera(0.3f));
        game.Battle.Stage.Run();

        Assert.False(game.Battle.IsOver);
        // 0.3 of the full 40 HP makes 12, and the revival is counted.
        Assert.Equal((12, 1), (game.Player.heroData.hp, game.Player.heroData.resurgenceNum));
        game.Do("Damage;50@Enemy");
        Assert.True(game.Battle.IsWon);
    }

    [Fact]
    public void A_bribe_buys_the_monster_off()
    {
        using var game = new BattleFixture();
        game.Hero.coin = 30;
        game.Monster.expDrop = 4;
        game.Start();
        game.Tables.Default.BribeCost = 50;

        game.Center.Events.Raise(new StrikeCommandBride(isPlayer: true, isTargetSelf: false));

        // The bribe counts as a win and brings the 4 experience. With 30 coins and a BribeCost of
        // 50 the purse ends at 0, not below.
        Assert.Equal((1, 4, 0), (game.Center.Result.isWin, game.Center.Result.rewardExpNum, game.Hero.coin));
    }

    [Fact]
    public void The_same_seed_and_the_same_plays_give_the_same_battle()
    {
        Assert.Equal(Record(3), Record(3));
        // Another seed has to change the log; otherwise the check above could pass for a battle in
        // which chance plays no part.
        Assert.NotEqual(Record(3), Record(4));
    }

    // Every command of a battle with crits, random draws and choices, as text.
    private static List<string> Record(int seed)
    {
        // The fixture seeds both random sources and enters a new context, so one recording doesn't
        // carry over into the next.
        using var game = new BattleFixture(seed);
        game.Hero.StandardCritalRate = game.Hero.CurrentCritalRate = 0.5f;
        game.Hero.cardNum = 3;
        game.Monster.cards = 3;
        game.Monster.cardSlot = "1;2|2;3|3;3|4;3";
        game.Card(2, "Damage;3@Enemy").drawCardType = 1;
        game.Card(3, "DiscardCard;1@Enemy", "DrawCard;1").drawCardType = 2;
        game.Card(4, "RandomDiscard;1@Enemy", "GetRandomBuff;1-5;2-1;3-4").actionCost = 1;
        game.Buff(1);
        game.Buff(5, game.Intention("Damage;1@Enemy", "WhenRoleStartTurn"));
        // Cards 1 to 4 in rotation, six of each.
        game.Start([.. Enumerable.Range(0, 24).Select(i => 1 + (i % 4))]);
        var log = new List<string>();
        // Attached after Start, so the log begins behind the opening deal.
        game.Battle.Stage.Listener = command => log.Add(command.ToString());
        // The limit of 12 turns ends the recording even if nobody dies.
        for (int turn = 0; turn < 12 && !game.Battle.IsOver; turn++)
        {
            // The playable cards are asked for anew after each play, because a play changes the
            // hand and the actions. An empty list doesn't match the pattern and ends the loop.
            while (!game.Battle.IsOver && game.Battle.GetPlayableCards() is [var card, ..])
            {
                game.Battle.Play(card);
            }

            game.Battle.EndTurn();
        }

        // Two nearly empty logs would be equal without proving anything.
        Assert.True(log.Count > 100);
        return log;
    }

    /// <summary>Plays his first card, and nothing after it.</summary>
    private sealed class Faller : IBattlePlayer
    {
        /// <summary>The round of each question.</summary>
        public List<int> Rounds { get; } = [];

        public BattleMove? NextMove(BattleDataCenter battle)
        {
            Rounds.Add(battle.CurrentRoundNum);
            // The round has just been added, so a count of 1 means the first question. Null passes
            // the turn.
            return Rounds.Count == 1 ? new BattleMove(battle.BattleDataPlayer.cardHands[0]) : null;
        }

        public IReadOnlyCollection<BattleData_Card> ChooseCards(
            StrikeCommandSelectCardBreakFlow choice, IReadOnlyList<BattleData_Card> offered, int count) => offered;
    }
}
