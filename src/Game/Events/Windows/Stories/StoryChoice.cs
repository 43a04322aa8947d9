namespace Dusmere.Game;

using System;
using Dusmere.Engine;

/// <summary>A slip in the book: what the hero does, and below it what comes of it.</summary>
public sealed class StoryChoice : Component, IInterfaceElement
{
    public Button Button { get; set; } = null!;

    public Image Slip { get; set; } = null!;

    public Sprite DisabledSlip { get; set; } = null!;

    public Label Deed { get; set; } = null!;

    public Label Outcome { get; set; } = null!;

    /// <summary>Shown when the hero lacks what it needs.</summary>
    public SceneObject Lock { get; set; } = null!;

    public void Show(StoryBoardUIOption option, Action pressed)
    {
        Deed.Text = StoryBoardUIController.TextOrNone(option.buttonTextStringKey);
        Outcome.Text = CardText.Current.Emphasize(StoryBoardUIController.TextOrNone(option.descriptionTextStringKey));
        Outcome.Object.SetActive(Outcome.Text.Length > 0);
        Lock.SetActive(!option.buttonEnable);
        Button.Click.Add(pressed);
        if (!option.buttonEnable)
        {
            Button.Interactable = false;
            Slip.Sprite = DisabledSlip;
            Deed.Color = Outcome.Color;
        }
    }
}
