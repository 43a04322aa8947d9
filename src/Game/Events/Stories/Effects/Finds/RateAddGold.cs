/*
 * Keeps the amount from word 2 and pays it out in Win; the base class decides whether Win is
 * called.
 */
namespace Dusmere.RandomEvents.Effect;

using System.Collections.Generic;
using Dusmere.Game;

/// <summary>Gold with a chance: rate, amount.</summary>
[RandomEventEffectAttr("RATEADDGOLD", "share:int")]
public sealed class RateAddGold : RandomEventEffectRate
{
    private int _goldCount;

    public override void Init(List<string> cmdParams)
    {
        base.Init(cmdParams);
        _goldCount = cmdParams.Int(2);
    }

    protected override void Win() => Delegates.AddGold(_goldCount);
}
