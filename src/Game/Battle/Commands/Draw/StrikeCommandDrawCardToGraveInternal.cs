namespace Dusmere.Game;

using System.Collections.Generic;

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
