/*
 * Fills the window once at the start from the run and the account, and afterwards reacts to clicks
 * on runes. A rune of a group slides the row to that group and opens the upper slip, while an
 * ultra rune opens the lower one. Opening either slip puts the other away, and both kinds share
 * one chosen rune, so a single mark is lit. Rune sets of the wrong size are logged and skipped,
 * and the rest is still filled.
 */
namespace Dusmere.Game;

using System.Collections.Generic;
using System.Linq;
using System.Numerics;
using Dusmere.Engine;
using Dusmere.ProtoConfig;

/// <summary>
/// The hero with his whole skill tree at once: seven groups on a sliding row, the two ultra runes, his numbers and his skills.
/// </summary>
[TemplatePath("PopWindow/SkillTree")]
public sealed class UISkillTree : PopupWindow
{
    private const int GroupCount = 7;
    private const int Followers = 4;
    private const float _intervalPos = 222;
    private const float _intervalPosSub = -58;
    private const float SlideTime = 1;
    private const int LevelsPerRune = 3;
    private const int LastRuneLevel = 15;

    private TalentItem? chosen;

    public UISkillTree() => isOpaque = false;

    /// <summary>From left to right; their parent is the row that slides.</summary>
    public List<TalentGroup> group { get; set; } = [];

    /// <summary>The ultra runes.</summary>
    public TalentItem LogoLeftIcon { get; set; } = null!;

    public TalentItem LogoRightIcon { get; set; } = null!;

    public List<UISkillItem> SkillItem { get; set; } = [];

    public SlidingRuneInfo ShowInfoPanelUp { get; set; } = null!;

    public SlidingRuneInfo ShowInfoPanelDown { get; set; } = null!;

    /// <summary>The lit stars.</summary>
    public List<SceneObject> Stars { get; set; } = [];

    /// <summary>Level, life, experience, mana, action points, gold, resurgence coins and star dust.</summary>
    public List<Label> Numbers { get; set; } = [];

    private static PlayerData Run => PlayerData.Instance;

    /// <summary>
    /// Integer division rounds down to a multiple of three, and one more step is added: level 4
    /// gives 6, level 6 gives 9 and level 12 gives 15. Level 15 would give 18, but the cap keeps it
    /// at 15.
    /// </summary>
    public static int NextRuneLevel(int level) => int.Min((level / LevelsPerRune * LevelsPerRune) + LevelsPerRune, LastRuneLevel);

    public void CancelAllShowPanel()
    {
        ShowInfoPanelUp.CancelShowPanel();
        ShowInfoPanelDown.CancelShowPanel();
    }

    protected override void OnStarted()
    {
        ShowActiveSkills();
        FreshPlayerInfo();
        FreshMainUi();
        FreshGroupInfo();
        // Puts both slips at their hidden place, so that the first Show slides them in from there.
        CancelAllShowPanel();
    }

    private void ShowActiveSkills()
    {
        // Pairs by place and stops at the shorter list, so entries beyond the hero's skills are
        // left untouched.
        foreach (var (entry, skill) in SkillItem.Zip(Run.Hero.skills))
        {
            entry.ShowCombatSkill(skill.id);
        }
    }

    private void FreshPlayerInfo()
    {
        var (hero, account) = (Run.Hero, AccountDataManager.Instance.AccountData);
        // The order must match that of the Numbers labels, since Zip pairs them by place alone.
        int[] numbers = [hero.level, hero.hp, hero.exp, hero.mp, hero.action, hero.coin, account.resurgenceCoin, account.startDust];
        foreach (var (label, number) in Numbers.Zip(numbers))
        {
            label.Text = $"{number}";
        }

        foreach (var (place, star) in Stars.Index())
        {
            // Places count from 0, so two stars light places 0 and 1 and put out the rest.
            star.SetActive(place < Run.Job.jobStars);
        }
    }

    private void FreshGroupInfo()
    {
        var heads = Run.GetPreviewTalentLv1([]);
        // With any other count no group is filled and no click is bound, as ExcuteMove reckons
        // with seven places.
        if (heads.Count != GroupCount)
        {
            Debug.Log("character's randomskill group is not enough 7");
            return;
        }

        foreach (var (place, (view, head)) in group.Zip(heads).Index())
        {
            // The pattern also rejects null. Only this group is passed over, and the later ones
            // keep their own place for sliding.
            if (Run.GetPreviewTalentLv2(head) is not { Count: Followers } followers)
            {
                Debug.Log("character's randomskill group's menber is not enough 5");
                continue;
            }

            view.ShowGroupInfo(new TalentGroupInfo(head, followers));
            foreach (var node in view.Lv2.Prepend(view.Lv1))
            {
                // Each handler keeps the place and node of its own pass, but reads node.Config at
                // the click. Running this method again would add the handlers a second time.
                node.Btn.Click.Add(() =>
                {
                    ExcuteMove(place);
                    ExcuteBubble(node);
                    SetShowPanelUp(node.Config);
                });
            }
        }
    }

    private void FreshMainUi()
    {
        // Matches a list of exactly two; otherwise both ultra runes stay unfilled and without a
        // click.
        if (Run.GetPreviewTalentLv3() is not [var left, var right])
        {
            Debug.Log("Character's untraSkill is not enough 2");
            return;
        }

        LogoLeftIcon.Show(left);
        LogoRightIcon.Show(right);
        LogoLeftIcon.Btn.Click.Add(() => ExcuteUntraSkills(LogoLeftIcon));
        LogoRightIcon.Btn.Click.Add(() => ExcuteUntraSkills(LogoRightIcon));
    }

    private void ExcuteUntraSkills(TalentItem node)
    {
        ExcuteBubble(node);
        SetShowPanelDown(node.Config);
    }

    private void ExcuteMove(int place)
    {
        var row = group[0].Object.Parent!;
        // Stops a slide still under way, so that two tweens don't pull the row to different
        // places.
        row.StopTweens();
        // The middle group is place 3 and needs only the fixed shift: 222 * 0 + 58 = 58. Place 0
        // gives 222 * 3 + 58 = 724, and place 6 gives -608.
        float aside = (_intervalPos * ((GroupCount / 2) - place)) - _intervalPosSub;
        row.AnchoredMoveTo(new Vector2(aside, row.Rect!.AnchoredPosition.Y), SlideTime).SetEase(Ease.OutCubic);
    }

    /// <summary>Marks the rune that is explained.</summary>
    private void ExcuteBubble(TalentItem node)
    {
        // The old mark goes out before the new one is lit, so a second click on the same rune
        // leaves it lit.
        chosen?.ChoseOutlight.SetActive(false);
        (chosen = node).ChoseOutlight.SetActive(true);
    }

    private void SetShowPanelUp(Rune? rune)
    {
        ShowInfoPanelDown.CancelShowPanel();
        // Show returns at once when the rune is null, so then neither text nor position of this
        // slip changes.
        ShowInfoPanelUp.Show(rune, RunAsking.Text("UnlockSkillCondition", NextRuneLevel(Run.Hero.level)));
    }

    private void SetShowPanelDown(Rune? rune)
    {
        ShowInfoPanelUp.CancelShowPanel();
        ShowInfoPanelDown.Show(rune, RunAsking.Text("UnlockSkillCondition2"));
    }
}
