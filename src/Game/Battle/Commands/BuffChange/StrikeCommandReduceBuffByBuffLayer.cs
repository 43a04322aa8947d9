namespace Dusmere.Game;

using System;

/// <summary>Changes the buffs that the alchemist got first by one layer each, as many as a buff has layers times a ratio.</summary>
public sealed class StrikeCommandReduceBuffByBuffLayer(bool isPlayer, bool isTargetSelf, int buffId, float pect)
    : BaseStrikeCommandAddBuff(isPlayer, isTargetSelf)
{
    public override void DealData(BattleDataCenter dataCenter)
    {
        int count = (int)(Math.Abs(pect) * TargetRole(dataCenter).getBuffLayer(buffId));
        for (int i = 0; i < count && dataCenter.BattleRecordManager.TryToGetMageBuffToReduce(i, out int buff); i++)
        {
            Give(dataCenter, buff, Math.Sign(pect));
        }
    }
}
