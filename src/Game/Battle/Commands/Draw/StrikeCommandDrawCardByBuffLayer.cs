/*
 * Converts buff layers into a follow-up StrikeCommandDrawCard.
 */
namespace Dusmere.Game;

/// <summary>Draws by the layers of a buff.</summary>
public sealed class StrikeCommandDrawCardByBuffLayer(bool isPlayer, bool isTargetSelf, BattleData_Role buffAimRole, int buffId, float pect)
    : BaseBattleStrikeCommand(isPlayer, isTargetSelf)
{
    /// <summary>
    /// The cast cuts the fraction off: 3 layers at 0.5 ask for 1 card.
    /// </summary>
    public override void DealData(BattleDataCenter dataCenter) =>
        ExcuteAddOtherCmd(new StrikeCommandDrawCard(isPlayer, isTargetSelf, (int)(buffAimRole.getBuffLayer(buffId) * pect)));
}
