namespace Dusmere.Game;

using System.Collections.Generic;

/// <summary>Tells the view of cards that entered the hand.</summary>
public sealed class StrikeCommandDrawCardInternal(
    IReadOnlyList<BattleData_Card> fromDeck, BattleData_Role role,
    bool isPlayer, bool isTargetSelf, IReadOnlyList<BattleData_Card>? fromGrave = null)
    : StrikeCommandDrawReport(fromDeck, fromGrave ?? [], role, isPlayer, isTargetSelf);
