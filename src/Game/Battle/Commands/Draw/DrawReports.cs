namespace Dusmere.Game;

using System.Collections.Generic;

// These commands change nothing: they tell the view which cards have moved.

/// <summary>Cards that entered the hand, from the deck and from the grave.</summary>
public sealed class StrikeCommandDrawCardInternal(
    IReadOnlyList<BattleData_Card> fromDeck, BattleData_Role role, bool isPlayer, bool isTargetSelf, IReadOnlyList<BattleData_Card>? fromGrave = null)
    : BaseBattleStrikeCommand(isPlayer, isTargetSelf)
{
    public IReadOnlyList<BattleData_Card> cardFromDeckArray { get; } = fromDeck;

    public IReadOnlyList<BattleData_Card> cardFromGraveArray { get; } = fromGrave ?? [];

    public BattleData_Role role { get; } = role;

    /// <summary>New cards, which have no card object yet.</summary>
    public bool isTem { get; init; }

    /// <summary>The card whose flight ends the draw.</summary>
    public BattleData_Card? GetLastAnimCard =>
        cardFromGraveArray.Count > 0 ? cardFromGraveArray[^1] : cardFromDeckArray.Count > 0 ? cardFromDeckArray[^1] : null;
}

/// <summary>Cards that were drawn into a full hand and so went to the grave.</summary>
public sealed class StrikeCommandDrawCardToGraveInternal(IReadOnlyList<BattleData_Card> fromDeck, BattleData_Role role, bool isPlayer, bool isTargetSelf)
    : BaseBattleStrikeCommand(isPlayer, isTargetSelf)
{
    public IReadOnlyList<BattleData_Card> cardFromDeckArray { get; } = fromDeck;

    public BattleData_Role role { get; } = role;

    /// <summary>New cards, which have no card object yet.</summary>
    public bool isTem { get; init; }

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
