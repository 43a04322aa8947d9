namespace Dusmere.Game;

using System;
using System.Collections.Generic;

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

/// <summary>Some buffs of the target become layers of one.</summary>
public sealed class StrikeCommandConvertBuffByOther(bool isPlayer, bool isTargetSelf, bool isClear, int aimBuff, IReadOnlyList<int> buffList)
    : BaseStrikeCommandAddBuff(isPlayer, isTargetSelf)
{
    private const int All = -999;

    public override void DealData(BattleDataCenter dataCenter)
    {
        int sum = 0;
        foreach (int buffId in buffList)
        {
            sum += TargetRole(dataCenter).getBuffLayer(buffId);
            if (isClear)
            {
                Give(dataCenter, buffId, All);
            }
        }

        if (buffList.Count > 0)
        {
            Give(dataCenter, aimBuff, sum);
        }
    }
}

/// <summary>Changes the buffs that the alchemist got first by one layer each, as many as a buff has layers times a ratio.</summary>
public sealed class StrikeCommandReduceBuffByBuffLayer(bool isPlayer, bool isTargetSelf, int buffId, float pect) : BaseStrikeCommandAddBuff(isPlayer, isTargetSelf)
{
    public override void DealData(BattleDataCenter dataCenter)
    {
        int count = (int)(Math.Abs(pect) * TargetRole(dataCenter).getBuffLayer(buffId));
        for (int i = 0; i < count && !dataCenter.IsSimulating && dataCenter.BattleRecordManager.TryToGetMageBuffToReduce(i, out int buff); i++)
        {
            Give(dataCenter, buff, Math.Sign(pect));
        }
    }
}
