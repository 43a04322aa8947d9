/*
 * Counts the buffs on one side that are in a pool and gives layers in proportion.
 */
namespace Dusmere.Game;

using System.Collections.Generic;
using System.Linq;

/// <summary>Layers by how many of some buffs a side has.</summary>
public sealed class StrikeCommandAddBuffByBuffPoolType(
    bool isPlayer, bool isTargetSelf, bool isPlayersBuffs, int buffIdToAdd, float pect, IReadOnlyList<int> buffPool)
    : BaseStrikeCommandAddBuff(isPlayer, isTargetSelf)
{
    public override void DealData(BattleDataCenter dataCenter)
    {
        // Counts entries, not layers: a listed buff with 5 layers adds 1.
        int count = dataCenter.GetTargetRole(isPlayersBuffs).buffs.Count(buff => buffPool.Contains(buff.buffID));
        Give(dataCenter, buffIdToAdd, (int)(pect * count));
    }
}
