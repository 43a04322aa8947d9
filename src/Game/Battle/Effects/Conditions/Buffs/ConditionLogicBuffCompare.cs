namespace Dusmere.Game;

/// <summary>
/// Layers of buff A minus layers of buff B. Values: number; mode-A-B, where mode 0 reads both on the player, 1 both on the
/// monster, 2 A on the player and B on the monster.
/// </summary>
[ConditionAttr("BuffCompare", "comparison;int;int-Buff-Buff")]
public sealed class ConditionLogicBuffCompare : ConditionVKRBattleBase<int>
{
    protected override bool IsWellFormed(ParameterText values) => values.Count >= 2;

    protected override int GetSource(IntentionDataConditionBase data, ConditionParams conditionParams)
    {
        if (data.Values.IntList(2) is not { Count: 3 } numbers || numbers[0] is < 0 or > 2)
        {
            return 0;
        }

        var battle = conditionParams.intentionRole.dataCenter;
        var roleA = battle.GetTargetRole(numbers[0] != 1);
        var roleB = battle.GetTargetRole(numbers[0] == 0);
        return roleA.getBuffLayer(numbers[1]) - roleB.getBuffLayer(numbers[2]);
    }
}
