/*
 * Carries data only: it overrides no DealData, and Sendto is the caller's own list, not a copy.
 */
namespace Dusmere.Game;

using System.Collections.Generic;

/// <summary>Cards whose shown cost has changed.</summary>
public sealed class StrikeCommandRefreshCostInternal(bool isPlayer, bool isTargetSelf, List<BattleData_Card> sendto)
    : BaseBattleStrikeCommand(isPlayer, isTargetSelf)
{
    public List<BattleData_Card> Sendto { get; } = sendto;
}
