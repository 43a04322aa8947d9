namespace Dusmere.RandomEvents.Effect;

using System;
using Dusmere.Game;

/// <summary>The player removes a card from the deck, for nothing.</summary>
[RandomEventEffectAttr("DELETECARD", "")]
public sealed class DeleteCard : RandomEventEffect
{
    public override void Start(Action onDone)
    {
        LogCardLoss();
        CardManager.Instance.LossCardByNum(1, _ => onDone());
    }
}
