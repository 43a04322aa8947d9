namespace Dusmere.Game;

/// <summary>Limits the HP that the target may still gain; -1 lifts the limit.</summary>
public sealed class StrikeCommandLockAddHp(bool isPlayer, bool isTargetSelf, int limit) : BaseBattleStrikeCommand(isPlayer, isTargetSelf)
{
    public int limit { get; } = limit == -1 ? int.MaxValue : limit;

    public override void DealData(BattleDataCenter dataCenter) => TargetRole(dataCenter).AddHpLockAbs = limit;
}
