namespace Dusmere.Game;

/// <summary>Parameters: buff; ratio; measured buffs joined by "-".</summary>
[BattleFunction("BuffAddBuffByPoolLayer")]
public sealed class FunctionLogicBuffAddBuffByPoolLayer : FunctionVKRBattleBase<ParameterText>
{
    protected override int ParameterCount => 3;

    protected override void Execute(ParameterText value) =>
        Queue(new StrikeCommandBuffAddBuffByPoolLayer(isPlayer, isTargetSelf, value.Int(1), value.Float(2), value.IntList(3)));
}
