namespace Dusmere.Game;

/// <summary>A hit by an expression that is worked out when it strikes. Parameter: the expression.</summary>
[BattleFunction("DamageExpression", "expression")]
public sealed class FunctionLogicDamageExpression : FunctionVKRBattleBase<ParameterText>
{
    protected override Signature Signature => new(Form) { Surplus = Surplus.Ignored };

    protected override void Execute(ParameterText value) =>
        Queue(new StrikeCommandDamageExpression(isPlayer, isTargetSelf, value.Expression(1)));
}
