namespace Dusmere.Game;

/// <summary>
/// The monster stole a card: the view moves it to the thief's display zone, into the card detail, then into the thief's hand.
/// </summary>
public sealed class BattleEventShowStolenCard(BattleData_Card card, bool isPlayerThief) : BattleEventBase
{
    public BattleData_Card Card { get; } = card;

    public bool IsPlayerThief { get; } = isPlayerThief;
}
