/*
 * Lets several function names share one way of hitting: each sealed class hands its DamageType to
 * the base constructor, and the base's Execute queues the hit with it. A further kind needs only a
 * subclass with its own BattleFunction name.
 */
namespace Dusmere.Game;

/// <summary>A hit, which may be critical. The kinds of damage differ in name only. Parameter: the damage.</summary>
public abstract class FunctionLogicDamageBase(DamageType type) : FunctionVKRBattleBase<int>
{
    /// <summary>
    /// The type is fixed by the subclass; only the damage comes from the parameter.
    /// </summary>
    protected override void Execute(int damage) => QueueHit(damage, type);
}

[BattleFunction("Damage", "int")]
public sealed class FunctionLogicDamage() : FunctionLogicDamageBase(DamageType.Normal);

[BattleFunction("PhysicalDamage", "int")]
public sealed class FunctionLogicPhysicalDamage() : FunctionLogicDamageBase(DamageType.PhysicalDamage);

[BattleFunction("MagicDamage", "int")]
public sealed class FunctionLogicMagicDamage() : FunctionLogicDamageBase(DamageType.MagicDamage);

[BattleFunction("PiercingDamage", "int")]
public sealed class FunctionLogicPiercingDamage() : FunctionLogicDamageBase(DamageType.PiercingDamage);

[BattleFunction("TrueDamage", "int")]
public sealed class FunctionLogicTrueDamage() : FunctionLogicDamageBase(DamageType.TrueDamage);
