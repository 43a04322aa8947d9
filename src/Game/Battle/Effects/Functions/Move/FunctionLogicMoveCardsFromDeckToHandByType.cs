namespace Dusmere.Game;

/// <summary>Random deck cards come to the hand. Parameters: card type; how many.</summary>
[BattleFunction("MoveCardsFromDeckToHandByType", "CardType;int")]
public sealed class FunctionLogicMoveCardsFromDeckToHandByType : FunctionVKRBattleBase<int, int>
{
    protected override void Execute(int cardType, int number) =>
        Queue(new StrikeCommandMoveCardsFromDeckToHandByType(isPlayer, isTargetSelf, cardType, number));
}
