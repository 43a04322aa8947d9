namespace Dusmere.Game;

using Dusmere.ProtoConfig;

/// <summary>The hero has just learnt this skill.</summary>
public sealed class SkillGainNotice(Skill skill) : AbilityGainNotice
{
    public Skill Skill { get; } = skill;
}
