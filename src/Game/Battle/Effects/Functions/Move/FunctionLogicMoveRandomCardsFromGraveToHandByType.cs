namespace Dusmere.Game;

/// <summary>Random grave cards come to the hand. Parameters: card type; how many.</summary>
[BattleFunction("MoveRandomCardsFromGraveToHandByType", "CardType;int")]
public sealed class FunctionLogicMoveRandomCardsFromGraveToHandByType : FunctionVKRBattleBase<int, int>
{
    protected override void Execute(int cardType, int number) =>
        Queue(new StrikeCommandMoveRandomCardsFromGraveToHandByType(isPlayer, isTargetSelf, cardType, number));
}
