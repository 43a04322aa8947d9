/*
 * Lets the player choose a rune and previews it in the skill tree before it is taken. OnStarted
 * fills the header with the hero's figures, while Show builds the rows and clears the choice. A
 * click on a row goes through Choose, which stores the rune in the chosen field and then redraws
 * outline, tree and confirm button from it. Confirm passes the stored rune's ID to the prompt.
 */
namespace Dusmere.Game;

using System.Collections.Generic;
using System.Linq;
using Dusmere.Engine;
using Dusmere.Guide;
using Dusmere.ProtoConfig;

/// <summary>A level's runes beside the skill tree, which shows where the chosen one would grow.</summary>
[OlderTwin]
[TemplatePath("PopWindow/UISelectTalent")]
public sealed class UISelectTalent : PromptWindow<LevelRunePrompt>
{
    private const float PreviewAlpha = 0.6f;

    private Rune? chosen;

    public LocalizedText Title { get; set; } = null!;

    public Label AddMaxHp { get; set; } = null!;

    /// <summary>Its parent is the row, which only the samurai is shown.</summary>
    public Label AddCritalRate { get; set; } = null!;

    public Slider Life { get; set; } = null!;

    public Label LifeText { get; set; } = null!;

    public ActionButton BtnConfirm { get; set; } = null!;

    /// <summary>Each item has a <see cref="PreviewTalentItem"/> "clickArea" and a "descOutline".</summary>
    public UIContainer ItemContainer { get; set; } = null!;

    public List<TalentNode> TalentItemLv1 { get; set; } = [];

    public List<TalentNode> TalentItemLv2 { get; set; } = [];

    public TalentNode TalentItemLv3 { get; set; } = null!;

    public void Confirm()
    {
        if (chosen is not null)
        {
            Prompt.Take(chosen.ID);
        }
    }

    protected override void OnStarted()
    {
        InitBaseInfo();
        base.OnStarted();
        EventCenter.instance.Raise(new GuideEventLevelUp());
    }

    protected override void Show()
    {
        InitChoseArea();
        // Starts with nothing chosen, so no row is outlined and no node is previewed until the
        // first click.
        Choose(null, null);
    }

    private void InitBaseInfo()
    {
        var hero = PlayerData.Instance.Hero;
        Title.SetTextByKey("HeroLevelup", Prompt.Data.lvlUpId);
        AddMaxHp.Text = $"+{Prompt.Data.addHp}";
        // The cast cuts the fraction off: a rate of 0.125 is shown as +12%.
        AddCritalRate.Text = $"+{(int)(Prompt.Data.addCritalRate * 100)}%";
        AddCritalRate.Object.Parent!.SetActive(hero.job == (int)Job_Type.Samurai);
        // The cast to float keeps the fraction: 30 of 40 fills the bar to 0.75.
        Life.Value = (float)hero.hp / hero.maxhp;
        LifeText.Text = $"{hero.hp}/{hero.maxhp}";
    }

    private void InitChoseArea() => ItemContainer.Fresh(Prompt.Runes, (row, rune, place) =>
    {
        row.Name = "Offer" + place;
        row.Need<PreviewTalentItem>("clickArea").ShowItem(rune);
        row.Need<Button>("clickArea").Click.Add(() => Choose(rune, row));
    });

    private void Choose(Rune? rune, SceneObject? chosenRow)
    {
        // Must be set before the two refreshes below, which read it.
        chosen = rune;
        ItemContainer.items.ForEach(row => row.Need<Image>("descOutline").Enabled = row == chosenRow);
        FreshShowTalentArea();
        FreshConfirmBtn();
    }

    private void FreshConfirmBtn() => BtnConfirm.Show(RunAsking.Text("UIConfirm"), chosen is not null);

    private void FreshShowTalentArea()
    {
        // The tree is drawn anew before each preview is laid over it.
        TalentNode.ShowTree(TalentItemLv1, TalentItemLv2, TalentItemLv3);
        List<TalentNode> nodes = [.. TalentItemLv1, .. TalentItemLv2, TalentItemLv3];
        // The first empty node that may hold the chosen rune, searched from level 1 up to level 3.
        // It is null when nothing is chosen or no empty node fits, and then no node is marked or
        // faded.
        var place = nodes.FirstOrDefault(node => node.RuneId == 0 && chosen is not null && node.MayBeRune.Contains(chosen.ID));
        place?.ExcuteTalentItemState(chosen!.ID, place.MayBeRune);
        foreach (var node in nodes)
        {
            node.IsChosen = node == place;
            node.Icon.Alpha = node == place ? PreviewAlpha : 1;
            node.Button.Enabled = false;
        }
    }
}
