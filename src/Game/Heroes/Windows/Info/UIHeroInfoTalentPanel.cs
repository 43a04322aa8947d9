namespace Dusmere.Game;

using System.Collections.Generic;
using System.Linq;
using Dusmere.Engine;
using Dusmere.ProtoConfig;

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

    public LocalizedText ListTitle { get; set; } = null!;

    /// <summary>Each item is an <see cref="UpdateAwardItem"/>.</summary>
    public UIContainer List { get; set; } = null!;

    private static PlayerData Run => PlayerData.Instance;

    private IEnumerable<TalentNode> Nodes => [.. TalentItemsLv1, .. TalentItemsLv2, TalentItemLv3];

    protected override void OnStarted()
    {
        int next = (Run.Hero.level / LevelsPerRune * LevelsPerRune) + LevelsPerRune;
        Titletext.Text = next > ConfigureManager.Instance.GetMaxPlayerLevel()
            ? RunAsking.Text("UIReachMaxLevel")
            : RunAsking.Text("UnlockSkillCondition", $"{Run.Hero.level}/{next}");

        TalentNode.ShowTree(TalentItemsLv1, TalentItemsLv2, TalentItemLv3);
        foreach (var node in Nodes)
        {
            node.Button.Click.Add(() => Choose(node.IsChosen ? null : node));
        }

        Choose(HeroExtern.GetAllEquip(Run.Hero).Count == 0 ? TalentItemsLv1[0] : null);
    }

    private void Choose(TalentNode? chosen)
    {
        foreach (var node in Nodes)
        {
            node.IsChosen = node == chosen;
        }

        List<int> runes = chosen is null ? HeroExtern.GetAllEquip(Run.Hero) : chosen.RuneId != 0 ? [chosen.RuneId] : chosen.Preview;
        ListTitle.SetTextByKey(chosen is { RuneId: 0 } ? "UIInfoCanLearn" : "UIInfoLearnt");
        List.Fresh(runes.Select(ConfigureManager.Instance.GetRune).OfType<Rune>(), static (item, rune, _) => item.Get<UpdateAwardItem>()!.ShowItem(rune));
    }
}
