namespace Dusmere.Game;

/// <summary>The target draws so many cards each turn.</summary>
[BattleFunction("SetCardDraw", "int")]
public sealed class FunctionLogicSetCardDraw : FunctionVKRBattleBase<int>
{
    protected override void Execute(int number) => Queue(new StrikeCommandSetCardDraw(isPlayer, isTargetSelf, number));
}
