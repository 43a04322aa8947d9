namespace Dusmere.Game;

public enum CardColorType
{
    Red = 1,
    Blue = 2,
    Purple = 3,
    Green = 4,
    Grey = 5,
    Golden = 6,
}

/// <summary>The figure that a card shows at its corner.</summary>
public enum CardAttackOrShieldIconType
{
    PhysicalDamage = 1,
    MagicDamage = 2,
    Shield = 3,
}
