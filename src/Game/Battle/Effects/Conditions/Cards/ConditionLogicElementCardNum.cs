namespace Dusmere.Game;

/// <summary>Cards of an element. Values: number; side, 0 the own; zone (0 hand, 1 deck, 2 grave, other all); element, 5 any.</summary>
[ConditionAttr("ElementCardNum", "comparison;int;side;zones;element")]
public sealed class ConditionLogicElementCardNum : ConditionVKRBattleBase<int>
{
    protected override int ValueCount => 4;

    protected override int GetSource(IntentionDataConditionBase data, ConditionParams conditionParams) =>
        conditionParams.RoleOfSide(data.Values.Int(2) != 0).FindCardNumByElement(data.Values.Int(4), data.Values.Int(3));
}
