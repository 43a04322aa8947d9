namespace Dusmere.Game;

public sealed class StrikeCommandChangeRoleDrawCardState(bool isPlayer, bool isTargetSelf, bool canDrawCard) : BaseBattleStrikeCommand(isPlayer, isTargetSelf)
{
    public override void DealData(BattleDataCenter dataCenter) => TargetRole(dataCenter).CanDrawCard = canDrawCard;
}
