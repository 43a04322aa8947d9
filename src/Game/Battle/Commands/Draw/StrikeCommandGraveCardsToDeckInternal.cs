namespace Dusmere.Game;

using System.Collections.Generic;

public sealed class StrikeCommandGraveCardsToDeckInternal(IReadOnlyList<BattleData_Card> cards, bool isPlayer, bool isTargetSelf)
    : BaseBattleStrikeCommand(isPlayer, isTargetSelf)
{
    public IReadOnlyList<BattleData_Card> cards { get; } = cards;
}
