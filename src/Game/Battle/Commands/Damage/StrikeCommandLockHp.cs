namespace Dusmere.Game;

/// <summary>A floor below which HP don't fall.</summary>
public sealed class StrikeCommandLockHp(bool isPlayer, bool isTargetSelf, int aimHpToLock) : BaseBattleStrikeCommand(isPlayer, isTargetSelf)
{
    public int aimHpToLock { get; } = aimHpToLock;

    public override void DealData(BattleDataCenter dataCenter) => TargetRole(dataCenter).hpLock = aimHpToLock;
}
