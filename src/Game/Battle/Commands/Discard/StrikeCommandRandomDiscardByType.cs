namespace Dusmere.Game;

public sealed class StrikeCommandRandomDiscardByType(bool isPlayer, bool isTargetSelf, int cardType, int num) : StrikeCommandDiscardBase(isPlayer, isTargetSelf)
{
    public override void DealData(BattleDataCenter dataCenter) =>
        Discard(dataCenter, dataCenter.Random.PopSome(TargetRole(dataCenter).cardHands.FindAll(card => card.Type == cardType), num));
}
