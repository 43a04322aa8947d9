namespace Dusmere.RandomEvents.Effect;

using System;
using System.Collections.Generic;
using Dusmere.Game;
using Dusmere.ProtoConfig;

/// <summary>Burns as many curses as the hero can pay in life. The second parameter is the price of one; the first is not read.</summary>
[RandomEventEffectAttr("DELETECURSECARD", "word:int")]
public sealed class DeleteCurseCard : RandomEventEffect
{
    private const int MostCurses = 7;

    private int _value;

    public override void Init(List<string> cmdParams) => _value = cmdParams.TryInt(2) ?? 0;

    protected override void Apply()
    {
        if (_value <= 0)
        {
            Debug.LogError("DELETECURSECARD needs a price above 0");
            return;
        }

        int count = Math.Min(Math.Min(Hero.hp / _value, Delegates.GetCardCountByType(CardType.Curse)), MostCurses);
        Delegates.LossHP(count * _value);
        Delegates.RandomLossCardByType(CardType.Curse, count);
    }
}
