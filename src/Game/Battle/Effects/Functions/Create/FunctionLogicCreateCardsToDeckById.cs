namespace Dusmere.Game;

/// <summary>New cards anywhere into the deck. Parameters: card id; how many.</summary>
[BattleFunction("CreateCardsToDeckById", "NewCard;int")]
public sealed class FunctionLogicCreateCardsToDeckById : FunctionVKRBattleBase<int, int>
{
    protected override void Execute(int cardId, int number) =>
        Queue(new StrikeCommandCreateCardsToDeckById(isPlayer, isTargetSelf, cardId, number));
}
