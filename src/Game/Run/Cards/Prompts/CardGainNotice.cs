namespace Dusmere.Game;

/// <summary>This card has just come into the deck.</summary>
public sealed class CardGainNotice(int card) : Notice
{
    public int Card { get; } = card;
}
