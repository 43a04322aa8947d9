namespace Dusmere.Game;

using System.Collections.Generic;
using System.Linq;
using Dusmere.QellData;

public static partial class SkillDataExtern
{
    /// <summary>Adds the skills that are not held yet, in their order.</summary>
    public static void Combine(ICollection<SkillData> skills, params IEnumerable<SkillData> addSkills)
    {
        foreach (var skill in addSkills.Where(skill => skills.All(held => held.id != skill.id)))
        {
            skills.Add(skill);
        }
    }

    public static bool IsCombatPassive(this SkillData? skill) => skill.GetConfig()?.isPassiveSkill == 1;
}
