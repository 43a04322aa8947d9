namespace Dusmere.Game;

using System.Collections.Generic;

/// <summary>
/// Cards of a zone (0 hand, 1 deck, else grave) get a new cost for some turns; those not in the hand come there. Always asks
/// the player.
/// </summary>
public sealed class StrikeCommandChangeCostBySelect(
    bool isPlayer, bool isTargetSelf, int needSelectNum, int pos, int aimCost, int backRound, bool isCostDelta, IReadOnlyList<int> idList)
    : StrikeCommandCostChoice(isPlayer, isTargetSelf, needSelectNum)
{
    public override KeyedText GetDesc() => new("UIChangeCostBySelect", NeedSelectNum);

    public override bool IsWaitPlayerSelectOpera() => true;

    public override IReadOnlyList<BattleData_Card> GetCardsToSelect() => OfferedCards.OfIds(Target, pos, idList, CardBelongTo);

    protected override void DealDataSelectedCard(BattleData_Card card, int index)
    {
        card.SetActionCostWithBack(isCostDelta ? card.GetChangedActionCost(aimCost) : aimCost, backRound);
        if (pos == 1)
        {
            Target.DeckToHandOrGrave(card);
        }
        else if (pos != 0)
        {
            Target.GraveToHand(card);
        }

        cardListToRefreshCost.Add(card);
        ShowMove(card);
    }
}
