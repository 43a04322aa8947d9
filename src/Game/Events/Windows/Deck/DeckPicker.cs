namespace Dusmere.Game;

using System;
using System.Collections.Generic;
using Dusmere.Engine;
using Dusmere.ProtoConfig;

/// <summary>What all windows share in which a card of the deck is picked: the list, the card in large, and one button.</summary>
public sealed class DeckPicker : Component, IInterfaceElement
{
    public DeckList List { get; set; } = null!;

    public CardItem NowCard { get; set; } = null!;

    public ActionButton BtnPick { get; set; } = null!;

    public Label Title { get; set; } = null!;

    public Image Backdrop { get; set; } = null!;

    /// <summary>All that shows the card in focus; hidden when there is none.</summary>
    public SceneObject Detail { get; set; } = null!;

    public SceneObject NoCardTip { get; set; } = null!;

    /// <summary>The keeper with his bubble; only in a house.</summary>
    public SceneObject Npc { get; set; } = null!;

    public LocalizedText TalkText { get; set; } = null!;

    public AlphaGroup Group { get; set; } = null!;

    /// <summary>The pick is being acted out, and nothing can be pressed.</summary>
    public bool IsOnclick
    {
        get => !Group.IsUsable;
        set => Group.IsUsable = !value;
    }

    /// <summary>Moves from the bare desk into a house.</summary>
    public void EnterHouse(Sprite backdrop, string? talkKey)
    {
        Backdrop.Sprite = backdrop;
        Npc.SetActive(true);
        TalkText.SetTextByKey(talkKey);
    }

    /// <param name="title">As it is shown.</param>
    /// <param name="cards">In the order of the list.</param>
    /// <param name="focused">Writes the button for a card, which is then shown already.</param>
    public void Show(string title, IEnumerable<NewCard> cards, Action<NewCard> focused)
    {
        Title.Text = title;
        List.Focused += id =>
        {
            NowCard.ShowWithLight(id);
            focused(NowCard._card!);
        };
        List.FreshSlot(cards);
        Detail.SetActive(List.CurCardId != 0);
        NoCardTip.SetActive(List.CurCardId == 0);
    }
}
