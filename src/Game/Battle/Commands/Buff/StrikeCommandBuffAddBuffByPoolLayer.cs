namespace Dusmere.Game;

using System.Collections.Generic;
using System.Linq;

/// <summary>Layers by all layers that the acting role has of some buffs; never takes any away.</summary>
public sealed class StrikeCommandBuffAddBuffByPoolLayer(
    bool isPlayer, bool isTargetSelf, int buffId, float pect, IReadOnlyList<int> buffIdPool)
    : BaseStrikeCommandAddBuff(isPlayer, isTargetSelf)
{
    public override void DealData(BattleDataCenter dataCenter)
    {
        var role = ActionRole(dataCenter);
        int layers = (int)(pect * buffIdPool.Sum(role.getBuffLayer));
        if (layers > 0)
        {
            Give(dataCenter, buffId, layers);
        }
    }
}
