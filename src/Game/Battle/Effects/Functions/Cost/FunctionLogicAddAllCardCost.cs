namespace Dusmere.Game;

/// <summary>All cards of the target cost so much more.</summary>
[BattleFunction("AddAllCardCost", "int")]
public sealed class FunctionLogicAddAllCardCost : FunctionVKRBattleBase<int>
{
    protected override void Execute(int change) => Queue(new StrikeCommandAddAllCardCost(isPlayer, isTargetSelf, change));
}
