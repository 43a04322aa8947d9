namespace Dusmere.Game;

using System;

// Second-pass functions: they change every hit that is queued in this round, whoever deals it.

/// <summary>Parameter: what is added.</summary>
[BattleFunction("ChangeDamage")]
public sealed class FunctionLogicChangeDamageValue : FunctionVKRBattleBase<int>
{
    protected override void ExecuteTargetOtherCommonds(int change) => DamageChange.Add(strikesFlowManager, change);
}

/// <summary>Parameter: the share that is added, 0.5 for half as much again.</summary>
[BattleFunction("ChangeDamageByPercent")]
public sealed class FunctionLogicChangeDamageByPercent : FunctionVKRBattleBase<float>
{
    protected override void ExecuteTargetOtherCommonds(float percent) => DamageChange.Scale(strikesFlowManager, percent);
}

/// <summary>Parameters: what is added; the chance of it, rolled once for all hits. Previews show the hits unchanged.</summary>
[BattleFunction("ChangeDamageByChance")]
public sealed class FunctionLogicChangeDamageByChance : FunctionVKRBattleBase<int, float>
{
    protected override void ExecuteTargetOtherCommonds(int change, float chance)
    {
        if (!IsSimulating && dataCenter.Random.Fraction() < chance)
        {
            DamageChange.Add(strikesFlowManager, change);
        }
    }
}

/// <summary>Parameters: the share that is added; the chance of it.</summary>
[BattleFunction("ChangeDamagePercentByChance")]
public sealed class FunctionLogicChangeDamagePercentByChance : FunctionVKRBattleBase<float, float>
{
    protected override void ExecuteTargetOtherCommonds(float percent, float chance)
    {
        if (!IsSimulating && dataCenter.Random.Fraction() < chance)
        {
            DamageChange.Scale(strikesFlowManager, percent);
        }
    }
}

/// <summary>A value of the acting role absorbs damage. Parameters: damage for each point; property word.</summary>
[BattleFunction("ChangeDamageByProperty")]
public sealed class FunctionLogicChangeDamageByProperty : FunctionVKRBattleBase<float, string>
{
    protected override void ExecuteTargetOtherCommonds(float ratio, string word)
    {
        if (ratio == 0)
        {
            return;
        }

        int property = role.getPropertyValueByConfig(word);
        int absorbed = (int)(ratio * property);
        foreach (var hit in strikesFlowManager.GetAllDamageCommonds())
        {
            int damage = hit.getDamageValue();
            property = damage > absorbed ? 0 : property - (int)(damage / ratio);
            hit.setDamageValue(damage - absorbed);
            Queue(new StrikeCommandSetProperty(property, word, isPlayer, isTargetSelf));
        }
    }
}

/// <summary>Takes types off the intentions of all queued hits; without "NO_CRIT" they may be critical. Parameters: types.</summary>
[BattleFunction("ClearDamageType")]
public sealed class FunctionLogicClearDamageType : FunctionVKRBattleBase<ParameterText>
{
    protected override void ExecuteTargetOtherCommonds(ParameterText value)
    {
        if (value.Count == 0)
        {
            Debug.LogErrorFormat("ClearDamageType para error: {0}", value);
            return;
        }

        foreach (var hit in strikesFlowManager.GetAllDamageCommonds())
        {
            hit.IntentionBelongTo!.ClearIntentionType([.. value.Pieces[1..]]);
        }
    }
}

internal static class DamageChange
{
    public static void Add(StrikesFlowManager flow, int change)
    {
        foreach (var hit in flow.GetAllDamageCommonds())
        {
            hit.setDamageValue(hit.getDamageValue() + change);
        }
    }

    /// <summary>A reduction never takes the last point of a hit of 1.</summary>
    public static void Scale(StrikesFlowManager flow, float percent)
    {
        foreach (var hit in flow.GetAllDamageCommonds())
        {
            int damage = hit.getDamageValue();
            if (percent >= 0 || damage != 1)
            {
                hit.setDamageValue((int)((1 + percent) * damage));
            }
        }
    }
}
