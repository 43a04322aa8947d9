namespace Dusmere.TalentEffect;

using Dusmere.Game;

/// <summary>A skill or potion to begin with.</summary>
[TalentEffectAttr("AddStartSkill", "Skill")]
public sealed class AddStartSkill() : ValueEffect<int>(JobDataIncrement.AddStartSkillIncrement);
