namespace Dusmere.Game;

/// <summary>So many random grave cards come to the hand.</summary>
[BattleFunction("MoveRandomCardsFromGraveToHand", "int")]
public sealed class FunctionLogicMoveRandomCardsFromGraveToHand : FunctionVKRBattleBase<int>
{
    protected override void Execute(int number) => Queue(new StrikeCommandMoveRandomCarsFromGraveToHand(isPlayer, isTargetSelf, number));
}
