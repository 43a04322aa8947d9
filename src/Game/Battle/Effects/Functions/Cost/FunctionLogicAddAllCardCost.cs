namespace Dusmere.Game;

[BattleFunction("AddAllCardCost")]
public sealed class FunctionLogicAddAllCardCost : FunctionVKRBattleBase<int>
{
    protected override void Execute(int change) => Queue(new StrikeCommandAddAllCardCost(isPlayer, isTargetSelf, change));
}
