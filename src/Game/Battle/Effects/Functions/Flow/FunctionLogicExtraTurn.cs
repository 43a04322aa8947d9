namespace Dusmere.Game;

/// <summary>The target gets another turn after this one.</summary>
[BattleFunction("ExtraTurn", "")]
public sealed class FunctionLogicExtraTurn : FunctionVKRBattleBase<ParameterText>
{
    protected override void Execute(ParameterText value) => Queue(new StrikeCommandExtraRound(isPlayer, isTargetSelf));
}
