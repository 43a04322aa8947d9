namespace Dusmere.Game;

/// <summary>Changes the first number of the target's hand card where it is largest.</summary>
[BattleFunction("ChangeMaxCardValue", "int")]
public sealed class FunctionLogicChangeMaxCardValue : FunctionVKRBattleBase<int>
{
    protected override void Execute(int change) => Queue(new StrikeCommandChangeMaxCardValue(isPlayer, isTargetSelf, change));
}
