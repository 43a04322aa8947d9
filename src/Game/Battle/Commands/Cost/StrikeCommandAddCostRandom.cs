namespace Dusmere.Game;

using System.Collections.Generic;

/// <summary>Random hand cards that cost something get another action cost for some turns; a change may make it negative.</summary>
public sealed class StrikeCommandAddCostRandom(bool isPlayer, bool isTargetSelf, int num, int aimCost, int backRound, bool isCostDelta)
    : BaseBattleStrikeCommand(isPlayer, isTargetSelf)
{
    public List<BattleData_Card> CardsChanged { get; private set; } = [];

    protected override bool IsSkippedInPreview => true;

    public override void DealData(BattleDataCenter dataCenter)
    {
        var cards = TargetRole(dataCenter).cardHands.FindAll(card => card.TempActionCost > 0);
        CardsChanged = dataCenter.Random.PopSome(cards, num);
        CardsChanged.ForEach(card => card.SetActionCostWithBack(aimCost + (isCostDelta ? card.temp_ActionCost : 0), backRound));
    }
}
