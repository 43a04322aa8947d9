namespace Dusmere.Game;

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
