namespace Dusmere.Game;

// Buffs by the damage of this round. A ratio of 0 gives one layer for any damage.

/// <summary>By all damage, as it stands when the buff is given. Parameters: buff; ratio.</summary>
[BattleFunction("AddBuffByDamageDealt")]
public sealed class FunctionLogicAddBuffByDamageDealt : FunctionVKRBattleBase<int, float>
{
    protected override void Execute(int buffId, float ratio)
    {
        var flow = strikesFlowManager;
        Queue(new StrikeCommandAddBuffBYDamageDealt(isPlayer, isTargetSelf, buffId, ratio, () => DamageSum.Of(flow.GetAllDamageCommonds())));
    }
}

/// <summary>By the damage that is queued so far. Parameters: buff; ratio.</summary>
[BattleFunction("AddBuffByDamageDealtOld")]
public sealed class FunctionLogicAddBuffByDamageDealtOld : FunctionVKRBattleBase<int, float>
{
    protected override void ExecuteTargetOtherCommonds(int buffId, float ratio)
    {
        int layers = StrikeCommandAddBuffBYDamageDealt.LayersOf(DamageSum.Of(strikesFlowManager.GetAllDamageCommonds()), ratio);
        Queue(new StrikeCommandRoleAddBuff(isPlayer, isTargetSelf, buffId, layers, role, intention));
    }
}

/// <summary>By the damage that strikes the acting role. Parameters: buff; ratio.</summary>
[BattleFunction("AddBuffByDamageTaken")]
public sealed class FunctionLogicAddBuffByDamageTaken : FunctionVKRBattleBase<int, float>
{
    protected override void Execute(int buffId, float ratio)
    {
        var flow = strikesFlowManager;
        bool isPlayer = this.isPlayer;
        Queue(new StrikeCommandAddBuffBYDamageDealt(isPlayer, isTargetSelf, buffId, ratio, () => DamageSum.Of(flow.GetTaregtDamageCommonds(isPlayer))));
    }
}

internal static class DamageSum
{
    public static int Of(System.Collections.Generic.List<StrikeCommandDamage> hits)
    {
        int sum = 0;
        hits.ForEach(hit => sum += hit.getDamageValue());
        return sum;
    }
}
