namespace Dusmere.Game;

/// <summary>What may still be gained; -1: no limit.</summary>
public sealed class StrikeCommandLockAddHp(bool isPlayer, bool isTargetSelf, int limit) : BaseBattleStrikeCommand(isPlayer, isTargetSelf)
{
    public int limit { get; } = limit == -1 ? int.MaxValue : limit;

    public override void DealData(BattleDataCenter dataCenter) => TargetRole(dataCenter).AddHpLockAbs = limit;
}
