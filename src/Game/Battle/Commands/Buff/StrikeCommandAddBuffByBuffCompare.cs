namespace Dusmere.Game;

using System;

/// <summary>Layers by the difference of two buffs, each on the target (side 0) or on its opposite.</summary>
public sealed class StrikeCommandAddBuffByBuffCompare(
    bool isPlayer, bool isTargetSelf, int buffId, float pect, (int Side, int Buff) first, (int Side, int Buff) second)
    : BaseStrikeCommandAddBuff(isPlayer, isTargetSelf)
{
    public override void DealData(BattleDataCenter dataCenter) =>
        Give(dataCenter, buffId, (int)(pect * Math.Abs(Layers(dataCenter, first) - Layers(dataCenter, second))));

    private int Layers(BattleDataCenter dataCenter, (int Side, int Buff) at)
    {
        var target = TargetRole(dataCenter);
        return (at.Side == 0 ? target : target.oppositeRole).getBuffLayer(at.Buff);
    }
}
