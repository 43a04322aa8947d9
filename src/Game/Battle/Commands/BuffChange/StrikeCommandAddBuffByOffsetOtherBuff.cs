namespace Dusmere.Game;

/// <summary>New layers first eat layers of a second buff; only what is left arrives.</summary>
public sealed class StrikeCommandAddBuffByOffsetOtherBuff(bool isPlayer, bool isTargetSelf, int firstBuff, int layers, int secondBuff)
    : BaseStrikeCommandAddBuff(isPlayer, isTargetSelf)
{
    public override void DealData(BattleDataCenter dataCenter)
    {
        int eaten = TargetRole(dataCenter).getBuffLayer(secondBuff);
        Give(dataCenter, secondBuff, -layers);
        if (layers >= eaten)
        {
            Give(dataCenter, firstBuff, layers - eaten);
        }
    }
}
