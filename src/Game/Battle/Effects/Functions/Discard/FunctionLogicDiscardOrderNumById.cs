namespace Dusmere.Game;

/// <summary>The target discards cards of an id. Parameters: card id; how many.</summary>
[BattleFunction("RandomDiscardByID", "NewCard;int")]
public sealed class FunctionLogicDiscardOrderNumById : FunctionVKRBattleBase<int, int>
{
    protected override void Execute(int cardId, int count) =>
        Queue(new StrikeCommandDiscardOrderNumById(isPlayer, isTargetSelf, cardId, count));
}
