/*
 * Checks that a turn played in a rehearsal gives the same facts as the same turn played for real.
 * The rehearsal works on the live battle, so its facts are read from the same fixture, and leaving
 * it must put everything back before the real run starts. Both runs go through one local function,
 * and their descriptions are compared step by step.
 */
namespace Dusmere.Game.Tests;

using System;
using System.Linq;
using Xunit;

public sealed class RehearsalTests
{
    /// <summary>Also when he has thought of the turn's end before: what came of it then is forgotten.</summary>
    [Theory]
    [InlineData("FunctionNULL")]
    [InlineData("ExtraTurn")]
    [InlineData("ExtraTurn@Enemy")]
    [InlineData("AddBuff;6;1")]
    [InlineData("AddBuff;7;1")]
    public void A_turn_that_is_thought_through_goes_as_it_then_does(string effect)
    {
        using var game = new BattleFixture();
        game.Card(2, "Damage;4@Enemy").actionCost = 1;
        game.Card(3, "FunctionNULL");
        game.Buff(6, game.Intention("AddCardBySelectWithinRange;1;2;3;3", "WhenRoleStartTurn"));
        game.Buff(7, BattleFixture.When(game.Intention("AddGold;1", "WhenRoleEndTurn"), "Expression==1;BattleInfo_PlayerRound"));
        game.Monster.cardSlot = "2;10";
        game.Start([.. Enumerable.Repeat(1, 12)]).Do(effect);
        // Three facts each: after the card, after the turn's end, and after a second turn's end.
        var (thought, done) = (new string[3], new string[3]);
        using (var rehearsal = new Rehearsal(game.Center, new RandomRunPlayer(1), seed: 1))
        {
            // Leaving the mark takes this turn's end back, so the run below starts from the same
            // state as the real one.
            using (rehearsal.Mark())
            {
                rehearsal.EndTurn();
            }

            // The card is looked up inside the step, so it is found in the hand as it is after the
            // mark was undone.
            Run(thought, () => rehearsal.TryPlay(game.InHand(1)), rehearsal.EndTurn);
        }

        Run(done, () => game.Play(1), game.Battle.EndTurn);

        Assert.Equal(done, thought);

        void Run(string[] facts, params Action[] steps)
        {
            // The last step is done twice, so that effects reaching into the next round show as
            // well.
            Action[] all = [.. steps, steps[^1]];
            for (int i = 0; i < all.Length; i++)
            {
                all[i]();
                facts[i] = $"round {game.Center.CurrentRoundNum}: {Describe(game.Player)}; {Describe(game.Enemy)}";
            }
        }
    }

    private static string Describe(BattleData_Role role) =>
        $"{role.heroData.hp} {role.heroData.coin} {role.Action} {string.Join(',', role.cardHands.Select(card => card.config.id))}";
}
