namespace Dusmere.Game;

/// <summary>New cards into the hand. Parameters: card id; how many.</summary>
[BattleFunction("CreateCardsToHandById", "NewCard;int")]
public sealed class FunctionLogicCreateCardsToHandById : FunctionVKRBattleBase<int, int>
{
    protected override void Execute(int cardId, int number) =>
        Queue(new StrikeCommandCreateCardsToHandById(isPlayer, isTargetSelf, cardId, number));
}
