namespace Dusmere.Game;

/// <summary>A deadly loss leaves the target at so many HP.</summary>
[BattleFunction("LockHp", "int")]
public sealed class FunctionLogicLockHp : FunctionVKRBattleBase<int>
{
    protected override void Execute(int floor) => Queue(new StrikeCommandLockHp(isPlayer, isTargetSelf, floor));
}
