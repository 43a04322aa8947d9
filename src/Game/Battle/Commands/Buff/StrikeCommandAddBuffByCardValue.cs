namespace Dusmere.Game;

/// <summary>Layers by a number that a card keeps. The buff goes to the given role, or to its opposite when the command targets the other side.</summary>
public sealed class StrikeCommandAddBuffByCardValue(
    bool isPlayer, bool isTargetSelf, BattleData_Card card, int valueIndex, int buffId, float layer, BattleData_Role roleToAddBuff)
    : BaseStrikeCommandAddBuff(isPlayer, isTargetSelf)
{
    public override void DealData(BattleDataCenter dataCenter) => ExcuteAddOtherCmd(new StrikeCommandRoleAddBuff(
        isPlayer, isTargetSelf, buffId, (int)(layer * card.SavedValue[valueIndex]), roleToAddBuff, IntentionBelongTo));
}
