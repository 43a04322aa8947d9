namespace Dusmere.Game;

// Hits whose strength is no plain number.

/// <summary>A hit that never rolls. Parameter: the damage.</summary>
[BattleFunction("NoCritDamage")]
public sealed class FunctionLogicNoCritDamage : FunctionVKRBattleBase<int>
{
    protected override void Execute(int damage) =>
        Queue(new StrikeCommandDamage(isPlayer, isTargetSelf, DamageType.NoCritDamage, damage, CritData.DefaultData(role)));
}

/// <summary>Several hits, each with a roll of its own. Parameter: their damages, joined by "-".</summary>
[BattleFunction("PhysicalDamageStep")]
public sealed class FunctionLogicPhysicalDamageStep : FunctionVKRBattleBase<ParameterText>
{
    protected override int ParameterCount => 1;

    protected override void Execute(ParameterText value)
    {
        foreach (int damage in value.IntList(1))
        {
            var crit = CritUtils.ExcuteCritData(role, intention, strikesFlowManager);
            Queue(new StrikeCommandDamage(isPlayer, isTargetSelf, DamageType.PhysicalDamage, damage, crit));
        }
    }
}

/// <summary>A hit by a value of the acting role. Parameters: ratio; property word.</summary>
[BattleFunction("DamageBySelfProperty")]
public sealed class FunctionLogicDamageBySelfProperty : FunctionVKRBattleBase<float, string>
{
    protected override void Execute(float ratio, string word)
    {
        var crit = CritUtils.ExcuteCritData(role, intention, strikesFlowManager);
        int damage = (int)(ratio * role.getPropertyValueByConfig(word));
        Queue(new StrikeCommandDamage(isPlayer, isTargetSelf, DamageType.PhysicalDamage, damage, crit));
    }
}

/// <summary>A hit by a value that is read when it strikes. Parameter: the path to it, such as "Self_HandNum".</summary>
[BattleFunction("DamageByData")]
public sealed class FunctionLogicDamageByData : FunctionVKRBattleBase<ParameterText>
{
    protected override int ParameterCount => 1;

    protected override void Execute(ParameterText value) => Queue(new StrikeCommandDamageByData(isPlayer, isTargetSelf, value[1]));
}

/// <summary>A hit by an expression that is worked out when it strikes. Parameter: the expression.</summary>
[BattleFunction("DamageExpression")]
public sealed class FunctionLogicDamageExpression : FunctionVKRBattleBase<ParameterText>
{
    protected override int ParameterCount => 1;

    protected override void Execute(ParameterText value) => Queue(new StrikeCommandDamageExpression(isPlayer, isTargetSelf, value[1]));
}

/// <summary>A hit by the mana that the player gains in this round. Parameter: ratio.</summary>
[BattleFunction("PhysicalDamageBySelfGetMana")]
public sealed class FunctionLogicPhysicalDamageBySelfGetMana : FunctionVKRBattleBase<float>
{
    protected override void ExecuteTargetOtherCommonds(float ratio)
    {
        int gained = 0;
        strikesFlowManager.GetCommondsByType<StrikeCommandManaPointsChange>(isTargetPlayer: true).ForEach(change => gained += change.apModifyValue);
        strikesFlowManager.GetCommondsByType<StrikeCommandManaPointTemporaryChange>(isTargetPlayer: true).ForEach(change => gained += change.apModifyValue);
        int damage = (int)(gained * ratio);
        if (damage >= 1)
        {
            Queue(new StrikeCommandDamage(isPlayer, isTargetSelf, DamageType.PhysicalDamage, damage, CritData.DefaultData(role)));
        }
    }
}

/// <summary>Heals the target by the hits that the player deals in this round. Parameter: share.</summary>
[BattleFunction("AddHpByDamageTaken")]
public sealed class FunctionLogicAddHpByDamageTaken : FunctionVKRBattleBase<float>
{
    protected override void ExecuteTargetOtherCommonds(float share)
    {
        int total = 0;
        foreach (var hit in strikesFlowManager.GetAllDamageCommonds())
        {
            total += hit.isPlayer ? hit.getDamageValue() : 0;
        }

        Queue(new StrikeCommandHealthPointsChange(isPlayer, isTargetSelf, (int)(total * share)));
    }
}
