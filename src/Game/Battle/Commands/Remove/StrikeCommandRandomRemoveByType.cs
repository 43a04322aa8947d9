namespace Dusmere.Game;

public sealed class StrikeCommandRandomRemoveByType(bool isPlayer, bool isTargetSelf, int cardType, int cardNum) : StrikeCommandRemoveBase(isPlayer, isTargetSelf)
{
    public override void DealData(BattleDataCenter dataCenter) => RemoveAny(dataCenter, cardNum, card => card.Type == cardType);
}
