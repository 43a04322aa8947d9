namespace Dusmere.Game;

public sealed class StrikeCommandRandomRemoveCard(bool isPlayer, bool isTargetSelf, int cardNum) : StrikeCommandRemoveBase(isPlayer, isTargetSelf)
{
    public override void DealData(BattleDataCenter dataCenter) => RemoveAny(dataCenter, cardNum, _ => true);
}
