namespace Dusmere.RandomEvents.Effect;

using System;
using Dusmere.Game;

/// <summary>The player swaps a card for a random one.</summary>
[RandomEventEffectAttr("EXCHANGECARD", "")]
public sealed class ExchangeCard : RandomEventEffect
{
    public override void Start(Action onDone) =>
        new ExchangePickPrompt(
            changeCardCost: 0,
            static card => ExchangePickPrompt.Swap(card, ExchangePickPrompt.Draw(card, isUseSeed: true), checkAch: false)).Ask(onDone);
}
