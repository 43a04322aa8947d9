namespace Dusmere.Game;

using System;
using System.Collections.Generic;
using System.Linq;

/// <summary>A buff by the hits of this round as they stand by now: all of them, or only those that the acting role takes.</summary>
public sealed class StrikeCommandAddBuffBYDamageDealt(bool isPlayer, bool isTargetSelf, int aBuffId, float pect, bool isTakenOnly)
    : BaseStrikeCommandAddBuff(isPlayer, isTargetSelf)
{
    /// <summary>A ratio of 0 gives one layer for any damage.</summary>
    public static int LayersOf(List<StrikeCommandDamage> hits, float pect)
    {
        int damage = hits.Sum(hit => hit.getDamageValue());
        return MathF.Abs(pect) < 0.001f ? int.Clamp(damage, 0, 1) : (int)(pect * damage);
    }

    public override void DealData(BattleDataCenter dataCenter)
    {
        var flow = dataCenter.Logic.strikesFlowMgr;
        Give(dataCenter, aBuffId, LayersOf(isTakenOnly ? flow.GetTaregtDamageCommonds(isPlayer) : flow.GetAllDamageCommonds(), pect));
    }
}
