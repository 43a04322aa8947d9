namespace Dusmere.Game;

// Limits on the target's HP that last for the rest of the battle, or until another such command.

/// <summary>What may still be gained; -1: no limit.</summary>
public sealed class StrikeCommandLockAddHp(bool isPlayer, bool isTargetSelf, int limit) : BaseBattleStrikeCommand(isPlayer, isTargetSelf)
{
    public int limit { get; } = limit == -1 ? int.MaxValue : limit;

    public override void DealData(BattleDataCenter dataCenter) => TargetRole(dataCenter).AddHpLockAbs = limit;
}

/// <summary>What may still be lost; -1: no limit.</summary>
public sealed class StrikeCommandLockSubHp(bool isPlayer, bool isTargetSelf, int limit) : BaseBattleStrikeCommand(isPlayer, isTargetSelf)
{
    public int limit { get; } = limit == -1 ? int.MaxValue : limit;

    public override void DealData(BattleDataCenter dataCenter) => TargetRole(dataCenter).SubHpLockAbs = limit;
}

/// <summary>A floor below which HP don't fall.</summary>
public sealed class StrikeCommandLockHp(bool isPlayer, bool isTargetSelf, int aimHpToLock) : BaseBattleStrikeCommand(isPlayer, isTargetSelf)
{
    public int aimHpToLock { get; } = aimHpToLock;

    public override void DealData(BattleDataCenter dataCenter) => TargetRole(dataCenter).hpLock = aimHpToLock;
}
