namespace Dusmere.Game;

/// <summary>Hand cards go under the deck. Parameter: how many can be chosen.</summary>
[BattleFunction("SearchCardFromHandToDeck", "int")]
public sealed class FunctionLogicSearchCardFromHandToDeck : FunctionVKRBattleBase<int>
{
    protected override void Execute(int number) => Queue(new StrikeCommandSearchCardFromHandToDeck(isPlayer, isTargetSelf, number));
}
