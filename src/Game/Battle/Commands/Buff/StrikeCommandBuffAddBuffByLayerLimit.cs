namespace Dusmere.Game;

/// <summary>Layers by another buff, but no more than one buff has layers above a third.</summary>
public sealed class StrikeCommandBuffAddBuffByLayerLimit(
    bool isPlayer, bool isTargetSelf, int targetbuffId, int checkbuffId, float multipleNum, int limitBig, int limitSmall)
    : BaseStrikeCommandAddBuff(isPlayer, isTargetSelf)
{
    public override void DealData(BattleDataCenter dataCenter)
    {
        var role = ActionRole(dataCenter);
        if (role.getRolesBuff(checkbuffId) is { } measured)
        {
            int room = role.getBuffLayer(limitBig) - role.getBuffLayer(limitSmall);
            Give(dataCenter, targetbuffId, int.Min((int)(multipleNum * measured.layer), room), measured.fromIntention);
        }
    }
}
