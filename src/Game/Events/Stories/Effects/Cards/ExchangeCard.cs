namespace Dusmere.RandomEvents.Effect;

using Dusmere.Game;

/// <summary>The player swaps a card for a random one. The story does not wait for it.</summary>
[RandomEventEffectAttr("EXCHANGECARD", "")]
public sealed class ExchangeCard : RandomEventEffect
{
    protected override void Apply() =>
        new ExchangePickPrompt(changeCardCost: 0, static card => ExchangePickPrompt.Swap(card, ExchangePickPrompt.Draw(card, isUseSeed: true), checkAch: false)).Ask();
}
