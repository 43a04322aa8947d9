namespace Dusmere.Game;

/// <summary>Sets what cards of a type cost. Parameters: card type; cost.</summary>
[BattleFunction("SetCardCostByCardType")]
public sealed class FunctionLogicSetCardCostByCardType : FunctionVKRBattleBase<int, int>
{
    protected override void Execute(int cardType, int cost) => Queue(new StrikeCommandSetCardCostByCardType(isPlayer, isTargetSelf, cardType, cost));
}
