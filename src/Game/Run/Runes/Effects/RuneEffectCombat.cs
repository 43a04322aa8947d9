/*
 * Handles rune entries that work in battle. Gaining the rune changes nothing here; DoCombatEffect
 * later adds the buff or skill to the battle's copy of the hero, so it has to be applied again for
 * each battle.
 */
namespace Dusmere.RuneEffect;

using System;
using Dusmere.Game;
using Dusmere.ProtoConfig;
using Dusmere.QellData;

/// <summary>"Passive;buff;layers" gives a buff at the start of every battle; any other word and a skill gives that skill.</summary>
[RuneEffectAttr("Combat", "combatGift")]
internal sealed class RuneEffectCombat : IRuneEffect
{
    private static ConfigureManager Tables => ConfigureManager.Instance;

    public string? WhyUseless(string strEffect) =>
        DropStaffExtern.WhyUseless(StaffType.exp) is { } reason
        && strEffect.Split(';') is [_, "Passive", var buff, ..] && GivesOnlyExperience(buff.ToInt())
            ? reason
            : null;

    public void DoEffect(string strEffect, Rune rune, Action afterTrigger) => afterTrigger();

    public void DoCombatEffect(string strEffect, HeroData hero)
    {
        // Piece 0 is the key. Combat;Passive;31;2 adds buff 31 with 2 layers; without the layers
        // it matches neither case and does nothing.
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

    /// <summary>
    /// The content check matters because TrueForAll holds for an empty list, which would make a
    /// buff without rows count as experience only.
    /// </summary>
    private static bool GivesOnlyExperience(int buff) =>
        Tables.Getbuff(buff)?.Intentions is { } rows && rows.IsHasContent()
        && rows.ToParaList('|').TrueForAll(static row => Tables.GetIntention(row)?.functions is ["AddExp", ..]);
}
