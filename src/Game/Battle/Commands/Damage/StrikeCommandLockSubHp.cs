/*
 * Stores a cap on the target role, to which hits cut their damage when applied; -1 arrives as
 * int.MaxValue.
 */
namespace Dusmere.Game;

/// <summary>What may still be lost; -1: no limit.</summary>
public sealed class StrikeCommandLockSubHp(bool isPlayer, bool isTargetSelf, int limit) : BaseBattleStrikeCommand(isPlayer, isTargetSelf)
{
    public int limit { get; } = limit == -1 ? int.MaxValue : limit;

    public override void DealData(BattleDataCenter dataCenter) => TargetRole(dataCenter).SubHpLockAbs = limit;
}
