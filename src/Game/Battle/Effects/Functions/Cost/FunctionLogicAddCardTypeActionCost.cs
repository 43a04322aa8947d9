namespace Dusmere.Game;

/// <summary>Cards of a type cost more or less. Parameters: card type; change.</summary>
[BattleFunction("AddCardTypeActionCost", "CardType;int")]
public sealed class FunctionLogicAddCardTypeActionCost : FunctionVKRBattleBase<int, int>
{
    protected override void Execute(int cardType, int change) =>
        Queue(new StrikeCommandAddAllCardActionCostByType(isPlayer, isTargetSelf, cardType, change));
}
