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

/// <summary>A choice opens on the screen, with its request and the number of cards that it asks for; or it is over.</summary>
public sealed class BattleEventSetSelectPanel(bool isShow, KeyedText info = default, int needSelectCount = 0, bool isForMonster = false)
    : BattleEventBase
{
    public bool isShow { get; } = isShow;

    public KeyedText info { get; } = info;

    public int needSelectCount { get; } = needSelectCount;

    public bool IsForMonster { get; } = isForMonster;
}

/// <summary>The choice has opened, or the player has picked a card or put it back; only a valid choice can be confirmed.</summary>
public sealed class BattleEventSetSelectPanelBtn(bool isEnable, int chosen) : BattleEventBase
{
    public bool isEnable { get; } = isEnable;

    public int Chosen { get; } = chosen;
}
