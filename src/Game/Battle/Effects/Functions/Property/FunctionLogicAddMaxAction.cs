namespace Dusmere.Game;

/// <summary>Changes what the target regains each turn.</summary>
[BattleFunction("AddMaxAction", "int")]
public sealed class FunctionLogicAddMaxAction : FunctionVKRBattleBase<int>
{
    protected override void Execute(int change) => Queue(new StrikeCommandAddMaxAction(isPlayer, isTargetSelf, change));
}
