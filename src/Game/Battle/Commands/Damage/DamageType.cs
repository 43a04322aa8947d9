namespace Dusmere.Game;

/// <summary>The kinds of damage differ in name only.</summary>
public enum DamageType
{
    Normal = 0,
    PhysicalDamage = 1,
    MagicDamage = 2,
    PiercingDamage = 3,
    TrueDamage = 4,
    NoCritDamage = 5,
}
