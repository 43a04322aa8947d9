namespace Dusmere.Game;

/// <summary>Takes all HP of the target, by the usual road: limits and floors hold.</summary>
public sealed class StrikeCommandSuicide(bool isPlayer, bool isTargetSelf) : BaseBattleStrikeCommand(isPlayer, isTargetSelf)
{
    public override void DealData(BattleDataCenter dataCenter) =>
        ExcuteAddOtherCmd(new StrikeCommandHealthPointsChange(isPlayer, isTargetSelf, -TargetRole(dataCenter).heroData.hp));
}
