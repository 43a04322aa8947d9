/*
 * Announces the commanded amount before healing, not the life actually gained.
 */
namespace Dusmere.RandomEvents.Effect;

/// <summary>Heals, up to the maximum.</summary>
[RandomEventEffectAttr("ADDHP", "int")]
public sealed class AddHp : RandomEventEffectInt
{
    protected override void Apply()
    {
        Toast("AddHp", Value);
        Delegates.Heal(Value);
    }
}
