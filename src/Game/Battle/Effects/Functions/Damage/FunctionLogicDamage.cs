namespace Dusmere.Game;

/// <summary>A hit, which may be critical. The kinds of damage differ in name only. Parameter: the damage.</summary>
public abstract class FunctionLogicDamageBase(DamageType type) : FunctionVKRBattleBase<int>
{
    protected override void Execute(int damage) => QueueHit(damage, type);
}

[BattleFunction("Damage")]
public sealed class FunctionLogicDamage() : FunctionLogicDamageBase(DamageType.Normal);

[BattleFunction("PhysicalDamage")]
public sealed class FunctionLogicPhysicalDamage() : FunctionLogicDamageBase(DamageType.PhysicalDamage);

[BattleFunction("MagicDamage")]
public sealed class FunctionLogicMagicDamage() : FunctionLogicDamageBase(DamageType.MagicDamage);

[BattleFunction("PiercingDamage")]
public sealed class FunctionLogicPiercingDamage() : FunctionLogicDamageBase(DamageType.PiercingDamage);

[BattleFunction("TrueDamage")]
public sealed class FunctionLogicTrueDamage() : FunctionLogicDamageBase(DamageType.TrueDamage);
