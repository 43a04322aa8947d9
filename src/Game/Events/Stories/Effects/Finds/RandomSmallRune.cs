namespace Dusmere.RandomEvents.Effect;

using System;

/// <summary>A random small rune of this floor.</summary>
[RandomEventEffectAttr("RANDOMSMALLRUNE", "")]
public sealed class RandomSmallRune : RandomEventEffect
{
    public override void Start(Action onDone) =>
        Delegates.RandomAddSmallRune(onDone);
}
