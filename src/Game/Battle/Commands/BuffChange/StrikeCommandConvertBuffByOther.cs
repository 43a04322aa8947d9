/*
 * Adds up the target's layers of the listed buffs, optionally strips them, and gives the sum as
 * another buff: 2 and 3 layers become 5.
 */
namespace Dusmere.Game;

using System.Collections.Generic;

/// <summary>Some buffs of the target become layers of one.</summary>
public sealed class StrikeCommandConvertBuffByOther(
    bool isPlayer, bool isTargetSelf, bool isClear, int aimBuff, IReadOnlyList<int> buffList)
    : BaseStrikeCommandAddBuff(isPlayer, isTargetSelf)
{
    public override void DealData(BattleDataCenter dataCenter)
    {
        int sum = 0;
        foreach (int buffId in buffList)
        {
            // Must be read before the clearing below, or the cleared layers would be missing from
            // the sum.
            sum += TargetRole(dataCenter).getBuffLayer(buffId);
            if (isClear)
            {
                Give(dataCenter, buffId, -BuffLogicManager.MostLayers);
            }
        }

        if (buffList.Count > 0)
        {
            Give(dataCenter, aimBuff, sum);
        }
    }
}
