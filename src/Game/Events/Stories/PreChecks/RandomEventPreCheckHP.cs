namespace Dusmere.Game;

/// <summary>NEED:HP:n asks for life.</summary>
[RandomEventPreCheckAttr("HP")]
public sealed class RandomEventPreCheckHP : RandomEventPreCheck
{
    protected override int Held => PlayerData.Instance.Hero.hp;
}
