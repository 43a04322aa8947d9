namespace Dusmere.Game;

public sealed class StrikeCommandSuicide(bool isPlayer, bool isTargetSelf) : BaseBattleStrikeCommand(isPlayer, isTargetSelf)
{
    public override void DealData(BattleDataCenter dataCenter) =>
        ExcuteAddOtherCmd(new StrikeCommandHealthPointsChange(isPlayer, isTargetSelf, -TargetRole(dataCenter).heroData.hp));
}
