namespace Dusmere.Game;

using System.Collections.Generic;

// These commands change nothing: they tell the view which cards have moved.

/// <summary>Cards that entered the hand, from the deck and from the grave.</summary>
public sealed class StrikeCommandDrawCardInternal : BaseBattleStrikeCommand
{
    public StrikeCommandDrawCardInternal(
        IReadOnlyList<BattleData_Card> fromDeck, BattleData_Role role, bool isPlayer, bool isTargetSelf, IReadOnlyList<BattleData_Card>? fromGrave = null)
        : base(isPlayer, isTargetSelf)
    {
        cardFromDeckArray = fromDeck;
        cardFromGraveArray = fromGrave ?? [];
        this.role = role;
        role.dataCenter.BattleInfo.LastDrawCard = GetLastAnimCardOfDraw(fromDeck, cardFromGraveArray) ?? role.dataCenter.BattleInfo.LastDrawCard;
    }

    public IReadOnlyList<BattleData_Card> cardFromDeckArray { get; }

    public IReadOnlyList<BattleData_Card> cardFromGraveArray { get; }

    public BattleData_Role role { get; }

    /// <summary>The card whose flight ends the draw.</summary>
    public BattleData_Card? GetLastAnimCard => GetLastAnimCardOfDraw(cardFromGraveArray, cardFromDeckArray);

    // The last card of the first list, or of the second when the first is empty.
    internal static BattleData_Card? GetLastAnimCardOfDraw(IReadOnlyList<BattleData_Card> first, IReadOnlyList<BattleData_Card> second) =>
        first.Count > 0 ? first[^1] : second.Count > 0 ? second[^1] : null;
}

/// <summary>Cards that were drawn into a full hand and so went to the grave.</summary>
public sealed class StrikeCommandDrawCardToGraveInternal : BaseBattleStrikeCommand
{
    public StrikeCommandDrawCardToGraveInternal(IReadOnlyList<BattleData_Card> fromDeck, BattleData_Role role, bool isPlayer, bool isTargetSelf)
        : base(isPlayer, isTargetSelf)
    {
        cardFromDeckArray = fromDeck;
        this.role = role;
        role.dataCenter.BattleInfo.LastDrawCard = fromDeck.Count > 0 ? fromDeck[^1] : role.dataCenter.BattleInfo.LastDrawCard;
    }

    public IReadOnlyList<BattleData_Card> cardFromDeckArray { get; }

    public BattleData_Role role { get; }

    public BattleData_Card? GetLastAnimCard => cardFromDeckArray.Count > 0 ? cardFromDeckArray[^1] : null;
}

/// <summary>A draw found no card.</summary>
public sealed class StrikeCommandDrawCardNoCardInternal(bool isSpecialCard, bool isPlayer, bool isTargetSelf) : BaseBattleStrikeCommand(isPlayer, isTargetSelf)
{
    /// <summary>The text that says so.</summary>
    public string key { get; } = isSpecialCard ? "DontHasThisCard" : "DontHasCard";
}

public sealed class StrikeCommandGraveCardsToDeckInternal(IReadOnlyList<BattleData_Card> cards, bool isPlayer, bool isTargetSelf)
    : BaseBattleStrikeCommand(isPlayer, isTargetSelf)
{
    public IReadOnlyList<BattleData_Card> cards { get; } = cards;
}

/// <summary>Cards whose shown cost has changed.</summary>
public sealed class StrikeCommandRefreshCostInternal(bool isPlayer, bool isTargetSelf, List<BattleData_Card> sendto) : BaseBattleStrikeCommand(isPlayer, isTargetSelf)
{
    public List<BattleData_Card> Sendto { get; } = sendto;
}
