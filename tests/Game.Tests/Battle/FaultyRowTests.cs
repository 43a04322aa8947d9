/*
 * Puts faulty buff and card rows into a battle and checks that damage and round count come out as
 * if the faulty row did nothing. NewGame prepares the battle: card 2 deals 5 damage to the
 * opposite role, the monster holds copies of it, and the word "Throw" is known both as a function
 * and as a condition that throws. The tests change or add rows before they call Start, then look
 * for the row's name in the error log and empty it.
 */
namespace Dusmere.Game.Tests;

using System;
using System.Collections.Generic;
using System.Reflection;
using Xunit;

/// <summary>Whatever is wrong with a row: the log names it, and the battle goes on.</summary>
public sealed class FaultyRowTests
{
    [Theory]
    [InlineData("Throw", "SelfHpValue>0", "WhenRoleCardPlaying")]
    [InlineData("NoSuchFunction;1", "SelfHpValue>0", "WhenRoleCardPlaying")]
    [InlineData("AddHp;x", "SelfHpValue>0", "WhenRoleCardPlaying")]
    [InlineData("FunctionNULL", "Throw>0", "WhenRoleCardPlaying")]
    [InlineData("FunctionNULL", "Throw>0", "AfterRoleRaisedIntention")]
    [InlineData("FunctionNULL", "Throw>0", "NULL", "Counter")]
    [InlineData("FunctionNULL", "Throw>0", "NULL", "Immune")]
    [InlineData("FunctionNULL", "NoSuchCondition>0", "WhenRoleStartTurn")]
    [InlineData("FunctionNULL", "SelfHpValue>x", "WhenRoleStartTurn")]
    [InlineData("FunctionNULL", "Buff>0;1;x", "WhenRoleStartTurn")]
    [InlineData("FunctionNULL", "CardTypeNum>1;0", "WhenRoleStartTurn")]
    [InlineData("FunctionNULL", "SelfHpValue=5", "WhenRoleStartTurn")]
    [InlineData("FunctionNULL", "SelfHpValue>0", "NoSuchTiming")]
    public void A_faulty_buff_is_named_and_both_sides_play_on(string effect, string condition, string timing, string type = "None")
    {
        using var game = NewGame();
        // The target "All" lets the buff answer the moments of both roles, so the fault strikes in
        // the hero's turn and in the monster's.
        var faulty = BattleFixture.When(game.Intention(effect, timing, "All"), condition);
        // The row gets a key that occurs nowhere else, so finding it in the log proves that this
        // row was named. It has to be set before the row is added to the tables.
        faulty.proro_key_1 = "faulty_row";
        faulty.intentionType.Add(type);
        // Drops what the making of the row may have logged already; from here on only the use of
        // the row counts.
        game.Errors.Clear();
        game.Tables.Add(faulty);
        game.Buff(5, faulty);
        game.Start().Player.AddBuff(5, 1);

        game.Play(2);
        game.Battle.EndTurn();

        // Each side has taken one hit of 5, the monster from 50 HP and the hero from 40, and the
        // second round has begun.
        Assert.Equal((45, 35, 2), (game.Enemy.heroData.hp, game.Player.heroData.hp, game.Center.CurrentRoundNum));
        Assert.Contains(game.Errors, error => error.Contains("faulty_row", StringComparison.Ordinal));
        game.Errors.Clear();
    }

    [Theory]
    [InlineData("Throw>0")]
    [InlineData("NoSuchCondition>0")]
    public void A_monster_passes_over_a_card_whose_condition_is_faulty(string condition)
    {
        using var game = NewGame();
        var faulty = game.Card(4711, "Damage;20@Enemy");
        faulty.Conditions = condition;
        game.Tables.Add(faulty);
        // The faulty card stands before card 2. If it were played, the hero would lose 20 HP; if
        // it ended the monster's turn, he would lose none. Only passing over it gives 35.
        game.Monster.cardSlotI = "4711;1|2;1";

        game.Start().Battle.EndTurn();

        Assert.Equal((35, 2), (game.Player.heroData.hp, game.Center.CurrentRoundNum));
        Assert.Contains(game.Errors, error => error.Contains("4711", StringComparison.Ordinal));
        game.Errors.Clear();
    }

    [Fact]
    public void A_monster_goes_on_with_its_next_card_when_one_cant_be_shown()
    {
        using var game = NewGame();
        game.Card(4711, "Damage;20@Enemy");
        game.Monster.cardSlotI = "4711;1|2;1";
        // Throws for card 4711 alone, when the card is announced and before its damage falls: the
        // hero loses the 5 of card 2 but not the 20.
        EventCenter.instance.AddListener<BattleEventMonsterPlayCard>(e => ArgumentOutOfRangeException.ThrowIfEqual(e.Card.config.id, 4711));

        game.Start().Battle.EndTurn();

        Assert.Equal((35, 2), (game.Player.heroData.hp, game.Center.CurrentRoundNum));
        Assert.StartsWith("4711", Assert.Single(game.Errors));
        game.Errors.Clear();
    }

    [Fact]
    public void A_monster_whose_card_is_free_and_never_leaves_its_hand_still_ends_its_round()
    {
        using var game = NewGame();
        var empty = game.Card(2);
        // Without intentions the card also lacks the one that finishes it, which is what the
        // expected log entry says. EndTurn has to return all the same.
        empty.Intentions = "NULL";
        game.Tables.Add(empty);

        game.Start().Battle.EndTurn();

        Assert.Equal(2, game.Center.CurrentRoundNum);
        Assert.Contains("Card has no FinishIntention!", game.Errors);
        game.Errors.Clear();
    }

    private static BattleFixture NewGame()
    {
        var game = new BattleFixture();
        // Entered through the indexer, so a word that is already there is replaced instead of
        // raising an error for a duplicate key.
        Words<FunctionBase>(FunctionLogicManager.Instance, "functions")["Throw"] = new ThrowingFunction();
        Words<ConditionLogicBase>(ConditionLogicManager.Instance, "conditions")["Throw"] = new ThrowingCondition();
        game.Card(2, "Damage;5@Enemy");
        game.Monster.cardSlot = "2;10";
        return game;
    }

    /// <summary>
    /// Reaches into a private field by its name. Renaming "functions" or "conditions" in the
    /// managers breaks this only at run time, with a null reference, and another dictionary type
    /// breaks the cast.
    /// </summary>
    private static Dictionary<string, T> Words<T>(object manager, string field) =>
        (Dictionary<string, T>)manager.GetType().GetField(field, BindingFlags.Instance | BindingFlags.NonPublic)!.GetValue(manager)!;

    /// <summary>
    /// The fault lies in the execution and not in the parameters, so reading the row succeeds and
    /// the exception comes in the middle of the battle.
    /// </summary>
    private sealed class ThrowingFunction : FunctionVKRBattleBase<ParameterText>
    {
        protected override void Execute(ParameterText value) => throw new InvalidOperationException();
    }

    /// <summary>
    /// Throws when the value to compare is fetched, that is, each time the condition is evaluated.
    /// </summary>
    private sealed class ThrowingCondition : ConditionVKRBattleBase<int>
    {
        protected override int GetSource(IntentionDataConditionBase data, ConditionParams conditionParams) =>
            throw new InvalidOperationException();
    }
}
