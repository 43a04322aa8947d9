namespace Dusmere.Game;

/// <summary>All cards of the target cost this much.</summary>
[BattleFunction("SetAllCardCost", "int")]
public sealed class FunctionLogicSetAllCardCost : FunctionVKRBattleBase<int>
{
    protected override void Execute(int cost) => Queue(new StrikeCommandSetAllCardCost(isPlayer, isTargetSelf, cost));
}
