namespace Dusmere.Game;

using System.Linq;

/// <summary>How many of some buffs a role has. Values: number; side, 1 the enemy; buffs.</summary>
[ConditionAttr("BuffPoolTypeNum", "comparison;int;side;Buff-...")]
public sealed class ConditionLogicBuffPoolTypeNum : ConditionVKRBattleBase<int>
{
    protected override int ValueCount => 3;

    protected override int GetSource(IntentionDataConditionBase data, ConditionParams conditionParams)
    {
        var pool = data.Values.IntList(3);
        return conditionParams.RoleOfSide(data.Values.Int(2) == 1).buffs.Count(buff => pool.Contains(buff.buffID));
    }
}
