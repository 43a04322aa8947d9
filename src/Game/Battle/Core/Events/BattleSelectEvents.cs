namespace Dusmere.Game;

/// <summary>The replay has reached a command that offers cards to choose from.</summary>
public sealed class BattleEventGetCardsToSelect(StrikeCommandSelectCardBreakFlow cmdSelectCard) : BattleEventBase
{
    public StrikeCommandSelectCardBreakFlow CmdSelectCard { get; } = cmdSelectCard;
}

/// <summary>While a choice is dealt with: the card flies to a zone of a side once all cards are dealt.</summary>
public sealed class BattleEventSelectAnimEnqueue(BattleData_Card card, bool isPlayerZone, ECardZone zone) : BattleEventBase
{
    public BattleData_Card Card { get; } = card;

    public bool IsPlayerZone { get; } = isPlayerZone;

    public ECardZone Zone { get; } = zone;
}
