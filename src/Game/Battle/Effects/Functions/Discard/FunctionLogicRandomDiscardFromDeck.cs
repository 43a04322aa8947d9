namespace Dusmere.Game;

/// <summary>So many random cards of the target's deck go to its grave.</summary>
[BattleFunction("RandomDiscardFromDeck", "int")]
public sealed class FunctionLogicRandomDiscardFromDeck : FunctionVKRBattleBase<int>
{
    protected override void Execute(int count) => Queue(new StrikeCommandRandomDiscardFromDeck(isPlayer, isTargetSelf, count));
}
