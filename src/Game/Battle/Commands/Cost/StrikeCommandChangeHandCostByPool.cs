namespace Dusmere.Game;

using System.Collections.Generic;
using System.Linq;

/// <summary>Changes the action cost of listed hand cards until they leave the hand; never below 0.</summary>
public sealed class StrikeCommandChangeHandCostByPool(bool isPlayer, bool isTargetSelf, int dCost, IReadOnlyList<int> cardIdPool)
    : BaseBattleStrikeCommand(isPlayer, isTargetSelf)
{
    public List<BattleData_Card> Sendto { get; private set; } = [];

    protected override bool IsSkippedInPreview => true;

    public override void DealData(BattleDataCenter dataCenter)
    {
        Sendto = TargetRole(dataCenter).cardHands.FindAll(card => cardIdPool.Contains(card.config.id));
        Sendto.ForEach(card => card.ActionCostWithLeaveBack += int.Max(dCost, -card.TempActionCost));
    }
}
