namespace Dusmere.RandomEvents.Effect;

using System;
using Dusmere.Game;

/// <summary>The player sells a card for so many per cent of its price.</summary>
[RandomEventEffectAttr("SELLCARDVALUEPERCENT", "int")]
public sealed class SellCardValuePercent : RandomEventEffectInt
{
    public override void Start(Action onDone) =>
        CardManager.Instance.SellCardByNum(1, Value / 100f, onDone);
}
