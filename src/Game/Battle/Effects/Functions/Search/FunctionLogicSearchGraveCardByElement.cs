namespace Dusmere.Game;

/// <summary>Grave cards of an element come to the hand. Parameters: how many can be chosen; element, 5 any.</summary>
[BattleFunction("SearchGraveCardByElement", "int;element")]
public sealed class FunctionLogicSearchGraveCardByElement : FunctionVKRBattleBase<int, int>
{
    protected override void Execute(int number, int element) =>
        Queue(new StrikeCommandSearchGraveCardByElement(isPlayer, isTargetSelf, number, element));
}
