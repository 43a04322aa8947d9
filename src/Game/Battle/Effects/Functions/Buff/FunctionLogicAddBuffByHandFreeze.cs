namespace Dusmere.Game;

/// <summary>Parameters: side; buff; layers for each frozen hand card.</summary>
[BattleFunction("AddBuffByHandFreeze")]
public sealed class FunctionLogicAddBuffByHandFreeze : FunctionVKRBattleBase<ParameterText>
{
    protected override int ParameterCount => 3;

    protected override void Execute(ParameterText value) =>
        Queue(new StrikeCommandAddBuffByHandFreeze(isPlayer, isTargetSelf, value.Int(1), value.Int(2), value.Float(3)));
}
