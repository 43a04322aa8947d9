/*
 * Adds a signed amount to the target's Mpt, apart from its Mp; an amount of 0 leaves it as it is.
 */
namespace Dusmere.Game;

/// <summary>Changes the target's temporary mana.</summary>
public sealed class StrikeCommandManaPointTemporaryChange(bool isPlayer, bool isTargetSelf, int apModifyValue)
    : BaseBattleStrikeCommand(isPlayer, isTargetSelf)
{
    public int apModifyValue { get; } = apModifyValue;

    public override void DealData(BattleDataCenter dataCenter) => TargetRole(dataCenter).Mpt += apModifyValue;
}
