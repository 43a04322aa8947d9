namespace Dusmere.Game;

/// <summary>The target discards its whole hand.</summary>
[BattleFunction("DiscardAll", "")]
public sealed class FunctionLogicDiscardAll : FunctionVKRBattleBase<ParameterText>
{
    protected override void Execute(ParameterText value) => Queue(new StrikeCommandDiscardAll(isPlayer, isTargetSelf));
}
