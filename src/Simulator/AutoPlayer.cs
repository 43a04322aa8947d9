namespace Dusmere.Simulator;

using System.Collections.Generic;
using Dusmere.Game;

/// <summary>Plays the hero: at random, or by what the cards' previews promise.</summary>
internal sealed class AutoPlayer(bool isSensible, int seed)
{
    // A card that neither hits nor shields still does something.
    private const float ValueOfOthers = 3;

    private readonly SeededRandom random = new(seed);

    /// <summary>The next card to play, or none to end the turn.</summary>
    public BattleData_Card? Choose(HeadlessBattle battle) => isSensible ? Best(battle.GetPlayableCards()) : Any(battle);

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

    private static BattleData_Card? Best(List<BattleData_Card> cards)
    {
        BattleData_Card? best = null;
        float bestValue = 0;
        foreach (var card in cards)
        {
            float value = Value(card.simulaterResult);
            if (value > bestValue)
            {
                best = card;
                bestValue = value;
            }
        }

        return best;
    }

    private static float Value(CardSimulateResult result)
    {
        if (result.hp <= 0)
        {
            return float.MaxValue;
        }

        float effect = result.CardDamagePoint + result.cardShieldPoint + (result.dizziness * 0.5f) + result.poison;
        return (effect > 0 ? effect : ValueOfOthers) / (1 + int.Max(0, result.actionCost));
    }
}
