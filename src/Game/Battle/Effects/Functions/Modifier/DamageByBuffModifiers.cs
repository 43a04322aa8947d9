namespace Dusmere.Game;

// A buff of the acting role changes the hits of this round.

/// <summary>Changes every hit. Parameters: buff; damage for each layer.</summary>
[BattleFunction("ChangeDamageWithBuffLayer")]
public sealed class FunctionLogicChangeDamageWithBuffLayer : FunctionVKRBattleBase<int, float>
{
    protected override void ExecuteTargetOtherCommonds(int buffId, float ratio) =>
        DamageChange.Add(strikesFlowManager, (int)(role.getBuffLayer(buffId) * ratio));
}

/// <summary>Changes hits on the acting role by whole multiples. Parameters: buff; share for each layer, cut to a whole number.</summary>
[BattleFunction("ChangeDamagePercentWithBuffLayer")]
public sealed class FunctionLogicChangeDamagePercentWithBuffLayer : FunctionVKRBattleBase<int, float>
{
    protected override void ExecuteTargetOtherCommonds(int buffId, float ratio)
    {
        int added = (int)(role.getBuffLayer(buffId) * ratio);
        foreach (var hit in strikesFlowManager.GetTaregtDamageCommonds(isPlayer))
        {
            // A reduction never takes the last point of a hit of 1.
            int damage = hit.getDamageValue();
            if (added >= 0 || damage != 1)
            {
                hit.setDamageValue((added + 1) * damage);
            }
        }
    }
}

/// <summary>Layers absorb hits on the acting role, and are used up by it. Parameters: buff; damage for each layer.</summary>
[BattleFunction("ChangeDamageByBuffLayer")]
public sealed class FunctionLogicChangeDamageByBuffLayer : FunctionVKRBattleBase<int, float>
{
    protected override void ExecuteTargetOtherCommonds(int buffId, float ratio)
    {
        if (role.getRolesBuff(buffId) is not { } buff || ratio == 0)
        {
            return;
        }

        int absorbed = (int)(ratio * buff.layer);
        int used = buff.layer;
        foreach (var hit in strikesFlowManager.GetTaregtDamageCommonds(isPlayer))
        {
            int damage = hit.getDamageValue();
            used = damage <= absorbed ? (int)(damage / ratio) : used;
            hit.setDamageValue(damage - absorbed);
            if (used > 0)
            {
                Queue(new StrikeCommandRoleAddBuff(isPlayer, isTargetSelf, buffId, -used, role, intention));
            }
        }
    }
}

/// <summary>A hit by the layers of the acting role's buff. Parameters: buff; damage for each layer.</summary>
[BattleFunction("DamageBySelfBuff")]
public sealed class FunctionLogicDamageBySelfBuff : FunctionVKRBattleBase<int, float>
{
    protected override void Execute(int buffId, float ratio)
    {
        var crit = CritUtils.ExcuteCritData(role, intention, strikesFlowManager);
        Queue(new StrikeCommandDamage(isPlayer, isTargetSelf, DamageType.PhysicalDamage, (int)(ratio * role.getBuffLayer(buffId)), crit));
    }
}
