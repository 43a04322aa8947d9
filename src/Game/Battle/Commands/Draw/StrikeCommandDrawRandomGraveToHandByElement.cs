namespace Dusmere.Game;

using System.Collections.Generic;

public sealed class StrikeCommandDrawRandomGraveToHandByElement(bool isPlayer, bool isTargetSelf, int num, int element)
    : BaseBattleStrikeCommand(isPlayer, isTargetSelf)
{
    public List<BattleData_Card> cardsFromGraveToHand { get; } = [];

    public override void DealData(BattleDataCenter dataCenter)
    {
        AnnounceMove(dataCenter);
        var target = TargetRole(dataCenter);
        var cards = target.cardGraves.FindAll(card => card.Element == element && card != CardBelongTo);
        cardsFromGraveToHand.AddRange(dataCenter.Random.PopSome(cards, num, isUseSeed: true).FindAll(card => target.GraveToHand(card) is not null));
    }
}
