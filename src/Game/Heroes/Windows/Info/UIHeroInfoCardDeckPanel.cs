namespace Dusmere.Game;

using System.Linq;
using Dusmere.Engine;
using Dusmere.ProtoConfig;

/// <summary>Every card of the deck, by colour; a click shows one large.</summary>
public sealed class UIHeroInfoCardDeckPanel : Component, IInterfaceElement
{
    /// <summary>Each item holds a card.</summary>
    public UIContainer Cards { get; set; } = null!;

    // Filling stops while another spread is open, so it begins anew each time.
    protected override void OnEnabled() => Cards.Fresh(
        [.. PlayerData.Instance.Hero.cards.Select(ConfigureManager.Instance.GetNewCard).OfType<NewCard>()
            .OrderBy(static card => card.cardType).ThenBy(static card => card.id)],
        static (item, row, _) =>
        {
            var card = item.GetBelow<CardItem>()!;
            card.ShowCard(row);
            card.HideCardDescription();
        });
}
