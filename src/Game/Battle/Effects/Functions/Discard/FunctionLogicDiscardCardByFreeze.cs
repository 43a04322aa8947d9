namespace Dusmere.Game;

/// <summary>Chosen frozen hand cards are discarded. Parameter: how many.</summary>
[BattleFunction("DiscardCardByFreeze", "int")]
public sealed class FunctionLogicDiscardCardByFreeze : FunctionVKRBattleBase<int>
{
    protected override void Execute(int number) => Queue(new StrikeCommandDiscardCardByFreeze(isPlayer, isTargetSelf, number));
}
