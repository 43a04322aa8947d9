namespace Dusmere.Game;

using System;
using Dusmere.Engine;

/// <summary>A slip in the book: what the hero does, and below it what comes of it.</summary>
public sealed class StoryChoice : Component, IInterfaceElement, IPointerEnter, IPointerExit
{
    private string noteTitle = "";
    private string note = "";

    public Button Button { get; set; } = null!;

    public Image Slip { get; set; } = null!;

    public Sprite DisabledSlip { get; set; } = null!;

    public Label Deed { get; set; } = null!;

    public Label Outcome { get; set; } = null!;

    /// <summary>Shown when the hero lacks what it needs.</summary>
    public SceneObject Lock { get; set; } = null!;

    /// <summary>Where the rules of a card are read that the player has only heard of, and what rule words mean.</summary>
    public UIBuffDesc Note { get; set; } = null!;

    /// <summary>Where that lies, so that it hides no other choice.</summary>
    public SceneObject NotePlace { get; set; } = null!;

    public void OnPointerEnter(PointerEvent pointer)
    {
        if (note.Length > 0)
        {
            Note.ShowAt(NotePlace, noteTitle, note, this);
        }
    }

    public void OnPointerExit(PointerEvent pointer) => Note.Hide(this);

    public void Show(StoryBoardUIOption option, Action pressed)
    {
        string outcome = StoryBoardUIController.TextOrNone(option.descriptionTextStringKey);
        if (StoryBoardUIController.TextOrNone(option.remarkTextStringKey) is { Length: > 0 } remark)
        {
            outcome = $"{outcome}\n{remark}";
        }

        Deed.Text = StoryBoardUIController.TextOrNone(option.buttonTextStringKey);
        Outcome.Text = CardText.Current.Emphasize(outcome);
        if (option.card != 0 && ConfigureManager.Instance.GetNewCard(option.card) is { } card)
        {
            (noteTitle, note) = (card.PlainName(), CardText.Current.Rules(card));
            Outcome.Text = Outcome.Text.Replace(noteTitle, CardText.Marked(noteTitle));
        }
        else
        {
            note = CardText.Current.Explain(outcome);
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
