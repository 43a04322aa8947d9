/*
 * Compares the hero's current hp, not the maximum, with the amount asked.
 */
namespace Dusmere.Game;

/// <summary>NEED:HP:n asks for life.</summary>
[RandomEventPreCheckAttr("HP", "int")]
public sealed class RandomEventPreCheckHP : RandomEventPreCheck
{
    protected override int Held => PlayerData.Instance.Hero.hp;
}
