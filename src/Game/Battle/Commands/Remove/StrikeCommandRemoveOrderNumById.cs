namespace Dusmere.Game;

public sealed class StrikeCommandRemoveOrderNumById(bool isPlayer, bool isTargetSelf, int cardId, int cardNum) : StrikeCommandRemoveBase(isPlayer, isTargetSelf)
{
    public override void DealData(BattleDataCenter dataCenter) => RemoveAny(dataCenter, cardNum, card => card.config.id == cardId);
}
