namespace Dusmere.Game;

using System;
using System.Collections.Generic;
using System.Linq;
using Dusmere.Engine;
using Dusmere.ProtoConfig;

/// <summary>Cards as a list that scrolls, of which one is in focus.</summary>
public sealed class DeckList : Component, IInterfaceElement
{
    private readonly List<UISlotItem> _itemList = [];

    /// <summary>Another card has come into focus.</summary>
    public event Action<int>? Focused;

    /// <summary>The hidden pattern of the lines.</summary>
    public UISlotItem SlotItem { get; set; } = null!;

    public LocalizedText Count { get; set; } = null!;

    /// <summary>0 while the list is empty.</summary>
    public int CurCardId { get; private set; }

    /// <summary>Colour by colour, equal cards side by side.</summary>
    public static IEnumerable<NewCard> ByType(IEnumerable<int> cards) =>
        Rows(cards).OrderBy(static card => card.cardType).ThenBy(static card => card.id);

    public static IEnumerable<NewCard> PrayersFirst(IEnumerable<int> cards) =>
        ByType(cards).OrderBy(static card => card.cardType != (int)CardType.Prayer);

    public static IEnumerable<NewCard> Rows(IEnumerable<int> cards) => cards.Select(ConfigureManager.Instance.GetNewCard).OfType<NewCard>();

    /// <summary>Lists the cards in this order, with the first in focus.</summary>
    public void FreshSlot(IEnumerable<NewCard> cards)
    {
        _itemList.ForEach(static slot => slot.Object.Destroy());
        _itemList.Clear();
        CurCardId = 0;
        foreach (var card in cards)
        {
            var slot = UIExtern.AddPrefabChild(SlotItem.Object.Parent!, SlotItem.Object).Get<UISlotItem>()!;
            slot.Object.Name = "Slot" + _itemList.Count;
            slot.SetInfo(card, SetCurrent);
            _itemList.Add(slot);
        }

        Count.SetTextByKey("house_card_count", _itemList.Count);
        if (_itemList.Count > 0)
        {
            SetCurrent(_itemList[0]);
        }
    }

    private void SetCurrent(UISlotItem chosen)
    {
        _itemList.ForEach(slot => slot.Select.SetActive(slot == chosen));
        CurCardId = chosen.CardId;
        Focused?.Invoke(CurCardId);
    }
}
