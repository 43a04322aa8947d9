/*
 * Builds a hero's skill records from configured rows and finds a record's row again by its id.
 */
namespace Dusmere.Game;

using Dusmere.ProtoConfig;
using Dusmere.QellData;

/// <summary>The records of the skills that a hero holds.</summary>
public static partial class SkillDataExtern
{
    public static SkillData? CreateSkillData(int skillId) =>
        ConfigureManager.Instance.GetSkill(skillId) is { } row ? new SkillData { id = skillId, currentCoolDown = row.skillCD } : null;

    public static Skill? GetConfig(this SkillData? skill) => skill is null ? null : ConfigureManager.Instance.GetSkill(skill.id);

    /// <summary>
    /// A null record, or one whose row is missing, gives false.
    /// </summary>
    public static bool IsOnceSkill(this SkillData? skill) => skill.GetConfig()?.IsMedicine() == true;
}
