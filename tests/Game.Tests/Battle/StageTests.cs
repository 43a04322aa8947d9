/*
 * Plays the same short battle twice for each sample effect, once on an InstantStage and once on a
 * ReplayStage, and compares the courses as text. Play writes its own cards, buffs and monster
 * deck, builds the battle on the chosen stage and runs that stage after the events it raises. The
 * course holds life, hand and deck counts of both sides after each turn, so a difference in timing
 * that changes the rules shows up there.
 */
namespace Dusmere.Game.Tests;

using System;
using System.Collections.Generic;
using System.Linq;
using Xunit;

/// <summary>A battle takes the same course whether its stage passes at once or shows everything first.</summary>
public sealed class StageTests
{
    /// <summary>Both sides play a card with the effect, and the hero has a buff that brings it about as each turn ends.</summary>
    [Fact]
    public void The_course_of_a_battle_doesnt_depend_on_the_time_that_its_stage_takes()
    {
        foreach (string effect in SampleEffects.All.Except(["Escape", "FinishIntention"]))
        {
            // The effect stands on both sides of the comparison only so that a failure names it.
            Assert.Equal((effect, Play(effect, isReplaying: false)), (effect, Play(effect, isReplaying: true)));
        }
    }

    private static string Play(string effect, bool isReplaying)
    {
        using var game = new BattleFixture();
        game.Buff(1);
        game.Buff(2);
        game.Buff(3);
        game.Buff(9, game.Intention(effect, "AfterRoleEndTurn", "All"));
        game.Card(2, effect, "Damage;9@Enemy").actionCost = 1;
        game.Card(3, "Damage;1@Enemy").actionCost = 2;
        game.Monster.cardSlot = "2;3|3;3";

        var center = game.Prepare([.. Enumerable.Repeat(2, 6), .. Enumerable.Repeat(3, 6)]);
        // Choices must be answered alike in both runs, so the first cards offered are taken.
        var instant = new InstantStage(center) { Chooser = (_, offered, count) => [.. offered.Take(count)] };
        var replay = new ReplayStage(center);
        // The stage is set before Build and before the first event, so that nothing of the battle
        // runs on another one.
        center.Stage = isReplaying ? replay : instant;
        Action run = isReplaying ? replay.Run : instant.Run;
        BattleBootstrap.Build(center);
        center.Events.Raise(new BattleEventBattleInited());
        center.Events.Raise(new BattleEventPlayerRoundStart());
        run();
        // The buff comes after the opening, so its effect first acts when the first turn ends.
        center.BuffLogic.AddBuffLayer(center.BattleDataPlayer, 9, 1, null, isFromRune: false);

        var course = new List<string>();
        for (int turn = 0; turn < 4 && center.BattleInfo.state != BattleState.BattleEnd; turn++)
        {
            // With no card 2 in hand the top of the deck is played instead, which needs a deck
            // that isn't empty.
            var card = center.BattleDataPlayer.cardHands.Find(held => held.config.id == 2) ?? center.BattleDataPlayer.cardDecks[0];
            center.Events.Raise(new BattleEventPlayerPlayCard(card));
            run();
            center.Events.Raise(new BattleEventPlayerRoundEnd());
            run();
            var (hero, monster) = (center.BattleDataPlayer, center.BattleDataMonster);
            course.Add($"{center.CurrentRoundNum}: {hero.heroData.hp} {hero.HandNum} {hero.DeckNum}, "
                + $"{monster.heroData.hp} {monster.HandNum} {monster.DeckNum}");
        }

        // Errors logged on the way are dropped, since only the course is judged here.
        game.Errors.Clear();
        BattleBootstrap.TearDown(center);
        return string.Join('\n', course);
    }
}
