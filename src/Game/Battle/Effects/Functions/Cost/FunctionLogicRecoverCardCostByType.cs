namespace Dusmere.Game;

/// <summary>Cards of a type cost what the table says again.</summary>
[BattleFunction("RecoverCardCostByType", "CardType")]
public sealed class FunctionLogicRecoverCardCostByType : FunctionVKRBattleBase<int>
{
    protected override void Execute(int cardType) => Queue(new StrikeCommandRecoverCardCostByType(isPlayer, isTargetSelf, cardType));
}
