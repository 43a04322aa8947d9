namespace Dusmere.Game;

/// <summary>Sets the HP at which a deadly loss leaves the target, until another such command.</summary>
public sealed class StrikeCommandLockHp(bool isPlayer, bool isTargetSelf, int aimHpToLock) : BaseBattleStrikeCommand(isPlayer, isTargetSelf)
{
    public int aimHpToLock { get; } = aimHpToLock;

    public override void DealData(BattleDataCenter dataCenter) => TargetRole(dataCenter).hpLock = aimHpToLock;
}
