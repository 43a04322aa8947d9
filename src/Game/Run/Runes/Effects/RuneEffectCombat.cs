namespace Dusmere.RuneEffect;

using System;
using Dusmere.Game;
using Dusmere.ProtoConfig;
using Dusmere.QellData;

/// <summary>"Passive;buff;layers" gives a buff at the start of every battle; any other word and a skill gives that skill.</summary>
[RuneEffectAttr("Combat", "combatGift")]
internal sealed class RuneEffectCombat : IRuneEffect
{
    public void DoEffect(string strEffect, Rune rune, Action afterTrigger) => afterTrigger();

    public void DoCombatEffect(string strEffect, HeroData hero)
    {
        switch (strEffect.Split(';'))
        {
            case [_, "Passive", var buff, var layers, ..]:
                hero.combatBuffs.Add(new CombatBuff { buff = buff.ToInt(), layer = layers.ToInt() });
                break;
            case [_, not "Passive", var skill, ..]:
                HeroExtern.AddCombatSkill(hero, skill.ToInt());
                break;
        }
    }
}
