namespace Dusmere.Game;

/// <summary>Cards of an id cost more or less. Parameters: card id; change.</summary>
[BattleFunction("AddCardActionCost", "NewCard;int")]
public sealed class FunctionLogicAddCardActionCost : FunctionVKRBattleBase<int, int>
{
    protected override void Execute(int cardId, int change) =>
        Queue(new StrikeCommandAddAllCardActionCostById(isPlayer, isTargetSelf, cardId, change));
}
