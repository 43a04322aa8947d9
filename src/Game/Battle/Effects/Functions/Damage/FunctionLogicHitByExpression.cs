namespace Dusmere.Game;

/// <summary>As "DamageExpression", but worked out beforehand: an ordinary hit, which buffs change and a shield takes up.</summary>
[BattleFunction("HitByExpression", "expression")]
public sealed class FunctionLogicHitByExpression : FunctionVKRBattleBase<ParameterText>
{
    protected override void Execute(ParameterText value) =>
        QueueHit((int)BattleDataGetter.GetFloatWithExpression(value.Expression(1), role));
}
