namespace Dusmere.Game;

/// <summary>Lowers the target's buff to the layers of one of the acting role; never raises it.</summary>
public sealed class StrikeCommandSetBuffTopBySelfBuff(bool isPlayer, bool isTargetSelf, int topBuffId, int aimBuffId)
    : BaseStrikeCommandAddBuff(isPlayer, isTargetSelf)
{
    public override void DealData(BattleDataCenter dataCenter)
    {
        int change = ActionRole(dataCenter).getBuffLayer(topBuffId) - TargetRole(dataCenter).getBuffLayer(aimBuffId);
        if (change < 0)
        {
            Give(dataCenter, aimBuffId, change);
        }
    }
}
