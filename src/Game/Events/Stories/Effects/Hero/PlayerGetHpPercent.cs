namespace Dusmere.RandomEvents.Effect;

using System;

/// <summary>Heals a share of the maximum life.</summary>
[RandomEventEffectAttr("PLAYERGETHPPERCENT", "share")]
public sealed class PlayerGetHpPercent : RandomEventEffectFloat
{
    protected override void Apply() => Delegates.Heal(Math.Min(Hero.maxhp - Hero.hp, (int)(Value * Hero.maxhp)));
}
