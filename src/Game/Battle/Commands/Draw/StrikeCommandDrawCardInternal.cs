namespace Dusmere.Game;

using System.Collections.Generic;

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
