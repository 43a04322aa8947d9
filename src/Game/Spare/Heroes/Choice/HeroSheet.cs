/*
 * Shows one HeroChoice in labels, pictures and buttons. OlderHeroPick.FreshUi calls Show for what
 * both windows share, then the window's ShowOwnParts calls ShowUnlock and ShowSkin with that
 * window's own conditions. The sheet remembers no hero, so all three calls of a refresh must get
 * the same one.
 */
namespace Dusmere.Game;

using Dusmere.Engine;

/// <summary>A job's name, start values and skills, and the buttons of its tale.</summary>
public sealed class HeroSheet : Component, IInterfaceElement
{
    private const string Raised = "<color=#7B4F9D>";

    public Label txt_jobName { get; set; } = null!;

    public Label txt_desc { get; set; } = null!;

    public Image img_job { get; set; } = null!;

    public SceneObject attributePanel { get; set; } = null!;

    public Label txt_hp { get; set; } = null!;

    public Label txt_action { get; set; } = null!;

    public Label txt_mana { get; set; } = null!;

    public Label txt_coin { get; set; } = null!;

    /// <summary>What the account holds.</summary>
    public Label txt_purse { get; set; } = null!;

    /// <summary>Each item has an "icon", and a note "Desc" that shows while it is pressed.</summary>
    public UIContainer container_skill { get; set; } = null!;

    /// <summary>Changes the costume, or says that the hero is still to come.</summary>
    public Button commingSoon { get; set; } = null!;

    public LocalizedText SkinText { get; set; } = null!;

    public SceneObject _unlockBtn { get; set; } = null!;

    public Label txt_unlock { get; set; } = null!;

    public SceneObject _disabledStartBtn { get; set; } = null!;

    public SceneObject BtnSelectDifficulty { get; set; } = null!;

    public SceneObject BtnContinue { get; set; } = null!;

    public void Show(HeroChoice hero)
    {
        var job = hero.Record;
        txt_jobName.Text = JobDataRes.GetName(job);
        txt_desc.Text = JobDataRes.GetDesc(job);
        img_job.Sprite = RunIcons.Find("icon", hero.Row.icon);
        // The colour depends on the job's own hpIncrement, the number on JobDataIncrement, so the
        // number stays plain when that field is 0.
        txt_hp.Text = (job.hpIncrement > 0 ? Raised : "") + JobDataIncrement.GetJobMaxHpIncrement(job);
        txt_action.Text = $"{JobDataIncrement.GetJobApIncrement(job)}";
        txt_mana.Text = $"{JobDataIncrement.GetJobMaxManaIncrement(job)}";
        txt_coin.Text = (job.goldIncrement > 0 ? Raised : "") + JobDataIncrement.GetGoldIncrement(job);
        // A hero who can't be played leaves only the disabled start button; a playable one gets
        // the difficulty button, and the continue button too if a run is stored.
        _disabledStartBtn.SetActive(!hero.IsPlayable);
        BtnSelectDifficulty.SetActive(hero.IsPlayable);
        BtnContinue.SetActive(hero.IsPlayable && hero.HasRun);
        container_skill.Fresh(hero.Skills(), static (item, skill, place) =>
        {
            item.Name = "Skill" + place;
            item.Need<Image>("icon").Sprite = RunIcons.Find("Runes", skill.Icon);
            item.Need<LocalizedText>("Desc/Text").SetTextByKey(skill.TextKey);
            // Assigned, not added, so that showing another hero replaces the handler instead of
            // piling up a second one.
            item.Get<CustomButton>()!.OnPressStateChanged = item.Find("Desc")!.SetActive;
        });
    }

    /// <summary>
    /// The window decides isOffered, but the hero must also be asleep: one already unlocked or
    /// still to come shows no price button.
    /// </summary>
    public void ShowUnlock(HeroChoice hero, bool isOffered, string word)
    {
        string price = word + hero.Row.price.ToDustStr();
        _unlockBtn.SetActive(hero.IsAsleep && isOffered);
        // Red only below the price: at a price of 180, 179 dust is red and 180 is not.
        txt_unlock.Text = AccountDataManager.Instance.GetStarDust() < hero.Row.price ? price.ToRed() : price;
    }

    public void ShowSkin(HeroChoice hero, bool hasSkins)
    {
        // A coming hero shows the button disabled, as a mere notice; an unlocked one with skins
        // can press it; a locked but open one doesn't see it.
        commingSoon.Object.SetActive(hero.IsComingSoon || (hero.IsUnlocked && hasSkins));
        commingSoon.Enabled = !hero.IsComingSoon;
        SkinText.SetTextByKey(hero.IsComingSoon ? "UIComingSoon" : "CutSkin");
    }
}
