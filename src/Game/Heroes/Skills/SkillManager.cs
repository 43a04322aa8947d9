namespace Dusmere.Game;

using System.Linq;
using Dusmere.QellData;

/// <summary>The skills that the hero of the run holds.</summary>
public sealed partial class SkillManager : Singleton<SkillManager>
{
    private static HeroData Hero => PlayerData.Instance.Hero;

    public SkillData? GetSkill(int skillID) => Hero.skills.Concat(Hero.combatkills).FirstOrDefault(skill => skill.id == skillID);
}
