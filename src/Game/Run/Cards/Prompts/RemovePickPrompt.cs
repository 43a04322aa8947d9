namespace Dusmere.Game;

using System;
using System.Collections.Generic;

/// <summary>A card to lose, or to sell.</summary>
public class RemovePickPrompt(IReadOnlyList<int> cards, Action<int> picked) : DeckPickPrompt(cards, picked)
{
    /// <summary>The share of its cost that the card is sold for; none when it is simply lost.</summary>
    public float? DeleteDiscount { get; init; }
}
