namespace Dusmere.Game;

public sealed class StrikeCommandSetBuffByEnemyBuff(bool isPlayer, bool isTargetSelf, int enemyBuffId, int aimBuffId) : BaseStrikeCommandAddBuff(isPlayer, isTargetSelf)
{
    public override void DealData(BattleDataCenter dataCenter) => Give(
        dataCenter, aimBuffId, ActionRole(dataCenter).oppositeRole.getBuffLayer(enemyBuffId) - TargetRole(dataCenter).getBuffLayer(aimBuffId));
}
