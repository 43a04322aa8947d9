namespace Dusmere.RandomEvents.Effect;

using System;
using Dusmere.Game;

/// <summary>The player must remove one of three random cards of the deck.</summary>
[RandomEventEffectAttr("THREESELECTIONONE", "")]
public sealed class ThreeSelectionOneCard : RandomEventEffect
{
    public override void Start(Action onDone) =>
        new CardRemovalPrompt(Run.GetRandomCardFromPlayer(3)) { CanSkip = false }.Ask(onDone);
}
