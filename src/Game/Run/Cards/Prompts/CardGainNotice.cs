namespace Dusmere.Game;

/// <summary>This card has just come into the deck.</summary>
public sealed class CardGainNotice(int card, bool isPicked = false) : Notice
{
    public int Card { get; } = card;

    /// <summary>The player has just chosen it himself, so there is no need to study it.</summary>
    public bool IsPicked { get; } = isPicked;
}
