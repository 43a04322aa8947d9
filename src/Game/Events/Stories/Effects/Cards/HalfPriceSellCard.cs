namespace Dusmere.RandomEvents.Effect;

using System;
using Dusmere.Game;

/// <summary>The player sells a card at half its price.</summary>
[RandomEventEffectAttr("HALFPRICESELLCARD", "")]
public sealed class HalfPriceSellCard : RandomEventEffect
{
    public override void Start(Action onDone)
    {
        LogCardLoss();
        CardManager.Instance.SellCardByNum(1, 0.5f, onDone);
    }
}
