/*
 * Keeps the card and the count for Win, which adds them when the base class calls it.
 */
namespace Dusmere.RandomEvents.Effect;

using System.Collections.Generic;
using Dusmere.Game;

/// <summary>Cards with a chance: rate, card, count.</summary>
[RandomEventEffectAttr("RATEGETCARD", "share:NewCard:int")]
public sealed class RateGetCard : RandomEventEffectRate
{
    private int _cardId;
    private int _count;

    public override void Init(List<string> cmdParams)
    {
        // The base class needs its own Init; only words 2 and 3 are read here.
        base.Init(cmdParams);
        _cardId = cmdParams.Int(2);
        _count = cmdParams.Int(3);
    }

    protected override void Win() => Delegates.AddCard(_cardId, _count);
}
