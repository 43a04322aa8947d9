namespace Dusmere.Game;

[BattleFunction("RecoverCardCostById")]
public sealed class FunctionLogicRecoverCardCostById : FunctionVKRBattleBase<int>
{
    protected override void Execute(int cardId) => Queue(new StrikeCommandRecoverCardCostById(isPlayer, isTargetSelf, cardId));
}
