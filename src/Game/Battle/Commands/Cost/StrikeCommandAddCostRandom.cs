namespace Dusmere.Game;

using System.Collections.Generic;

/// <summary>Changes cards that cost something; a change may make the cost negative.</summary>
public sealed class StrikeCommandAddCostRandom(bool isPlayer, bool isTargetSelf, int num, int aimCost, int backRound, bool isCostDelta)
    : BaseBattleStrikeCommand(isPlayer, isTargetSelf)
{
    public List<BattleData_Card> cardsChanged { get; private set; } = [];

    public override void DealData(BattleDataCenter dataCenter)
    {
        var cards = TargetRole(dataCenter).cardHands.FindAll(card => card.TempActionCost > 0);
        cardsChanged = dataCenter.Random.PopSome(cards, num);
        cardsChanged.ForEach(card => card.SetActionCostWithBack(aimCost + (isCostDelta ? card.temp_ActionCost : 0), backRound));
    }
}
