namespace Dusmere.Game;

/// <summary>The target draws so many cards more each turn.</summary>
[BattleFunction("AddCardDraw", "int")]
public sealed class FunctionLogicAddCardDraw : FunctionVKRBattleBase<int>
{
    protected override void Execute(int change) => Queue(new StrikeCommandAddCardDraw(isPlayer, isTargetSelf, change));
}
