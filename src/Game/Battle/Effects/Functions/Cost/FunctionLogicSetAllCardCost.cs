namespace Dusmere.Game;

[BattleFunction("SetAllCardCost")]
public sealed class FunctionLogicSetAllCardCost : FunctionVKRBattleBase<int>
{
    protected override void Execute(int cost) => Queue(new StrikeCommandSetAllCardCost(isPlayer, isTargetSelf, cost));
}
