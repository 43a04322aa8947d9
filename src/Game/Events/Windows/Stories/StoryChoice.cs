namespace Dusmere.Game;

using System;
using Dusmere.Engine;
using Dusmere.ProtoConfig;

/// <summary>A slip in the book: what the hero does, and below it what comes of it.</summary>
public sealed class StoryChoice : Component, IInterfaceElement, IPointerEnter, IPointerExit
{
    private NewCard? card;

    public Button Button { get; set; } = null!;

    public Image Slip { get; set; } = null!;

    public Sprite DisabledSlip { get; set; } = null!;

    public Label Deed { get; set; } = null!;

    public Label Outcome { get; set; } = null!;

    /// <summary>Shown when the hero lacks what it needs.</summary>
    public SceneObject Lock { get; set; } = null!;

    /// <summary>Where the rules of a card are read that the player has only heard of.</summary>
    public UIBuffDesc CardNote { get; set; } = null!;

    /// <summary>Where that lies, so that it hides no other choice.</summary>
    public SceneObject NotePlace { get; set; } = null!;

    public void OnPointerEnter(PointerEvent pointer)
    {
        if (card is not null)
        {
            CardNote.ShowAt(NotePlace, card.PlainName(), CardText.Current.Rules(card), this);
        }
    }

    public void OnPointerExit(PointerEvent pointer) => CardNote.Hide(this);

    public void Show(StoryBoardUIOption option, Action pressed)
    {
        card = option.card == 0 ? null : ConfigureManager.Instance.GetNewCard(option.card);
        Deed.Text = StoryBoardUIController.TextOrNone(option.buttonTextStringKey);
        Outcome.Text = CardText.Current.Emphasize(StoryBoardUIController.TextOrNone(option.descriptionTextStringKey));
        if (card.PlainName() is { Length: > 0 } name)
        {
            Outcome.Text = Outcome.Text.Replace(name, CardText.Marked(name));
        }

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
