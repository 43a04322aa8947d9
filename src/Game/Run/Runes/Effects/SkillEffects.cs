/*
 * Grants the hero skills from a rune's entry, either all those listed or one drawn by weight with
 * the run's seed. HeroExtern.GrantSkill takes the callback that carries the flow on.
 */
namespace Dusmere.RuneEffect;

using System;
using System.Collections.Generic;
using Dusmere.Game;

/// <summary>skill-skill ...</summary>
[RuneEffectAttr("AddSkill", "Skill-...")]
internal sealed class AddSkill() : GainEffect(1)
{
    /// <summary>
    /// Each grant gets next as its callback, so the skills follow one another.
    /// </summary>
    protected override void Gain(List<string> given, Action done) =>
        Flow.ForEach(given[0].ToIntList('-'), static (skill, next) => HeroExtern.GrantSkill(Run.Hero, skill, next), done);
}

/// <summary>skill-skill ...;weight-weight ...</summary>
[RuneEffectAttr("AddRandomSkill", "Skill-...;int-...")]
internal sealed class AddRandomSkill() : GainEffect(2)
{
    /// <summary>
    /// Weights belong to skills by position, so both lists need equal length.
    /// </summary>
    protected override bool Fits(List<string> given) => base.Fits(given) && given[0].ToIntList('-').Count == given[1].ToIntList('-').Count;

    protected override void Gain(List<string> given, Action done) =>
        HeroExtern.GrantSkill(Run.Hero, given[0].ToIntList('-').RandMgrPop(given[1].ToIntList('-'), popout: true, isUseSeed: true), done);
}
