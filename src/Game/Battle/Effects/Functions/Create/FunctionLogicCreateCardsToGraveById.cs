namespace Dusmere.Game;

/// <summary>New cards into the grave. Parameters: card id; how many.</summary>
[BattleFunction("CreateCardsToGraveById", "NewCard;int")]
public sealed class FunctionLogicCreateCardsToGraveById : FunctionVKRBattleBase<int, int>
{
    protected override void Execute(int cardId, int number) =>
        Queue(new StrikeCommandCreateCardsToGraveById(isPlayer, isTargetSelf, cardId, number));
}
