namespace Dusmere.Game;

/// <summary>The target draws. Parameter: how many cards.</summary>
[BattleFunction("DrawCard", "int")]
public sealed class FunctionLogicDrawCard : FunctionVKRBattleBase<int>
{
    protected override void Execute(int count) => Queue(new StrikeCommandDrawCard(isPlayer, isTargetSelf, count));
}
