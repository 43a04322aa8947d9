namespace Dusmere.Game;

public sealed class StrikeCommandSetBuffBySelfBuff(bool isPlayer, bool isTargetSelf, int selfBuffId, int aimBuffId) : BaseStrikeCommandAddBuff(isPlayer, isTargetSelf)
{
    public override void DealData(BattleDataCenter dataCenter) => Give(
        dataCenter, aimBuffId, ActionRole(dataCenter).getBuffLayer(selfBuffId) - TargetRole(dataCenter).getBuffLayer(aimBuffId));
}
