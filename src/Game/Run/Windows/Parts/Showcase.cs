namespace Dusmere.Game;

using System;
using Dusmere.Engine;
using Dusmere.Guide;

/// <summary>Something that pops up from a small open book, with its name and a word about it: what most notices look like.</summary>
public sealed class Showcase : Component, IInterfaceElement
{
    private const float SecondsOfPicked = 1.2f;

    /// <summary>Lies behind everything, over the whole screen.</summary>
    public SceneObject Shade { get; set; } = null!;

    public LocalizedText Title { get; set; } = null!;

    public Image Icon { get; set; } = null!;

    public Label NameText { get; set; } = null!;

    public Label DescText { get; set; } = null!;

    /// <summary>The slip with both texts.</summary>
    public SceneObject Slip { get; set; } = null!;

    public Button BtnOK { get; set; } = null!;

    public void Show(Sprite? icon, string name, string description = "")
    {
        Icon.Object.SetActive(icon is not null);
        Icon.Sprite = icon;
        Slip.SetActive(name.Length + description.Length > 0);
        ConfirmBox.Show(NameText, name);
        ConfirmBox.Show(DescText, description);
    }

    /// <summary>Lets a click anywhere confirm too. Who likes fast fights need not even click.</summary>
    public void ConfirmEasily(Action confirm)
    {
        var anywhere = Shade.Add<Button>();
        anywhere.Lifts = false;
        anywhere.Click.Add(confirm);
        if (BattleAnimData.IsFastChosen && !GuideManager.Instance.IsGuiding)
        {
            TimerManager.Instance.addDelayTimerf(SecondsOfPicked, _ => confirm(), this);
        }
    }
}
