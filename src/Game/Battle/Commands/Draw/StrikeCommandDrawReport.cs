namespace Dusmere.Game;

using System.Collections.Generic;

/// <summary>Changes nothing: tells the view which cards a draw has moved, in the order in which they did.</summary>
public abstract class StrikeCommandDrawReport(
    IReadOnlyList<BattleData_Card> fromDeck, IReadOnlyList<BattleData_Card> fromGrave,
    BattleData_Role role, bool isPlayer, bool isTargetSelf)
    : BaseBattleStrikeCommand(isPlayer, isTargetSelf)
{
    public IReadOnlyList<BattleData_Card> CardFromDeckArray { get; } = fromDeck;

    public IReadOnlyList<BattleData_Card> CardFromGraveArray { get; } = fromGrave;

    public BattleData_Role Role { get; } = role;

    /// <summary>New cards, which have no card object yet.</summary>
    public bool IsTem { get; init; }

    /// <summary>The card whose flight ends the draw.</summary>
    public BattleData_Card? GetLastAnimCard() =>
        CardFromGraveArray is [.., var last] ? last : CardFromDeckArray is [.., var top] ? top : null;
}
