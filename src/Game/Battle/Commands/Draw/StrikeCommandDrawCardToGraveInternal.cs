namespace Dusmere.Game;

using System.Collections.Generic;

/// <summary>Tells the view of cards that were drawn into a full hand and so went to the grave.</summary>
public sealed class StrikeCommandDrawCardToGraveInternal(
    IReadOnlyList<BattleData_Card> fromDeck, BattleData_Role role, bool isPlayer, bool isTargetSelf)
    : StrikeCommandDrawReport(fromDeck, [], role, isPlayer, isTargetSelf);
