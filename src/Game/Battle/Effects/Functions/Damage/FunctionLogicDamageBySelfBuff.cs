namespace Dusmere.Game;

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
