namespace Dusmere.Game;

/// <summary>The target discards so many random cards.</summary>
[BattleFunction("RandomDiscard", "int")]
public sealed class FunctionLogicRandomDiscard : FunctionVKRBattleBase<int>
{
    protected override void Execute(int count) => Queue(new StrikeCommandRandomDiscard(isPlayer, isTargetSelf, count));
}
