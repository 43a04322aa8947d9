namespace Dusmere.Game;

using System.Linq;
using Dusmere.QellData;

/// <summary>The skills that the hero of the run holds.</summary>
public sealed partial class SkillManager : Singleton<SkillManager>
{
    private static HeroData Hero => PlayerData.Instance.Hero;

    public SkillData? GetSkill(int skillID) => Hero.skills.Concat(Hero.combatkills).FirstOrDefault(skill => skill.id == skillID);

    /// <summary>Starts the cooldown of a map skill anew.</summary>
    public void RecoverSkillCd(int skillid)
    {
        if (GetSkill(skillid) is { } held && ConfigureManager.Instance.GetExpSkill(skillid) is { } row)
        {
            held.currentCoolDown = row.skillCD;
        }
    }

    /// <summary>Prays for this card, or no longer.</summary>
    public void UsePraySkill(int cardId) => Hero.prayCardID = Hero.prayCardID == cardId ? 0 : cardId;
}
