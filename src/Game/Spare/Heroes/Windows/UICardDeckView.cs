/*
 * Reads the hero's deck once at the start and shows the chosen card beside the list. Each pick
 * goes through Choose, which stores the place, shows the card and refills the grid, so that the
 * callback moves the select mark.
 */
namespace Dusmere.Game;

using System.Collections.Generic;
using System.Linq;
using Dusmere.ProtoConfig;

/// <summary>The hero's deck as a list of strips, beside the card that was picked from it.</summary>
[TemplatePath("PopWindow/UICardDeckView")]
public sealed class UICardDeckView : PopupWindow
{
    private List<NewCard> _card = [];
    private int chosen;

    public UICardDeckView() => isOpaque = false;

    public RecycledGrid SlotContainer { get; set; } = null!;

    public CardItem NowCard { get; set; } = null!;

    protected override void OnStarted()
    {
        // Ids without a card row are dropped, so a place counts in _card and not in hero.cards.
        _card = [.. PlayerData.Instance.Hero.cards.Select(ConfigureManager.Instance.GetNewCard).OfType<NewCard>()];
        SlotContainer.Picked += Choose;
        SlotContainer.Show(_card.Count, (cell, place) =>
        {
            var strip = cell.Get<UICardDeckItem>()!;
            strip.ShowItem(_card[place]);
            strip._select.SetActive(place == chosen);
        });
        Choose(0);
    }

    private void Choose(int place)
    {
        chosen = place;
        // In an empty deck place 0 is already out of range: the card is hidden and ShowCard gets
        // null.
        NowCard.Object.SetActive(place < _card.Count);
        NowCard.ShowCard(_card.ElementAtOrDefault(place));
        SlotContainer.Refill();
    }
}
