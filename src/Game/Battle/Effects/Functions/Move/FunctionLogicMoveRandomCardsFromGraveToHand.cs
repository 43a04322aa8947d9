namespace Dusmere.Game;

[BattleFunction("MoveRandomCardsFromGraveToHand")]
public sealed class FunctionLogicMoveRandomCardsFromGraveToHand : FunctionVKRBattleBase<int>
{
    protected override void Execute(int number) => Queue(new StrikeCommandMoveRandomCarsFromGraveToHand(isPlayer, isTargetSelf, number));
}
