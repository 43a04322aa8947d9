namespace Dusmere.Game;

/// <summary>Deck cards of an element come to the hand. Parameters: how many can be chosen; element, 5 any.</summary>
[BattleFunction("SearchDeckCardByElement", "int;element")]
public sealed class FunctionLogicSearchDeckCardByElement : FunctionVKRBattleBase<int, int>
{
    protected override void Execute(int number, int element) =>
        Queue(new StrikeCommandSearchDeckCardByElement(isPlayer, isTargetSelf, number, element));
}
