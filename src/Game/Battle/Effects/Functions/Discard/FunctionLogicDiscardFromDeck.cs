namespace Dusmere.Game;

/// <summary>Chosen deck cards go to the grave. Parameter: how many can be chosen.</summary>
[BattleFunction("DiscardFromDeck", "int")]
public sealed class FunctionLogicDiscardFromDeck : FunctionVKRBattleBase<int>
{
    protected override void Execute(int number) => Queue(new StrikeCommandDiscardFromDeck(isPlayer, isTargetSelf, number));
}
