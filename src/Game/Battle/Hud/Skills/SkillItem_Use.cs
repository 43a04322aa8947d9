namespace Dusmere.Game;

using System.Linq;
using Dusmere.Engine;
using Dusmere.SpritesUtils;

/// <summary>The place of one skill or potion: grey while it can't be paid, and empty once a potion is drunk.</summary>
public sealed class SkillItem_Use : Component, IInterfaceElement
{
    private SkillConfirmUI? ConfirmUI;
    private bool isOfUse;

    public Image Icon { get; set; } = null!;

    public SceneObject CostBg { get; set; } = null!;

    public Label CostText { get; set; } = null!;

    public ButtonSpecialDemand OutLine { get; set; } = null!;

    public AlphaGroup Fading { get; set; } = null!;

    public HudHint Hint { get; set; } = null!;

    /// <summary>What the place says of itself while it is empty.</summary>
    public string EmptyKey { get; set; } = "UIBtnUnMana_des";

    public BattleData_Skill? ActiveSkill { get; private set; }

    /// <summary>It can be paid, and was of use when it was last tried out.</summary>
    public bool IsPromising => isOfUse && IsSatisfyCost();

    private static BattleSkills Skills => BattleDataCenter.Instance.Skills;

    public bool IsSatisfyCost() => ActiveSkill is { } skill && Skills.IsAffordable(skill);

    public void Bind(BattleData_Skill? skill, SkillConfirmUI confirm)
    {
        (ActiveSkill, ConfirmUI) = (skill, confirm);
        (Hint.TitleKey, Hint.TextKey) = skill is null ? ("", EmptyKey) : (skill.Config.name, skill.Config.description);
        Icon.Object.SetActive(skill is not null);
        CostBg.SetActive(skill?.Config.manaCost > 0);
        Fading.Alpha = skill is null ? 0.6f : 1;
        if (skill is not null)
        {
            Icon.Sprite = SpritesLoader.Instance.GetSprite("Runes", skill.Config.skillIcon);
            CostText.Text = $"{skill.Config.manaCost}";
        }

        RefreshSkill();
    }

    /// <summary>Finds out whether its panel would refuse it. It is played for that: work for a change, not for every frame.</summary>
    public void TryOut()
    {
        if (Skills.IsHerosMove && ActiveSkill is { } skill)
        {
            isOfUse = Skills.Check(skill) != SkillCheck.Unfit;
        }
    }

    public void RefreshSkill()
    {
        if (ActiveSkill is not null && !Skills.Slots.Any(skill => skill == ActiveSkill))
        {
            Bind(null, ConfirmUI!);
            return;
        }

        bool isPayable = IsSatisfyCost();
        OutLine.Refresh();
        Icon.Material = isPayable ? null : MatExtern.GetLockMat();
        CostText.Color = Styles.Current.Colour(isPayable ? "cream" : "rose");
    }

    public void OnSkill_Click()
    {
        if (ActiveSkill is not { } skill)
        {
            return;
        }

        AudioManager.Shot(skill.IsPotion ? "yaoshui_beiyong" : "Button");
        if (Skills.IsHerosMove && ConfirmUI is { } confirm)
        {
            var check = Skills.Check(skill);
            confirm.SetTextSkill(skill.Config, isUseless: check == SkillCheck.Unfit);
            confirm.Show(Object, check == SkillCheck.Usable, () => PlaySkillCard(skill));
        }
    }

    private static bool PlaySkillCard(BattleData_Skill skill) => Skills.ExcuteSkillRelease(skill) == SkillCheck.Usable;
}
