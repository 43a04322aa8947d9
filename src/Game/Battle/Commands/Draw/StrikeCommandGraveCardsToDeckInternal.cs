namespace Dusmere.Game;

using System.Collections.Generic;

/// <summary>Tells the view of grave cards that went back into the deck.</summary>
public sealed class StrikeCommandGraveCardsToDeckInternal(IReadOnlyList<BattleData_Card> cards, bool isPlayer, bool isTargetSelf)
    : BaseBattleStrikeCommand(isPlayer, isTargetSelf)
{
    public IReadOnlyList<BattleData_Card> cards { get; } = cards;
}
