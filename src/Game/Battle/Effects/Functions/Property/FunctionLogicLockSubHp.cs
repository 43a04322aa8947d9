namespace Dusmere.Game;

/// <summary>Limits harm. Parameter: the HP that may still be lost; -1 any.</summary>
[BattleFunction("LockSubHp", "int")]
public sealed class FunctionLogicLockSubHp : FunctionVKRBattleBase<int>
{
    protected override void Execute(int limit) => Queue(new StrikeCommandLockSubHp(isPlayer, isTargetSelf, limit));
}
