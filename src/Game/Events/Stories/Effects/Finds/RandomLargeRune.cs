namespace Dusmere.RandomEvents.Effect;

using System;

/// <summary>A random large rune of this floor.</summary>
[RandomEventEffectAttr("RANDOMLARGERUNE", "")]
public sealed class RandomLargeRune : RandomEventEffect
{
    public override void Start(Action onDone) =>
        Delegates.RandomAddLargeRune(onDone);
}
