namespace Dusmere.Game;

/// <summary>Deck cards come to the hand. Parameter: how many can be chosen.</summary>
[BattleFunction("SearchCardFromDeck", "int")]
public sealed class FunctionLogicSearchCardFromDeck : FunctionVKRBattleBase<int>
{
    protected override void Execute(int number) => Queue(new StrikeCommandSearchCardFromDeck(isPlayer, isTargetSelf, number));
}
