namespace Dusmere.Game;

/// <summary>New cards on top of the deck. Parameters: card id; how many.</summary>
[BattleFunction("CreateCardsToDeckTopById", "NewCard;int")]
public sealed class FunctionLogicCreateCardsToDeckTopById : FunctionVKRBattleBase<int, int>
{
    protected override void Execute(int cardId, int number) =>
        Queue(new StrikeCommandCreateCardsToDeckTopById(isPlayer, isTargetSelf, cardId, number));
}
