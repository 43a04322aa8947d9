namespace Dusmere.Game;

using System.Collections.Generic;
using System.Linq;

/// <summary>Changes the action cost of the cards whose ids are listed, in the target's deck, hand and grave.</summary>
public sealed class StrikeCommandChangeCostByCardPool(bool isPlayer, bool isTargetSelf, int dCost, IReadOnlyList<int> cardIdPool)
    : BaseBattleStrikeCommand(isPlayer, isTargetSelf)
{
    public List<BattleData_Card> Sendto { get; private set; } = [];

    protected override bool IsSkippedInPreview => true;

    public override void DealData(BattleDataCenter dataCenter)
    {
        Sendto = TargetRole(dataCenter).GetAllCard().FindAll(card => cardIdPool.Contains(card.config.id));
        Sendto.ForEach(card => card.temp_ActionCost += dCost);
    }
}
