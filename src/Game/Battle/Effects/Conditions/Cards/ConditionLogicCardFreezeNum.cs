namespace Dusmere.Game;

/// <summary>Frozen cards. Values: number; side, 0 the own; zone (0 hand, 1 deck, 2 grave, other all).</summary>
[ConditionAttr("CardFreezeNum", "comparison;int;side;zones")]
public sealed class ConditionLogicCardFreezeNum : ConditionVKRBattleBase<int>
{
    protected override int ValueCount => 3;

    protected override int GetSource(IntentionDataConditionBase data, ConditionParams conditionParams) =>
        conditionParams.RoleOfSide(data.Values.Int(2) != 0).FindFreezeCardNum(data.Values.Int(3));
}
