/*
 * Adds _addValue to the hero's criticalDamage when the command is dealt; a negative value lowers
 * it, and no bound is applied here.
 */
namespace Dusmere.Game;

/// <summary>Changes the factor of the target's critical hits.</summary>
public sealed class StrikeCommandAddCriticalDamage(bool isPlayer, bool isTargetSelf, float addValue)
    : BaseBattleStrikeCommand(isPlayer, isTargetSelf)
{
    public float _addValue { get; } = addValue;

    protected override bool IsSkippedInPreview => true;

    public override void DealData(BattleDataCenter dataCenter) => TargetRole(dataCenter).heroData.criticalDamage += _addValue;
}
