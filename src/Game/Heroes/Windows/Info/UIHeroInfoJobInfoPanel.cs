/*
 * Fills the hero's page from PlayerData when the component starts: first the numbers, then the
 * places for skills and medicines. Both containers go through Fill, which looks up the row of each
 * held id and lets UIHeroInfoActiveSkillItem draw it. A click on a filled place hands its row to
 * ShowSkill, which opens the one description box that both containers share.
 */
namespace Dusmere.Game;

using System.Collections.Generic;
using Dusmere.Data;
using Dusmere.Engine;
using Dusmere.ProtoConfig;

/// <summary>The hero's numbers, his skills and his medicines; a click on one of those explains it.</summary>
public sealed class UIHeroInfoJobInfoPanel : Component, IInterfaceElement
{
    public Image HeroImg { get; set; } = null!;

    public Label JobNameText { get; set; } = null!;

    public HeroBars Bars { get; set; } = null!;

    public Label ManaText { get; set; } = null!;

    public Label ActionText { get; set; } = null!;

    public Label GoldText { get; set; } = null!;

    /// <summary>Its parent is shown only to the necromancer.</summary>
    public Label PsionicText { get; set; } = null!;

    /// <summary>Tells of the life that walking costs him on this page.</summary>
    public LocalizedText BleedNote { get; set; } = null!;

    /// <summary>Each item is a <see cref="UIHeroInfoActiveSkillItem"/>.</summary>
    public UIContainer SkillContainer { get; set; } = null!;

    /// <summary>The medicines.</summary>
    public UIContainer BuffContainer { get; set; } = null!;

    public UpdateAwardItem SkillDesc { get; set; } = null!;

    protected override void OnStarted()
    {
        FreshAttribute();
        FreshCombatBuffAndSkill();
    }

    private void FreshAttribute()
    {
        var (job, hero) = (PlayerData.Instance.Job, PlayerData.Instance.Hero);
        HeroImg.Sprite = job.GetHeroPicture();
        JobNameText.Text = $"{JobDataRes.GetName(job)} LV{hero.level}";
        Bars.Show(hero);
        (ManaText.Text, ActionText.Text, GoldText.Text, PsionicText.Text) =
            ($"{hero.mp}", $"{hero.action}", $"{hero.coin}", $"{hero.psionicNum}");
        PsionicText.Object.Parent!.SetActive(JobDataExtern.isNecromancer(job));
        // Both values must be above zero for the note to show; its text gets the interval even
        // while it is hidden.
        BleedNote.Object.SetActive(hero is { bleedInterval: > 0, bleedSteps: > 0 });
        BleedNote.SetTextByKey("UIInfoBleeding", hero.bleedInterval);
    }

    private void FreshCombatBuffAndSkill()
    {
        var (hero, limits) = (PlayerData.Instance.Hero, ConfigureManager.Instance.defaultConfig);
        Fill(SkillContainer, HeroExtern.GetPermanentSkills(hero), limits.PermanentSkillCountLimit);
        Fill(BuffContainer, HeroExtern.GetOnceSkills(hero), limits.OnceSkillCountLimit);
    }

    /// <summary>
    /// Shows at least limit places, and more when the hero holds more, so no held skill is cut off.
    /// With a limit of 3, one held skill gives one filled and two empty places, and four held give
    /// four.
    /// </summary>
    private void Fill(UIContainer places, List<int> held, int limit) => places.Fresh(int.Max(limit, held.Count), (place, index) =>
    {
        var skill = index < held.Count ? ConfigureManager.Instance.GetSkill(held[index]) : null;
        var item = place.Get<UIHeroInfoActiveSkillItem>()!;
        item.SetInfo(skill);
        // The row is null for an empty place, but SetInfo has just disabled that button, so the
        // click can rely on a row.
        item.Btn.Click.Add(() => ShowSkill(skill!));
    });

    private void ShowSkill(Skill skill)
    {
        SkillDesc.Object.SetActive(true);
        SkillDesc.ShowItem(skill);
    }
}
