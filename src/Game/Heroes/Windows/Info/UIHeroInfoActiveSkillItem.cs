namespace Dusmere.Game;

using Dusmere.Engine;
using Dusmere.ProtoConfig;

/// <summary>A place for a skill or a medicine in the hero's book.</summary>
public sealed class UIHeroInfoActiveSkillItem : Component, IInterfaceElement
{
    public Image Icon { get; set; } = null!;

    /// <summary>Its parent is the seal, which a medicine goes without.</summary>
    public Label CostText { get; set; } = null!;

    public Button Btn { get; set; } = null!;

    /// <param name="skill">None leaves the place empty.</param>
    public void SetInfo(Skill? skill)
    {
        Icon.Object.SetActive(skill is not null);
        Icon.Sprite = skill?.GetIcon();
        CostText.Object.Parent!.SetActive(skill?.IsMedicine() == false);
        CostText.Text = $"{skill?.manaCost}";
        Btn.Enabled = skill is not null;
    }
}
