namespace Dusmere.Game;

/// <summary>The target's buff becomes as large as one of the acting role's opposite.</summary>
public sealed class StrikeCommandSetBuffByEnemyBuff(bool isPlayer, bool isTargetSelf, int enemyBuffId, int aimBuffId)
    : BaseStrikeCommandAddBuff(isPlayer, isTargetSelf)
{
    public override void DealData(BattleDataCenter dataCenter) => Give(
        dataCenter, aimBuffId,
        ActionRole(dataCenter).oppositeRole.getBuffLayer(enemyBuffId) - TargetRole(dataCenter).getBuffLayer(aimBuffId));
}
