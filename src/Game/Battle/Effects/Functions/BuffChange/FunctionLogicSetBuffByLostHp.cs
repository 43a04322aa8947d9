namespace Dusmere.Game;

/// <summary>Sets a buff of the target by lost HP. Parameters: whose HP, 0 the acting role's; buff; layers for each lost HP.</summary>
[BattleFunction("SetBuffByLostHp", "int;Buff;number")]
public sealed class FunctionLogicSetBuffByLostHp : FunctionVKRBattleBase<ParameterText>
{
    protected override Signature Signature => new(Form) { CountError = "FunctionLogicSetBuffByLostHp para count error" };

    protected override void Execute(ParameterText value) =>
        Queue(new StrikeCommandSetBuffByLostHp(isPlayer, isTargetSelf, value.Int(1), value.Int(2), value.Float(3)));
}
