/*
 * Calls Give once per list entry in list order, so an id listed twice is given twice and an empty
 * list does nothing.
 */
namespace Dusmere.Game;

using System.Collections.Generic;

/// <summary>The same layers of each listed buff.</summary>
public sealed class StrikeCommandAddBuffPool(bool isPlayer, bool isTargetSelf, IReadOnlyList<int> buffIdList, int layer)
    : BaseStrikeCommandAddBuff(isPlayer, isTargetSelf)
{
    public override void DealData(BattleDataCenter dataCenter)
    {
        foreach (int buffId in buffIdList)
        {
            Give(dataCenter, buffId, layer);
        }
    }
}
