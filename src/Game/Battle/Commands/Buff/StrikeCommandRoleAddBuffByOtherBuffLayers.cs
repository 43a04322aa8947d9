/*
 * Reads a buff on the acting role and gives the target a multiple of its layers, passing on the
 * intention that buff came from.
 */
namespace Dusmere.Game;

/// <summary>Layers by another buff that the acting role must have.</summary>
public sealed class StrikeCommandRoleAddBuffByOtherBuffLayers(
    bool isPlayer, bool isTargetSelf, int targetbuffId, int checkbuffId, float multipleNum)
    : BaseStrikeCommandAddBuff(isPlayer, isTargetSelf)
{
    public override void DealData(BattleDataCenter dataCenter)
    {
        if (ActionRole(dataCenter).getRolesBuff(checkbuffId) is { } measured)
        {
            // Fractions are dropped: 0.5 times 5 layers gives 2.
            Give(dataCenter, targetbuffId, (int)(multipleNum * measured.layer), measured.fromIntention);
        }
    }
}
