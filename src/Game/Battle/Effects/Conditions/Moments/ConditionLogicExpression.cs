/*
 * Evaluates the expression in the second value for the testing role and compares the result with
 * the first.
 */
namespace Dusmere.Game;

/// <summary>A value named by words. Values: whole number; expression.</summary>
[ConditionAttr("Expression", "comparison;int;expression")]
public sealed class ConditionLogicExpression : ConditionVKRBattleBase<float>
{
    protected override int ValueCount => 2;

    /// <summary>
    /// The target is read with ToInt, then compared as a float.
    /// </summary>
    protected override bool IsWholeTarget => true;

    protected override float GetSource(IntentionDataConditionBase data, ConditionParams conditionParams) =>
        BattleDataGetter.GetFloatWithExpression(data.Values.Expression(2), conditionParams.intentionRole);
}
