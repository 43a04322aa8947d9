namespace Dusmere.Game;

/// <summary>Discards a card for every so many layers of a buff; the layers may be spent by it.</summary>
public abstract class StrikeCommandDiscardByLayers(
    bool isPlayer, bool isTargetSelf, int buffId, float buffLayerToDiscard, BattleData_Role buffRole, bool isSpending)
    : BaseBattleStrikeCommand(isPlayer, isTargetSelf)
{
    public override void DealData(BattleDataCenter dataCenter)
    {
        if (buffLayerToDiscard == 0)
        {
            return;
        }

        int cards = (int)(buffRole.getBuffLayer(buffId) / buffLayerToDiscard);
        ExcuteAddOtherCmd(new StrikeCommandRandomDiscard(isPlayer, isTargetSelf, cards));
        if (isSpending)
        {
            bool isOwnBuff = buffRole.isPlayer == isPlayer;
            ExcuteAddOtherCmd(new StrikeCommandRoleAddBuff(
                isPlayer, isOwnBuff, buffId, -(int)(buffLayerToDiscard * cards), ActionRole(dataCenter), IntentionBelongTo));
        }
    }
}
