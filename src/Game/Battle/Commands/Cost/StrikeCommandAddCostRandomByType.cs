namespace Dusmere.Game;

using System.Collections.Generic;

/// <summary>Random hand cards of a type get another action cost for some turns; a change stops at 0.</summary>
public sealed class StrikeCommandAddCostRandomByType(
    bool isPlayer, bool isTargetSelf, int type, int num, int aimCost, int backRound, bool isCostDelta)
    : BaseBattleStrikeCommand(isPlayer, isTargetSelf)
{
    public List<BattleData_Card> CardsChanged { get; private set; } = [];

    protected override bool IsSkippedInPreview => true;

    public override void DealData(BattleDataCenter dataCenter)
    {
        var cards = TargetRole(dataCenter).cardHands.FindAll(card => card.Type == type);
        CardsChanged = dataCenter.Random.PopSome(cards, num);
        CardsChanged.ForEach(card => card.SetActionCostWithBack(isCostDelta ? card.GetChangedActionCost(aimCost) : aimCost, backRound));
    }
}
