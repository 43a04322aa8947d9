/*
 * Overwrites the hero's fleeRate with a value bounded once, at construction: -0.1 is stored and
 * later written as 0.
 */
namespace Dusmere.Game;

/// <summary>Sets the target's chance to evade.</summary>
public sealed class StrikeCommandSetFlee(bool isPlayer, bool isTargetSelf, float setValue) : BaseBattleStrikeCommand(isPlayer, isTargetSelf)
{
    public float _setValue { get; } = float.Max(0, setValue);

    public override void DealData(BattleDataCenter dataCenter) => TargetRole(dataCenter).heroData.fleeRate = _setValue;
}
