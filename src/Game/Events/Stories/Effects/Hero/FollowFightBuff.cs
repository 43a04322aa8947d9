/*
 * Init reads four words of a command into fields, and Apply later packs them into one
 * CombatBuffCount for the hero.
 */
namespace Dusmere.RandomEvents.Effect;

using System;
using System.Collections.Generic;
using Dusmere.Game;
using Dusmere.QellData;

/// <summary>A buff for the next fights: how many, the buff, its layers, and 1 when bosses count too.</summary>
[RandomEventEffectAttr("FOLLOWFIGHTBUFF", "int:Buff:int:flag")]
public sealed class FollowFightBuff : RandomEventEffect
{
    private int _buffId;
    private int _buffLayer;
    private int _combatNum;
    private int _isInBoss;

    public override void Init(List<string> cmdParams)
    {
        try
        {
            // The words stand in the order count, buff, layers, boss flag: 3:12:2:1 after the key
            // means 3 fights with buff 12 at 2 layers.
            _buffId = cmdParams.Int(2);
            _combatNum = cmdParams.Int(1);
            _buffLayer = cmdParams.Int(3);
            _isInBoss = cmdParams.Int(4);
        }
        catch (FormatException)
        {
            // A misfit ends the reading: fields already set keep their values, the rest stay 0.
            Debug.LogErrorFormat(
                "FollowFightBuff parse error! [{0}] [{1}] [{2}] [{3}]",
                cmdParams.Word(1), cmdParams.Word(2), cmdParams.Word(3), cmdParams.Word(4));
        }
    }

    protected override void Apply() => HeroExtern.AddBuffCount(Hero, new CombatBuffCount
    {
        buff = new CombatBuff { buff = _buffId, layer = _buffLayer },
        count = _combatNum,
        isNeedAppearInBoss = _isInBoss,
    });
}
