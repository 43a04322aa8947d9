namespace Dusmere.Game;

using System;

/// <summary>A buff by the damage of this round; a ratio of 0 gives one layer for any damage.</summary>
public sealed class StrikeCommandAddBuffBYDamageDealt(bool isPlayer, bool isTargetSelf, int aBuffId, float pect, Func<int> getTotalDamage)
    : BaseStrikeCommandAddBuff(isPlayer, isTargetSelf)
{
    public override void DealData(BattleDataCenter dataCenter) => Give(dataCenter, aBuffId, LayersOf(getTotalDamage(), pect));

    public static int LayersOf(int damage, float pect) => MathF.Abs(pect) < 0.001f ? int.Min(1, damage) : (int)(pect * damage);
}
