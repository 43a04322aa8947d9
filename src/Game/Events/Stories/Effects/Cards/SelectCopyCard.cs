namespace Dusmere.RandomEvents.Effect;

using System;
using Dusmere.Game;

/// <summary>The player copies a card of the deck.</summary>
[RandomEventEffectAttr("SELECTCOPYCARD", "")]
public sealed class SelectCopyCard : RandomEventEffect
{
    public override void Start(Action onDone) =>
        CardManager.Instance.CopyCard(1, onDone, 1);
}
