namespace Dusmere.Game;

[BattleFunction("MoveRandomCardsFromGraveToDeckBottom")]
public sealed class FunctionLogicMoveRandomCardsFromGraveToDeck : FunctionVKRBattleBase<int>
{
    protected override void Execute(int number) => Queue(new StrikeCommandMoveRandomCardsFromGraveToDeckBottom(isPlayer, isTargetSelf, number));
}
