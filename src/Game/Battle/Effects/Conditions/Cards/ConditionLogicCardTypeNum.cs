namespace Dusmere.Game;

/// <summary>Cards of a type. Values: number; side, 1 the enemy; zone (0 hand, 1 deck, 2 grave, other all); card type.</summary>
[ConditionAttr("CardTypeNum", "comparison;int;side;zones;CardType")]
public sealed class ConditionLogicCardTypeNum : ConditionVKRBattleBase<int>
{
    protected override bool IsWellFormed(ParameterText values) => values.Count == 4 && values.Text.ToIntList(';').Count == 4;

    protected override int GetSource(IntentionDataConditionBase data, ConditionParams conditionParams) =>
        conditionParams.RoleOfSide(data.Values.Int(2) == 1).FindCardNumByType(data.Values.Int(4), data.Values.Int(3));
}
