namespace Dusmere.Game;

/// <summary>Only ever lowers the buff.</summary>
public sealed class StrikeCommandSetBuffTopBySelfBuff(bool isPlayer, bool isTargetSelf, int topBuffId, int aimBuffId) : BaseStrikeCommandAddBuff(isPlayer, isTargetSelf)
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
