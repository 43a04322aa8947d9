namespace Dusmere.Game;

using System.Globalization;
using System.Linq;

/// <summary>Layers of a buff. Values: side, 0 the own; buff; number.</summary>
[BattleCondition("Buff")]
public sealed class ConditionLogicBuff : ConditionVKRBattleBase<int>
{
    protected override int ValueCount => 3;

    protected override int TargetPlace => 3;

    protected override int GetSource(IntentionDataConditionBase data, ConditionParams conditionParams) =>
        conditionParams.RoleOfSide(data.Values.Int(1) != 0).getBuffLayer(data.Values.Int(2));
}

/// <summary>
/// Layers of buff A minus layers of buff B. Values: number; mode-A-B, where mode 0 reads both on the player, 1 both on the
/// monster, 2 A on the player and B on the monster.
/// </summary>
[BattleCondition("BuffCompare")]
public sealed class ConditionLogicBuffCompare : ConditionVKRBattleBase<int>
{
    protected override int ValueCount => 2;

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

/// <summary>How many of some buffs a role has. Values: number; side, 1 the enemy; buffs joined by "-".</summary>
[BattleCondition("BuffPoolTypeNum")]
public sealed class ConditionLogicBuffPoolTypeNum : ConditionVKRBattleBase<int>
{
    protected override int ValueCount => 3;

    protected override int GetSource(IntentionDataConditionBase data, ConditionParams conditionParams)
    {
        var pool = data.Values.IntList(3);
        return conditionParams.RoleOfSide(data.Values.Int(2) == 1).buffs.Count(buff => pool.Contains(buff.buffID));
    }
}

/// <summary>The buff that was added just now.</summary>
[BattleCondition("BuffAddedID")]
public sealed class ConditionLogicBuffAddedID : ConditionLogicBase
{
    public override bool IsFit(IntentionDataConditionBase data, ConditionParams conditionParams)
    {
        if (data is not IntentionConditionStr text)
        {
            return false;
        }

        if (BattleConfig.Instance.isConditionBuffAddedIdUseNew)
        {
            return conditionParams.timing is TimingAfterBuffAdded added && text.IsFit(added.buffId.ToString(CultureInfo.InvariantCulture));
        }

        return conditionParams.intentionRole.dataCenter.BuffLogic.lastCreateBuffs
            .Exists(buff => text.IsFit(buff.buffID.ToString(CultureInfo.InvariantCulture)));
    }
}
