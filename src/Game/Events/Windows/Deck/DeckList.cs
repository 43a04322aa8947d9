namespace Dusmere.Game;

using System;
using System.Collections.Generic;
using System.Linq;
using Dusmere.Engine;
using Dusmere.ProtoConfig;

/// <summary>Cards as a list that scrolls, of which one is in focus.</summary>
public sealed class DeckList : Component, IInterfaceElement
{
    private readonly List<UISlotItem> slots = [];

    /// <summary>Another card has come into focus.</summary>
    public event Action<int>? Focused;

    /// <summary>The hidden pattern of the lines.</summary>
    public UISlotItem SlotItem { get; set; } = null!;

    public LocalizedText Count { get; set; } = null!;

    /// <summary>0 while the list is empty.</summary>
    public int CurCardId { get; private set; }

    /// <summary>Colour by colour, equal cards side by side.</summary>
    public static IEnumerable<NewCard> ByType(IEnumerable<int> cards) => Rows(cards).OrderBy(static card => card.cardType).ThenBy(static card => card.id);

    public static IEnumerable<NewCard> PrayersFirst(IEnumerable<int> cards) => ByType(cards).OrderBy(static card => card.cardType != (int)CardType.Prayer);

    public static IEnumerable<NewCard> Rows(IEnumerable<int> cards) => cards.Select(ConfigureManager.Instance.GetNewCard).OfType<NewCard>();

    /// <summary>Lists the cards in this order, with the first in focus.</summary>
    public void FreshSlot(IEnumerable<NewCard> cards)
    {
        slots.ForEach(static slot => slot.Object.Destroy());
        slots.Clear();
        CurCardId = 0;
        foreach (NewCard card in cards)
        {
            var slot = UIExtern.AddPrefabChild(SlotItem.Object.Parent!, SlotItem.Object).Get<UISlotItem>()!;
            slot.Object.Name = "Slot" + slots.Count;
            slot.SetInfo(card, SetCurrent);
            slots.Add(slot);
        }

        Count.SetTextByKey("house_card_count", slots.Count);
        if (slots.Count > 0)
        {
            SetCurrent(slots[0]);
        }
    }

    private void SetCurrent(UISlotItem chosen)
    {
        slots.ForEach(slot => slot.Select.SetActive(slot == chosen));
        CurCardId = chosen.CardId;
        Focused?.Invoke(CurCardId);
    }
}
