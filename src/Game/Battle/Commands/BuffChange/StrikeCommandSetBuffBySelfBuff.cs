namespace Dusmere.Game;

/// <summary>The target's buff becomes as large as one of the acting role.</summary>
public sealed class StrikeCommandSetBuffBySelfBuff(bool isPlayer, bool isTargetSelf, int selfBuffId, int aimBuffId)
    : BaseStrikeCommandAddBuff(isPlayer, isTargetSelf)
{
    public override void DealData(BattleDataCenter dataCenter) => Give(
        dataCenter, aimBuffId, ActionRole(dataCenter).getBuffLayer(selfBuffId) - TargetRole(dataCenter).getBuffLayer(aimBuffId));
}
