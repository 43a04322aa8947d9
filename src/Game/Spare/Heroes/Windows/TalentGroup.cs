/*
 * Fills one group of the skill tree from rune ids: the head first, whose rune also gives the
 * title, then the followers, each of which looks up its own rune.
 */
namespace Dusmere.Game;

using System.Collections.Generic;
using System.Linq;
using Dusmere.Engine;

/// <summary>
/// Holds rune ids. Equality compares the list by reference, so equal ids in two separate lists make
/// two different infos.
/// </summary>
public readonly record struct TalentGroupInfo(int TalentLv1, List<int> TalentLv2);

/// <summary>A head of the skill tree among its followers.</summary>
public sealed class TalentGroup : Component, IInterfaceElement
{
    public TalentItem Lv1 { get; set; } = null!;

    public List<TalentItem> Lv2 { get; set; } = [];

    public Label Title { get; set; } = null!;

    public void ShowGroupInfo(TalentGroupInfo info)
    {
        Lv1.Show(info.TalentLv1);
        // Lv1.Show has to run first, because it sets the Config that is read here.
        Title.Text = Lv1.Config.GetName();
        // Checked because Zip would drop a surplus silently. On a mismatch the head and title are
        // already set, while the followers keep their former state.
        if (Lv2.Count != info.TalentLv2.Count)
        {
            Debug.LogError("角色二阶技能数量不足四个");
            return;
        }

        foreach (var (node, rune) in Lv2.Zip(info.TalentLv2))
        {
            node.Show(rune);
        }
    }
}
