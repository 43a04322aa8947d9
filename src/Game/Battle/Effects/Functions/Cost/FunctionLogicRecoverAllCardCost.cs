namespace Dusmere.Game;

/// <summary>All cards of the target cost what the table says again.</summary>
[BattleFunction("RecoverAllCardCost", "")]
public sealed class FunctionLogicRecoverAllCardCost : FunctionVKRBattleBase<ParameterText>
{
    protected override void Execute(ParameterText value) => Queue(new StrikeCommandRecoverAllCardCost(isPlayer, isTargetSelf));
}
