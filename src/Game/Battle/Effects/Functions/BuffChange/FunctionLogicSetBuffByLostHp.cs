namespace Dusmere.Game;

/// <summary>Parameters: whose HP, 0 the acting role's; buff; layers for each lost HP.</summary>
[BattleFunction("SetBuffByLostHp")]
public sealed class FunctionLogicSetBuffByLostHp : FunctionVKRBattleBase<ParameterText>
{
    protected override int ParameterCount => 3;

    protected override void Execute(ParameterText value) =>
        Queue(new StrikeCommandSetBuffByLostHp(isPlayer, isTargetSelf, value.Int(1), value.Int(2), value.Float(3)));
}
