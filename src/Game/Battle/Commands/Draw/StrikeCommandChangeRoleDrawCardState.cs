namespace Dusmere.Game;

/// <summary>Forbids the target to draw, or allows it again.</summary>
public sealed class StrikeCommandChangeRoleDrawCardState(bool isPlayer, bool isTargetSelf, bool canDrawCard)
    : BaseBattleStrikeCommand(isPlayer, isTargetSelf)
{
    public override void DealData(BattleDataCenter dataCenter) => TargetRole(dataCenter).CanDrawCard = canDrawCard;
}
