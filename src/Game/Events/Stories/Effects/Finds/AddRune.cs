namespace Dusmere.RandomEvents.Effect;

using System;

/// <summary>The rune of that id, unless the hero cannot hold another of it.</summary>
[RandomEventEffectAttr("ADDRUNE", "Rune")]
public sealed class AddRune : RandomEventEffectInt
{
    public override void Start(Action onDone) =>
        Delegates.AddRune(Value, onDone);
}
