namespace Dusmere.Game;

using System.Collections.Generic;

/// <summary>These cards have just come into the deck.</summary>
public sealed class CardsGainNotice(IReadOnlyList<int> cards) : Notice
{
    public IReadOnlyList<int> Cards { get; } = cards;
}
