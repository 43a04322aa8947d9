namespace Dusmere.Game;

/// <summary>Takes all HP of the target.</summary>
[BattleFunction("Suicide", "")]
public sealed class FunctionLogicSuicide : FunctionVKRBattleBase<ParameterText>
{
    protected override void Execute(ParameterText value) => Queue(new StrikeCommandSuicide(isPlayer, isTargetSelf));
}
