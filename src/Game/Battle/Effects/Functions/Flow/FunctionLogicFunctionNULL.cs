namespace Dusmere.Game;

/// <summary>Does nothing, yet the intention counts as raised.</summary>
[BattleFunction("FunctionNULL", "")]
public sealed class FunctionLogicFunctionNULL : FunctionVKRBattleBase<ParameterText>
{
    protected override void Execute(ParameterText value) => Queue(new StrikeCommandNULL(isPlayer, isTargetSelf));
}
