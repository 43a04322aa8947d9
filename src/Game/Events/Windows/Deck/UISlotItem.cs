namespace Dusmere.Game;

using System;
using Dusmere.Engine;
using Dusmere.ProtoConfig;

/// <summary>A card as one line of a list: cost, name and a strip of its picture, on its own colour.</summary>
public sealed class UISlotItem : Component, IInterfaceElement
{
    // By card type; curses and what else has no colour take the first.
    private static readonly string[] Colours = ["curse-light", "red", "blue", "purple", "green", "grey", "gold-dark"];

    public Button Button { get; set; } = null!;

    public Image Back { get; set; } = null!;

    public Image Picture { get; set; } = null!;

    public Image Icon { get; set; } = null!;

    public Label Cost { get; set; } = null!;

    public Label Title { get; set; } = null!;

    public Image Rarity { get; set; } = null!;

    public SceneObject Select { get; set; } = null!;

    public int CardId { get; private set; }

    public void SetInfo(NewCard card, Action<UISlotItem> pressed)
    {
        CardId = card.id;
        Back.Color = Styles.Current.Colour(Colours[card.cardType > 0 && card.cardType < Colours.Length ? card.cardType : 0]);
        Picture.Sprite = card.picture.IsHasContent() ? SpriteSets.Current.Get("CardPicture", card.picture) : null;
        Rarity.Sprite = card.GetCardLv();
        Title.Text = card.PlainName();
        Title.Color = Styles.Current.Colour(card.IsUpgradeCard() ? "sun" : "cream");
        Icon.Object.SetActive(card.costIconType != 0);
        Icon.Sprite = SpriteSets.Current.Get("CardFactions", card.costIconType == 1 ? "CostMana" : "CostAction");
        Cost.Text = $"{(card.costIconType == 1 ? card.manaCost : card.actionCost)}";
        Button.Click.Add(() => pressed(this));
    }
}
