namespace Dusmere.Game;

/// <summary>Limits healing. Parameter: the HP that may still be gained; -1 any.</summary>
[BattleFunction("LockAddHp", "int")]
public sealed class FunctionLogicLockAddHp : FunctionVKRBattleBase<int>
{
    protected override void Execute(int limit) => Queue(new StrikeCommandLockAddHp(isPlayer, isTargetSelf, limit));
}
