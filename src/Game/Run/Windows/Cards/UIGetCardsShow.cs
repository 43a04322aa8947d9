/*
 * Lays out the notice's cards, one container item for each, with the descriptions hidden; this
 * class itself handles no answer.
 */
namespace Dusmere.Game;

/// <summary>Several cards that have come into the deck.</summary>
[TemplatePath("PopWindow/UIGetCardsShow")]
public sealed class UIGetCardsShow : ShowcaseWindow<CardsGainNotice>
{
    public UIContainer Cards { get; set; } = null!;

    protected override void Show() => Cards.Fresh(Prompt.Cards, static (item, card, _) =>
    {
        var shown = item.Get<CardItem>()!;
        shown.ShowCard(card);
        shown.HideCardDescription();
    });
}
