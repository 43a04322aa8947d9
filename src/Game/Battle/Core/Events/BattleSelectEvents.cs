namespace Dusmere.Game;

using System;
using System.Collections.Generic;

/// <summary>The replay has reached a command that offers cards to choose from.</summary>
public sealed class BattleEventGetCardsToSelect(StrikeCommandSelectCardBreakFlow cmdSelectCard) : BattleEventBase
{
    public StrikeCommandSelectCardBreakFlow CmdSelectCard { get; } = cmdSelectCard;
}

/// <summary>Opens the choice window for the player.</summary>
public sealed class BattleEventSelectCard : BattleEventBase
{
    public BattleEventSelectCard(IReadOnlyList<BattleData_Card> cardArray, int needSelectNum, bool isHasDeath)
    {
        CardArray = cardArray;
        NeedSelectNum = needSelectNum == int.MaxValue ? needSelectNum : int.Min(needSelectNum, cardArray.Count);
        IsHasDeath = isHasDeath;
    }

    public IReadOnlyList<BattleData_Card> CardArray { get; }

    /// <summary>The largest int: any number, at least one.</summary>
    public int NeedSelectNum { get; }

    public bool IsHasDeath { get; }
}

/// <summary>While a choice is dealt with: the card flies to a zone of a side once all cards are dealt.</summary>
public sealed class BattleEventSelectAnimEnqueue(BattleData_Card card, bool isPlayerZone, ECardZone zone) : BattleEventBase
{
    public BattleData_Card Card { get; } = card;

    public bool IsPlayerZone { get; } = isPlayerZone;

    public ECardZone Zone { get; } = zone;
}

/// <summary>Shows the panel of a choice, with its text and the cards on offer, or hides it.</summary>
public sealed class BattleEventSetSelectPanel(bool isShow, string info, IReadOnlyList<BattleData_Card> movingCardArray, Action? onClose)
    : BattleEventBase
{
    public bool isShow { get; } = isShow;

    public string info { get; } = info;

    public IReadOnlyList<BattleData_Card> movingCardArray { get; } = movingCardArray;

    /// <summary>Finishes the choice.</summary>
    public Action? onClose { get; } = onClose;
}

/// <summary>Whether the cards chosen so far may be confirmed.</summary>
public sealed class BattleEventSetSelectPanelBtn(bool isEnable) : BattleEventBase
{
    public bool isEnable { get; } = isEnable;
}
