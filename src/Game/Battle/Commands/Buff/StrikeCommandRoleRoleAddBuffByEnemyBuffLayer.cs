/*
 * Reads a buff on the acting role's opposite and gives the command's target a multiple of its
 * layers, or does nothing if that buff is missing.
 */
namespace Dusmere.Game;

/// <summary>Layers by a buff that the acting role's opposite must have.</summary>
public sealed class StrikeCommandRoleRoleAddBuffByEnemyBuffLayer(
    bool isPlayer, bool isTargetSelf, int targetbuffId, int checkbuffId, float multipleNum)
    : BaseStrikeCommandAddBuff(isPlayer, isTargetSelf)
{
    public override void DealData(BattleDataCenter dataCenter)
    {
        if (ActionRole(dataCenter).oppositeRole.getRolesBuff(checkbuffId) is { } measured)
        {
            // The measured buff's own intention is passed on as the source.
            Give(dataCenter, targetbuffId, (int)(multipleNum * measured.layer), measured.fromIntention);
        }
    }
}
