namespace Dusmere.Game;

/// <summary>Cards of some ids. Values: number; side, 1 the enemy; zone (0 hand, 1 deck, other grave); card ids.</summary>
[ConditionAttr("CardIdNum", "comparison;int;side;zone;NewCard-...")]
public sealed class ConditionLogicCardIdNum : ConditionVKRBattleBase<int>
{
    protected override int ValueCount => 4;

    protected override int GetSource(IntentionDataConditionBase data, ConditionParams conditionParams)
    {
        var role = conditionParams.RoleOfSide(data.Values.Int(2) == 1);
        var ids = data.Values.IntList(4);
        return data.Values.Int(3) switch
        {
            0 => role.FindHandCardNumByIdList(ids),
            1 => role.FindDeckCardNumByIdList(ids),
            _ => role.FindGraveCardNumByIdList(ids),
        };
    }
}
