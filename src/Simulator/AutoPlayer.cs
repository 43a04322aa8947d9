namespace Dusmere.Simulator;

using System.Collections.Generic;
using Dusmere.Game;

/// <summary>Plays the hero: at random, or by what the cards' previews promise.</summary>
internal sealed class AutoPlayer(Options options, int seed)
{
    private readonly SeededRandom random = new(seed);

    /// <summary>The next card to play, or none to end the turn.</summary>
    public BattleData_Card? Choose(HeadlessBattle battle) => options.IsSensible ? Best(battle.GetPlayableCards(), battle.Center.CurrentRoundNum) : Any(battle);

    // Tries the hand from a random place on, so that most cards need no preview.
    private BattleData_Card? Any(HeadlessBattle battle)
    {
        var hand = battle.Center.BattleDataPlayer.GetHandCardCopy();
        while (hand.Count > 0)
        {
            int place = random.Next(0, hand.Count);
            var card = hand[place];
            CardSimulationManager.Simulate(card, isFilterSpecialWhenSimulator: true);
            if (card.Result.IsCanPlay())
            {
                return card;
            }

            hand.RemoveAt(place);
        }

        return null;
    }

    // A card that neither hits nor shields prepares something: that pays at the beginning.
    private static float ValueOfOthers(int round) => float.Max(2, 9 - (2 * round));

    private BattleData_Card? Best(List<BattleData_Card> cards, int round)
    {
        BattleData_Card? best = null;
        float bestValue = 0;
        foreach (var card in cards)
        {
            float value = options.IsAdded(card) ? ValueByHabit(card, round) : Value(card, ValueOfOthers(round));
            if (value > bestValue)
            {
                best = card;
                bestValue = value;
            }
        }

        return best;
    }

    private float ValueByHabit(BattleData_Card card, int round) => options.Habit switch
    {
        Habit.First => float.MaxValue,
        Habit.Early => round <= 2 ? float.MaxValue : 0,
        Habit.Late => round > 3 ? float.MaxValue : 0,
        _ => Value(card, ValueOfOthers(round)),
    };

    private static float Value(BattleData_Card card, float valueOfOthers)
    {
        var result = card.simulaterResult;
        if (result.hp <= 0)
        {
            return float.MaxValue;
        }

        // Shield struck off is worth as much as life.
        int broken = int.Max(0, card.Role.oppositeRole.GetShieldLayer() - result.shield);
        float effect = result.CardDamagePoint + broken + result.cardShieldPoint + (result.dizziness * 0.5f) + result.poison;
        return (effect > 0 ? effect : valueOfOthers) / (1 + int.Max(0, result.actionCost));
    }
}
