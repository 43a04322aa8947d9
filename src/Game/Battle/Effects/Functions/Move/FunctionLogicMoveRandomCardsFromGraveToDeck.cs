namespace Dusmere.Game;

/// <summary>So many random grave cards go under the deck.</summary>
[BattleFunction("MoveRandomCardsFromGraveToDeckBottom", "int")]
public sealed class FunctionLogicMoveRandomCardsFromGraveToDeck : FunctionVKRBattleBase<int>
{
    protected override void Execute(int number) =>
        Queue(new StrikeCommandMoveRandomCardsFromGraveToDeckBottom(isPlayer, isTargetSelf, number));
}
