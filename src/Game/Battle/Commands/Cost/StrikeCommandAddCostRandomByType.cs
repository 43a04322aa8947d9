namespace Dusmere.Game;

using System.Collections.Generic;

public sealed class StrikeCommandAddCostRandomByType(bool isPlayer, bool isTargetSelf, int type, int num, int aimCost, int backRound, bool isCostDelta)
    : BaseBattleStrikeCommand(isPlayer, isTargetSelf)
{
    public List<BattleData_Card> cardsChanged { get; private set; } = [];

    public override void DealData(BattleDataCenter dataCenter)
    {
        var cards = TargetRole(dataCenter).cardHands.FindAll(card => card.Type == type);
        cardsChanged = dataCenter.Random.PopSome(cards, num);
        cardsChanged.ForEach(card => card.SetActionCostWithBack(isCostDelta ? card.GetChangedActionCost(aimCost) : aimCost, backRound));
    }
}
