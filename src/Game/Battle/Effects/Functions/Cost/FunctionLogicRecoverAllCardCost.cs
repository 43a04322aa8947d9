namespace Dusmere.Game;

[BattleFunction("RecoverAllCardCost")]
public sealed class FunctionLogicRecoverAllCardCost : FunctionVKRBattleBase<ParameterText>
{
    protected override void Execute(ParameterText value) => Queue(new StrikeCommandRecoverAllCardCost(isPlayer, isTargetSelf));
}
