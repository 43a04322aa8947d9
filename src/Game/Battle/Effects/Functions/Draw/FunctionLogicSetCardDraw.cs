namespace Dusmere.Game;

[BattleFunction("SetCardDraw")]
public sealed class FunctionLogicSetCardDraw : FunctionVKRBattleBase<int>
{
    protected override void Execute(int number) => Queue(new StrikeCommandSetCardDraw(isPlayer, isTargetSelf, number));
}
