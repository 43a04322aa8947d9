namespace Dusmere.RandomEvents.Effect;

using System.Collections.Generic;
using Dusmere.Game;

/// <summary>An effect that is rolled for in tenths, and wins one tenth more often than its rate says: even 0 can win.</summary>
public abstract class RandomEventEffectRate : RandomEventEffect
{
    private float _rate;

    public override void Init(List<string> cmdParams) => _rate = cmdParams.Float(1);

    protected abstract void Win();

    protected sealed override void Apply()
    {
        if (GlobalRandom.Current.Range(0, 10) / 10f <= _rate)
        {
            Win();
        }
    }
}
