namespace Dusmere.Game;

using System.Collections.Generic;
using System.Linq;
using Dusmere.Engine;

/// <summary>The hero's own book, with a bookmark for each of its spreads: himself, his deck, his runes, what he has learnt.</summary>
[TemplatePath("PopWindow/UIHeroInfoPanelNew")]
public sealed class UIHeroInfoPopWindow : PopupWindow
{
    public const int DeckPage = 1;
    public const int RunePage = 2;

    public UIHeroInfoPopWindow()
    {
        isOpaque = false;
        isHideSecene = false;
    }

    /// <summary>The spreads; each fills itself when it is first shown.</summary>
    public List<SceneObject> InfoPanel { get; set; } = [];

    public List<Toggle> Toggles { get; set; } = [];

    /// <summary>The spread at which the book opens.</summary>
    public int ShowIndex { get; set; }

    public void ShowIndexPanel(int index)
    {
        if (index < 0 || index >= Toggles.Count)
        {
            return;
        }

        for (int i = 0; i < Toggles.Count; i++)
        {
            InfoPanel[i].SetActive(i == index);
            Toggles[i].SetSilently(i == index);
        }
    }

    protected override void OnStarted()
    {
        if (Toggles.Count != InfoPanel.Count)
        {
            Debug.LogError("请检查预制体面板数量是否和选项数量一致");
            return;
        }

        foreach (var (index, bookmark) in Toggles.Index())
        {
            bookmark.Changed.Add(_ => ShowIndexPanel(index));
        }

        ShowIndexPanel(ShowIndex);
    }
}
