namespace Dusmere.Game;

using System.Collections.Generic;
using Dusmere.Engine;

/// <summary>
/// The skill tree as the run has grown it: two heads, a follower above each, and the ultra rune at the top. The other page
/// lists all that was learnt, or what the chosen place holds or may come to hold.
/// </summary>
public sealed class UIHeroInfoTalentPanel : Component, IInterfaceElement
{
    private const int LevelsPerRune = 3;

    public Label Titletext { get; set; } = null!;

    public List<TalentNode> TalentItemsLv1 { get; set; } = [];

    public List<TalentNode> TalentItemsLv2 { get; set; } = [];

    public TalentNode TalentItemLv3 { get; set; } = null!;

    public UIHeroInfoTalentPreviewPart PreviewScroll { get; set; } = null!;

    private static PlayerData Run => PlayerData.Instance;

    private IEnumerable<TalentNode> Nodes => [.. TalentItemsLv1, .. TalentItemsLv2, TalentItemLv3];

    protected override void OnStarted()
    {
        SetTitleText();
        TalentNode.ShowTree(TalentItemsLv1, TalentItemsLv2, TalentItemLv3);
        foreach (var node in Nodes)
        {
            node.Button.Click.Add(() => ChoseListener(node.IsChosen ? null : node));
        }

        ChoseListener(HeroExtern.GetAllEquip(Run.Hero).Count == 0 ? TalentItemsLv1[0] : null);
    }

    private void SetTitleText()
    {
        int next = (Run.Hero.level / LevelsPerRune * LevelsPerRune) + LevelsPerRune;
        Titletext.Text = next > ConfigureManager.Instance.GetMaxPlayerLevel()
            ? RunAsking.Text("UIReachMaxLevel")
            : RunAsking.Text("UnlockSkillCondition", $"{Run.Hero.level}/{next}");
    }

    private void ChoseListener(TalentNode? chosen)
    {
        foreach (var node in Nodes)
        {
            node.IsChosen = node == chosen;
        }

        var runes = chosen is null ? HeroExtern.GetAllEquip(Run.Hero) : chosen.RuneId != 0 ? [chosen.RuneId] : chosen.MayBeRune;
        PreviewScroll.ShowThisPreview(chosen is { RuneId: 0 } ? "UIInfoCanLearn" : "UIInfoLearnt", runes);
    }
}
