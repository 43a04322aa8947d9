/*
 * Compares how many layers of one buff a role has with the number at place 3, which TargetPlace
 * names because the side and the buff take places 1 and 2.
 */
namespace Dusmere.Game;

/// <summary>Layers of a buff. Values: side, 0 the own; buff; number.</summary>
[ConditionAttr("Buff", "comparison;side;Buff;int")]
public sealed class ConditionLogicBuff : ConditionVKRBattleBase<int>
{
    protected override int TargetPlace => 3;

    protected override bool IsWellFormed(ParameterText values) => values.Count >= 3;

    protected override string Complaint(ParameterText values) => "condition Buff 参数个数不足:" + values;

    /// <summary>
    /// Side 2 reads the same role as side 1, since only 0 means the own.
    /// </summary>
    protected override int GetSource(IntentionDataConditionBase data, ConditionParams conditionParams) =>
        conditionParams.RoleOfSide(data.Values.Int(1) != 0).getBuffLayer(data.Values.Int(2));
}
