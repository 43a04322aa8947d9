namespace Dusmere.Game;

/// <summary>The fight ends; the hero keeps what is left of him.</summary>
[BattleFunction("Escape", "")]
public sealed class FunctionLogicEscape : FunctionVKRBattleBase<ParameterText>
{
    protected override void Execute(ParameterText value) => Queue(new StrikeCommandEscape(isPlayer, isTargetSelf));
}
