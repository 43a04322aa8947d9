namespace Dusmere.Game;

public sealed class StrikeCommandDiscardOrderNumById(bool isPlayer, bool isTargetSelf, int cardId, int num) : StrikeCommandDiscardBase(isPlayer, isTargetSelf)
{
    public override void DealData(BattleDataCenter dataCenter) =>
        Discard(dataCenter, dataCenter.Random.PopSome(TargetRole(dataCenter).cardHands.FindAll(card => card.config.id == cardId), num));
}
