namespace Dusmere.Game;

/// <summary>The whole hand.</summary>
[BattleFunction("DiscardAll")]
public sealed class FunctionLogicDiscardAll : FunctionVKRBattleBase<ParameterText>
{
    protected override void Execute(ParameterText value) => Queue(new StrikeCommandDiscardAll(isPlayer, isTargetSelf));
}
