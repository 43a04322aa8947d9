namespace Dusmere.RandomEvents.Effect;

using System;

/// <summary>Takes a share of the life that is left, rounded up, but never the last.</summary>
[RandomEventEffectAttr("LOSSHPPERCENT", "share")]
public sealed class LossHpPercent : RandomEventEffectFloat
{
    protected override void Apply()
    {
        if (Hero.hp > 0)
        {
            Delegates.LossHP((int)MathF.Ceiling(Value * Hero.hp));
        }
    }
}
