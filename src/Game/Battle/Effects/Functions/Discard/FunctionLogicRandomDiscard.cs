namespace Dusmere.Game;

[BattleFunction("RandomDiscard")]
public sealed class FunctionLogicRandomDiscard : FunctionVKRBattleBase<int>
{
    protected override void Execute(int count) => Queue(new StrikeCommandRandomDiscard(isPlayer, isTargetSelf, count));
}
