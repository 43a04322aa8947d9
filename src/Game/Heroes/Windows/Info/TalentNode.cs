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
    public List<int> Preview { get; private set; } = [];

    [NotAuthored]
    public bool IsChosen
    {
        get => Chose.ActiveSelf;
        set => Chose.SetActive(value);
    }

    /// <summary>Fills the places with the tree that the run has grown: each follower stands above its head.</summary>
    public static void ShowTree(List<TalentNode> heads, List<TalentNode> followers, TalentNode ultra)
    {
        var run = PlayerData.Instance;
        var (heldHeads, heldFollowers) = (run.GetOrderLevelTalent(1), run.GetOrderLevelTalent(2));
        foreach (var (i, head) in heads.Index())
        {
            head.Show(heldHeads.ElementAtOrDefault(i), run.GetPreviewTalentLv1(heldHeads));
            var group = head.RuneId == 0 ? [] : run.GetPreviewTalentLv2(head.RuneId);
            followers[i].Show(heldFollowers.Find(group.Contains), group);
        }

        bool isGrown = followers.TrueForAll(static node => node.RuneId != 0);
        ultra.Show(run.GetOrderLevelTalent(3).FirstOrDefault(), isGrown ? run.GetPreviewTalentLv3() : []);
    }

    public void Show(int rune, List<int> preview)
    {
        (RuneId, Preview) = (rune, preview);
        var row = rune == 0 ? null : ConfigureManager.Instance.GetRune(rune);
        Icon.Sprite = row.GetSprite();
        Icon.Object.SetActive(row is not null);
        Mount.ShowMount(row);
        Question.SetActive(row is null && preview.Count > 0);
        Lock.SetActive(row is null && preview.Count == 0);
        Button.Enabled = !Lock.ActiveSelf;
    }
}
