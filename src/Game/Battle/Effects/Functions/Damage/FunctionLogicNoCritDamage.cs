namespace Dusmere.Game;

/// <summary>A hit that never rolls. Parameter: the damage.</summary>
[BattleFunction("NoCritDamage", "int")]
public sealed class FunctionLogicNoCritDamage : FunctionVKRBattleBase<int>
{
    protected override void Execute(int damage) =>
        Queue(new StrikeCommandDamage(isPlayer, isTargetSelf, DamageType.NoCritDamage, damage, CritData.DefaultData(role)));
}
