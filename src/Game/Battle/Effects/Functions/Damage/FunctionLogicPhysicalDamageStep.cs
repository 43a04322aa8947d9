namespace Dusmere.Game;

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
