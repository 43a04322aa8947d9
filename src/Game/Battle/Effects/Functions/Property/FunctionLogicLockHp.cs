namespace Dusmere.Game;

/// <summary>A floor for HP. Parameter: the floor.</summary>
[BattleFunction("LockHp")]
public sealed class FunctionLogicLockHp : FunctionVKRBattleBase<int>
{
    protected override void Execute(int floor) => Queue(new StrikeCommandLockHp(isPlayer, isTargetSelf, floor));
}
