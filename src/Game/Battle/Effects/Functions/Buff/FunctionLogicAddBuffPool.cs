namespace Dusmere.Game;

/// <summary>Parameters: buffs joined by "-"; layers of each.</summary>
[BattleFunction("AddBuffPool")]
public sealed class FunctionLogicAddBuffPool : FunctionVKRBattleBase<ParameterText>
{
    protected override int ParameterCount => 2;

    protected override void Execute(ParameterText value) => Queue(new StrikeCommandAddBuffPool(isPlayer, isTargetSelf, value.IntList(1), value.Int(2)));
}
