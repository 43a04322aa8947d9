/*
 * Plays by chance alone: prompts and map moves get an answer drawn from those on offer, and a turn
 * is perhaps one skill, then random playable cards, then the turn's end. The draws share one
 * generator seeded in the constructor, so an extra draw anywhere shifts the later ones.
 */
namespace Dusmere.Game;

using System;
using System.Collections.Generic;

/// <summary>Does anything that is allowed, and knows nothing: finds what no sensible player would.</summary>
public class RandomRunPlayer(int seed) : IRunPlayer
{
    private const int MostPlaysInTurn = 50;

    private readonly SeededRandom random = new(seed);

    public virtual Answer Choose(Prompt prompt) => AnyOf([.. prompt.Answers]);

    public virtual Answer Move(Exploration visit) => AnyOf([.. visit.Moves]);

    public virtual void PlayTurn(HeadlessBattle battle)
    {
        // The coin is tossed only when some skill is usable; otherwise no number is drawn.
        if (battle.GetUsableSkills() is { Count: > 0 } skills && random.Next(0, 2) == 0)
        {
            battle.Use(AnyOf(skills));
        }

        // The hand is searched anew after each play, and the cap ends a turn whose cards never run
        // out.
        for (int i = 0; i < MostPlaysInTurn && !battle.IsOver && AnyPlayable(battle) is { } card; i++)
        {
            battle.Play(card);
        }

        if (!battle.IsOver)
        {
            battle.EndTurn();
        }
    }

    protected T AnyOf<T>(List<T> choices) =>
        choices.Count > 0 ? choices[random.Next(0, choices.Count)] : throw new InvalidOperationException("There is nothing that the player could do.");

    // Tries the hand in a random order, so that most cards need no preview.
    private BattleData_Card? AnyPlayable(HeadlessBattle battle)
    {
        for (var hand = battle.Center.BattleDataPlayer.GetHandCardCopy(); hand.Count > 0;)
        {
            var card = AnyOf(hand);
            CardSimulationManager.Simulate(card, isFilterSpecialWhenSimulator: true);
            if (card.Result.IsCanPlay())
            {
                return card;
            }

            // Shrinking the list ends the search: a hand without a playable card empties it and
            // gives null.
            hand.Remove(card);
        }

        return null;
    }
}
