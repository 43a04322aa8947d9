/*
 * Handles rune entries about what monsters leave. Most only write a record into the hero when the
 * rune is gained: a card drop, class weights or elements for kills. AddElement instead pays its
 * elements at once and shows them in a notice, which is why it alone takes done and is no
 * InstantEffect.
 */
namespace Dusmere.RuneEffect;

using System;
using System.Collections.Generic;
using Dusmere.Game;
using Dusmere.QellData;

// What monsters leave. Elements are written fire-ice-lightning-dark.

/// <summary>A card that monsters offer once in every five battles.</summary>
[RuneEffectAttr("AddMonCard", "NewCard")]
internal sealed class RuneEffectAddMonCard() : InstantEffect(1, isStrict: true)
{
    protected override void Gain(List<string> given) =>
        Run.Hero.cardDrops.Add(new MonCardDrop { card = given[0].ToInt(), battleChance = HeroExtern.BattlesBetweenFixedDrops });

    protected override string Complaint(string entry, int rune) => "AddMonCard effect error: " + entry;
}

/// <summary>class-weight;class-weight ...</summary>
[RuneEffectAttr("AddMonCardWeight", "int-int;...")]
internal sealed class RuneEffectAddMonCardWeight() : InstantEffect(1, isStrict: true)
{
    /// <summary>
    /// Replaces the base's exact count, so any number of pairs fits and only an entry with the bare
    /// key is refused as a whole.
    /// </summary>
    protected override bool Fits(List<string> given) => given.Count > 0;

    protected override void Gain(List<string> given)
    {
        foreach (string pair in given)
        {
            if (pair.ToIntList('-') is [var cardClass, var addition])
            {
                Run.Hero.classDropAdditions.Add(new MonCardClassAddition { cardClass = cardClass, addition = addition });
            }
            else
            {
                // A malformed pair is logged and skipped while the others still count: 2-30;5 adds
                // 30 for class 2 and logs the 5. The key is put back because given lacks it; the
                // rune's id isn't known here, so 0 stands in, and Complaint doesn't print it.
                Debug.LogError(Complaint("AddMonCardWeight;" + string.Join(';', given), 0));
            }
        }
    }

    protected override string Complaint(string entry, int rune) => "AddMonCardWeight effect error: " + entry;
}

[RuneEffectAttr("AddElement", "int-4")]
internal sealed class AddElement() : GainEffect(1)
{
    protected override void Gain(List<string> given, Action done)
    {
        var elements = given[0].ToElementsInfo('-');
        HeroExtern.AddElements(Run.Hero, elements);
        new ElementsGainNotice(elements).Ask(done);
    }
}

/// <summary>kills;elements for every so many</summary>
[RuneEffectAttr("AddKillDropElement", "int;int-4")]
internal sealed class AddKillDropElement() : InstantEffect(2)
{
    /// <summary>
    /// 10;1-0-0-2 records one fire and two dark for a target of 10 kills.
    /// </summary>
    protected override void Gain(List<string> given) =>
        HeroExtern.AddKillDropIncrement(Run.Hero, new perKillMonsterDrop
        {
            targetNum = given[0].ToInt(),
            elementDrop = given[1].ToElementsInfo('-'),
        });
}
