namespace Dusmere.Game;

/// <summary>A hit by a value that is read when it strikes. Parameter: the path to it, such as "Self_HandNum".</summary>
[BattleFunction("DamageByData", "operand")]
public sealed class FunctionLogicDamageByData : FunctionVKRBattleBase<ParameterText>
{
    protected override Signature Signature => new(Form) { Surplus = Surplus.Ignored };

    protected override void Execute(ParameterText value) =>
        Queue(new StrikeCommandDamageByData(isPlayer, isTargetSelf, value.Expression(1)));
}
