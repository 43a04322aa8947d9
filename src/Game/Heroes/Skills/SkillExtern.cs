namespace Dusmere.Game;

using Dusmere.ProtoConfig;

/// <summary>What a skill or medicine says about itself. A missing row gives empty texts.</summary>
public static class SkillExtern
{
    public static bool IsMedicine(this Skill skill) => skill.isNeedDeleteAfterUse == 1;

    public static string GetName(this Skill? skill) => LocalizationManager.Instance.GetString(skill?.name);

    public static string GetDoc(this Skill? skill) => LocalizationManager.Instance.GetString(skill?.description);

    public static string GetCostText(this Skill? skill) => skill?.manaCost.ToManaCostStr() ?? "";

    /// <summary>Medicines cost nothing, so only a lasting skill gets the second line.</summary>
    public static string GetDocWithCost(this Skill? skill) =>
        skill is null || skill.IsMedicine() ? skill.GetDoc() : skill.GetDoc() + "\n" + skill.GetCostText();

    /// <summary>The key of the tip that says that there is no room for it.</summary>
    public static string GetLimitTip(this Skill skill) => skill.IsMedicine() ? "TipOnceSkillNumLimit" : "TipPermanentSkillNumLimit";
}
