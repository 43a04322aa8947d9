namespace Dusmere.Game;

[BattleFunction("RecoverCardCostByType")]
public sealed class FunctionLogicRecoverCardCostByType : FunctionVKRBattleBase<int>
{
    protected override void Execute(int cardType) => Queue(new StrikeCommandRecoverCardCostByType(isPlayer, isTargetSelf, cardType));
}
