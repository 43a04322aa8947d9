/*
 * Draws the skill tree's three levels from the runes that the run holds. ShowTree must fill them
 * in order, because the second and third levels read the RuneId that the level before has just
 * stored. All three end in ExcuteTalentItemState, where a node keeps its rune and preview and
 * decides what is visible.
 */
namespace Dusmere.Game;

using System.Collections.Generic;
using System.Linq;
using Dusmere.Engine;

/// <summary>One place of the skill tree: it holds a rune, may come to hold one, or is locked.</summary>
public sealed class TalentNode : Component, IInterfaceElement
{
    public Button Button { get; set; } = null!;

    public Image Mount { get; set; } = null!;

    public Image Icon { get; set; } = null!;

    public SceneObject Question { get; set; } = null!;

    public SceneObject Lock { get; set; } = null!;

    public SceneObject Chose { get; set; } = null!;

    /// <summary>0 while it holds none.</summary>
    public int RuneId { get; private set; }

    /// <summary>What it may come to hold.</summary>
    public List<int> MayBeRune { get; private set; } = [];

    [NotAuthored]
    public bool IsChosen
    {
        get => Chose.ActiveSelf;
        set => Chose.SetActive(value);
    }

    /// <summary>Fills the places with the tree that the run has grown: each follower stands above its head.</summary>
    public static void ShowTree(List<TalentNode> heads, List<TalentNode> followers, TalentNode ultra)
    {
        FreshTalentLv1(heads);
        FreshTalentLv2(heads, followers);
        FreshTalentLv3(followers, ultra);
    }

    /// <summary>
    /// Exactly one of three is active: the icon when the rune has a row, otherwise the question
    /// mark if the preview has entries, or the lock if it has none. An id without a row still stays
    /// in RuneId.
    /// </summary>
    public void ExcuteTalentItemState(int rune, List<int> preview)
    {
        (RuneId, MayBeRune) = (rune, preview);
        var row = rune == 0 ? null : ConfigureManager.Instance.GetRune(rune);
        Icon.Sprite = row.GetSprite();
        Icon.Object.SetActive(row is not null);
        Mount.ShowMount(row);
        Question.SetActive(row is null && preview.Count > 0);
        Lock.SetActive(row is null && preview.Count == 0);
        Button.Enabled = !Lock.ActiveSelf;
    }

    private static void FreshTalentLv1(List<TalentNode> heads)
    {
        var held = PlayerData.Instance.GetOrderLevelTalent(1);
        foreach (var (i, head) in heads.Index())
        {
            // Heads beyond the number of held runes get 0, the empty id.
            head.ExcuteTalentItemState(held.ElementAtOrDefault(i), PlayerData.Instance.GetPreviewTalentLv1(held));
        }
    }

    private static void FreshTalentLv2(List<TalentNode> heads, List<TalentNode> followers)
    {
        var held = PlayerData.Instance.GetOrderLevelTalent(2);
        foreach (var (head, follower) in heads.Zip(followers))
        {
            var group = head.RuneId == 0 ? [] : PlayerData.Instance.GetPreviewTalentLv2(head.RuneId);
            // Matches by group, not by position. Find gives 0 when no held rune belongs to this
            // head, and an empty group then locks the node.
            follower.ExcuteTalentItemState(held.Find(group.Contains), group);
        }
    }

    private static void FreshTalentLv3(List<TalentNode> followers, TalentNode ultra)
    {
        // A single empty follower leaves the preview empty, which locks ultra unless its rune is
        // already held.
        bool isGrown = followers.TrueForAll(static node => node.RuneId != 0);
        ultra.ExcuteTalentItemState(
            PlayerData.Instance.GetOrderLevelTalent(3).FirstOrDefault(),
            isGrown ? PlayerData.Instance.GetPreviewTalentLv3() : []);
    }
}
