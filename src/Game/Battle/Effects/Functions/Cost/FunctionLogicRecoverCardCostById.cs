namespace Dusmere.Game;

/// <summary>Cards of an id cost what the table says again.</summary>
[BattleFunction("RecoverCardCostById", "NewCard")]
public sealed class FunctionLogicRecoverCardCostById : FunctionVKRBattleBase<int>
{
    protected override void Execute(int cardId) => Queue(new StrikeCommandRecoverCardCostById(isPlayer, isTargetSelf, cardId));
}
