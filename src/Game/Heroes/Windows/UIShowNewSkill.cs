/*
 * Presents one gained ability, chosen by the type of the prompt: a rune, a skill, or any other
 * gain through ShowOlderGain. Each branch fills the shared View, and the guide event follows in
 * every case.
 */
namespace Dusmere.Game;

using Dusmere.Engine;
using Dusmere.Guide;

/// <summary>A skill or a rune that the hero has gained.</summary>
[TemplatePath("PopWindow/NewUINewSkill")]
public sealed partial class UIShowNewSkill : ShowcaseWindow<AbilityGainNotice>
{
    public Image Mount { get; set; } = null!;

    public Image Light { get; set; } = null!;

    protected override void Show()
    {
        AudioManager.Shot(Prompt is RuneGainNotice ? "GetRune" : "huodexinshenqi");
        if (Prompt is RuneGainNotice { Rune: var rune })
        {
            // The button sets it into its mount.
            View.BtnOK.Get<ClickSound>()?.Sound = "SetRunes";
            // A rune of the skill tree is announced as equipment, any other as an added rune.
            View.Title.SetTextByKey(rune.IsInSkillTree() ? "UINewEquip" : "AddRune");
            View.Show(rune.GetSprite(), rune.GetName(), CardText.Current.Emphasize(rune.GetDoc()));
            Mount.ShowMount(rune);
            rune.ShowRank(Light, View.NameText);
            RuneViewAssist.AddEffect(View.Icon.Object, rune.ID);
        }
        else if (Prompt is SkillGainNotice { Skill: var skill })
        {
            View.Title.SetTextByKey("UINewSkillHL");
            View.Show(skill.GetIcon(), skill.GetName(), CardText.Current.Emphasize(skill.GetDocWithCost()));
        }
        else
        {
            ShowOlderGain();
        }

        // Raised last, so the guide receives the OK button once the content is in place.
        EventCenter.instance.Raise(new GuideEventGetNewSkill(View.BtnOK.Object));
    }

    /// <summary>
    /// Optional by the language's rules: without a body the call above is dropped.
    /// </summary>
    partial void ShowOlderGain();
}
