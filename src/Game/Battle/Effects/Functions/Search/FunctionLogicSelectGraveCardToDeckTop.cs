namespace Dusmere.Game;

/// <summary>Grave cards go on top of the deck. Parameters: a number without meaning; how many can be chosen.</summary>
[BattleFunction("SelectGraveCardToDeck", "int;int")]
public sealed class FunctionLogicSelectGraveCardToDeckTop : FunctionVKRBattleBase<int, int>
{
    protected override void Execute(int unused, int number) =>
        Queue(new StrikeCommandSelectGraveCardToDeckTop(isPlayer, isTargetSelf, number));
}
