namespace Dusmere.Game;

[BattleFunction("ExtraTurn")]
public sealed class FunctionLogicExtraTurn : FunctionVKRBattleBase<ParameterText>
{
    protected override void Execute(ParameterText value) => Queue(new StrikeCommandExtraRound(isPlayer, isTargetSelf));
}
