namespace Dusmere.Game;

using System.Collections.Generic;
using System.Numerics;
using Dusmere.Engine;

/// <summary>A sheet of scrolling text below a row of tabs, one for each text.</summary>
public sealed class TabbedText : Component, IInterfaceElement
{
    /// <summary>So near to its end, a text counts as read.</summary>
    private const float EndMargin = 10;

    private static readonly Vector3 ChosenScale = new(1.2f, 1.1f, 1);
    private static readonly Color ChosenColor = Color.Parse("FFF1D0");
    private static readonly Color UnchosenColor = Color.Parse("48327A");

    private string[] texts = [];
    private List<Toggle> tabs = [];

    /// <summary>The row whose children are the tabs.</summary>
    public SceneObject Row { get; set; } = null!;

    public ScrollView Scroll { get; set; } = null!;

    public Label Desc { get; set; } = null!;

    /// <summary>The tab that is shown, from 0.</summary>
    public int Index { get; private set; }

    public bool IsAtEnd => Scroll.VerticalPart * (Scroll.Content!.Rect!.Height - Scroll.Object.Rect!.Height) < EndMargin;

    /// <summary>Fills the sheet, and shows the first tab.</summary>
    public void Show(string[] texts)
    {
        this.texts = texts;
        tabs = Row.GetAllBelow<Toggle>();
        foreach (var tab in tabs)
        {
            tab.Changed.Add(isOn =>
            {
                if (isOn)
                {
                    Choose(tabs.IndexOf(tab));
                }
            });
        }

        Choose(0);
    }

    /// <summary>Shows the text of a tab from its top.</summary>
    public void Choose(int index)
    {
        Index = index;
        for (int i = 0; i < tabs.Count; i++)
        {
            tabs[i].SetSilently(i == index);
            tabs[i].Object.LocalScale = i == index ? ChosenScale : Vector3.One;
            tabs[i].Object.Need<Label>("Text").Color = i == index ? ChosenColor : UnchosenColor;
        }

        RefreshDesc(texts[index]);
    }

    private void RefreshDesc(string desc)
    {
        Desc.Text = desc;
        InterfaceLayout.Current.Settle();
        Scroll.Halt();
        Scroll.VerticalPart = 1;
    }
}
