namespace Dusmere.Game;

public sealed class StrikeCommandChangeCardReserveAttributeByType(bool isPlayer, bool isTargetSelf, int cardType, bool isReserved)
    : BaseBattleStrikeCommand(isPlayer, isTargetSelf)
{
    public override void DealData(BattleDataCenter dataCenter) => TargetRole(dataCenter).ChangeHandCardReserveAttributeByType(cardType, isReserved);
}
