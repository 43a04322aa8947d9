/*
 * Draws every choice from one seeded generator, so what a seed leads to depends on the order and
 * number of draws too. Answers, map moves, hand cards and thrown-out cards all go through TakeAny,
 * which removes what it returns and so needs a list that may be used up.
 */
namespace Dusmere.Game;

using System;
using System.Collections.Generic;

/// <summary>Does anything that is allowed, and knows nothing: finds what no sensible player would.</summary>
public class RandomRunPlayer(int seed) : IRunPlayer
{
    private const int OneSkillIn = 6;

    private readonly SeededRandom random = new(seed);

    public virtual Answer Choose(Prompt prompt) => TakeAny([.. prompt.Answers]);

    public virtual Answer Move(Exploration visit) => TakeAny([.. visit.Moves]);

    public virtual void PlayTurn(HeadlessBattle battle) => battle.PlayTurn(this);

    public BattleMove? NextMove(BattleDataCenter battle)
    {
        // A skill comes up about once in six looks. The draw comes before the check, so unusable
        // skills use up luck as well.
        foreach (var skill in battle.Skills.Slots)
        {
            if (random.Next(0, OneSkillIn) == 0 && battle.Skills.Check(skill) == SkillCheck.Usable)
            {
                return new BattleMove(null, skill);
            }
        }

        // Tries the hand in a random order, so that most cards need no preview.
        for (var hand = battle.BattleDataPlayer.GetHandCardCopy(); hand.Count > 0;)
        {
            // A refused card has already left the list, so the loop ends even when nothing can be
            // played.
            if (TakeAny(hand) is var card && CardSimulationManager.CanPlay(card))
            {
                return new BattleMove(card);
            }
        }

        return null;
    }

    public IReadOnlyCollection<BattleData_Card> ChooseCards(
        StrikeCommandSelectCardBreakFlow choice, IReadOnlyList<BattleData_Card> offered, int count)
    {
        List<BattleData_Card> chosen = [.. offered];
        // A count above the offer means any number, but at least one: of 3 cards with a count of
        // 5, 1 to 3 stay.
        for (int wanted = count > offered.Count ? random.Next(1, offered.Count + 1) : count; chosen.Count > wanted;)
        {
            TakeAny(chosen);
        }

        return chosen;
    }

    private T TakeAny<T>(List<T> choices)
    {
        int place = choices.Count > 0
            ? random.Next(0, choices.Count)
            : throw new InvalidOperationException("There is nothing that the player could do.");
        var taken = choices[place];
        choices.RemoveAt(place);
        return taken;
    }
}
