namespace Dusmere.Game;

/// <summary>Sets what cards of a type cost. Parameters: card type; cost.</summary>
[BattleFunction("SetCardCostByCardType", "CardType;int")]
public sealed class FunctionLogicSetCardCostByCardType : FunctionVKRBattleBase<int, int>
{
    protected override void Execute(int cardType, int cost) =>
        Queue(new StrikeCommandSetCardCostByCardType(isPlayer, isTargetSelf, cardType, cost));
}
