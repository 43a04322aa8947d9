namespace Dusmere.Game;

using System;
using System.Collections.Generic;
using System.Linq;
using Dusmere.ProtoConfig;

/// <summary>
/// What a card would do for a plan that the deck doesn't have yet. A hero's colours are his plans: so each colour is tried in a
/// deck that a few more of its cards have joined, as they may come on the way.
/// </summary>
internal sealed class Prospects(IBattlePlayer chooser, int seed)
{
    private const int CardsToCome = 4;
    private const int HighestLevelToCome = 1;

    // The later it is, the less will come. By floor.
    private static readonly float[] Hopes = [0.6f, 0.4f];

    private readonly Dictionary<int, Appraiser> plans = [];

    private static ConfigureManager Tables => ConfigureManager.Instance;

    /// <summary>Cards for everybody serve no plan.</summary>
    public static bool IsOfPlan(NewCard card) => card.cardBookType > 0;

    /// <summary>The card's edge, with what it may gain by its plan.</summary>
    public float Edge(int card, float now)
    {
        float hope = Hopes.ElementAtOrDefault((PlayerData.Instance.currentDung?.level ?? 1) - 1);
        if (hope == 0 || Tables.GetNewCard(card) is not { } row || !IsOfPlan(row) || CardPicker.IsDead(row))
        {
            return now;
        }

        if (!plans.TryGetValue(row.cardType, out var plan))
        {
            plans[row.cardType] = plan = new Appraiser(chooser, seed, Company(row));
        }

        return now + (hope * float.Max(0, plan.Edge(card) - now));
    }

    private int[] Company(NewCard card)
    {
        int[] pool = [.. Tables.GetAllCard()!.Values
            .Where(row => (row.cardType, row.cardBookType) == (card.cardType, card.cardBookType)
                && row is { preLvCard: <= 0, nextLvCard: > 0, CardLevel: <= HighestLevelToCome })
            .Select(row => row.id)];
        new Random(seed).Shuffle(pool);
        return pool[..int.Min(CardsToCome, pool.Length)];
    }
}
