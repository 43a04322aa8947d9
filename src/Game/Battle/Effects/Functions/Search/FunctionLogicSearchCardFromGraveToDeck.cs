namespace Dusmere.Game;

/// <summary>Grave cards go under the deck. Parameter: how many can be chosen.</summary>
[BattleFunction("SearchCardFromGraveToDeck", "int")]
public sealed class FunctionLogicSearchCardFromGraveToDeck : FunctionVKRBattleBase<int>
{
    protected override void Execute(int number) => Queue(new StrikeCommandSearchCardFromGraveToDeck(isPlayer, isTargetSelf, number));
}
