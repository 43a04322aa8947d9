namespace Dusmere.Game;

using System;
using System.Collections.Generic;
using System.Linq;

/// <summary>The card zones. A refused move changes nothing and gives no card.</summary>
public sealed partial class BattleData_Role
{
    // By ECardZone, from the hand to the exile.
    private readonly List<BattleData_Card>[] zones = [[], [], [], []];

    /// <summary>The first card is the bottom of the deck, the last one the top, which is drawn first.</summary>
    public List<BattleData_Card> cardDecks => zones[(int)ECardZone.Deck];

    public List<BattleData_Card> cardHands => zones[(int)ECardZone.Hand];

    public List<BattleData_Card> cardGraves => zones[(int)ECardZone.Grave];

    /// <summary>The exile.</summary>
    public List<BattleData_Card> cardDeserts => zones[(int)ECardZone.Exile];

    public int HandNum => cardHands.Count;

    public int DeckNum => cardDecks.Count;

    public int GraveNum => cardGraves.Count;

    public int AllCardNum => HandNum + DeckNum + GraveNum;

    public int HandElementNum => GetCardsNumByElement(cardHands, 5);

    public int HandLimit => isPlayer ? heroData.maxHandCard : dataCenter.Tables.Default.MaxCard;

    private bool IsHandFull => cardHands.Count >= HandLimit;

    public BattleData_Card? DeckToHand(BattleData_Card card)
    {
        if (IsHandFull || !cardDecks.Remove(card))
        {
            return null;
        }

        cardHands.Add(card);
        dataCenter.BattleInfo.LastDrawCard = card;
        if (dataCenter.Timings.IsAwaited(ETiming.RoleDrawCard))
        {
            dataCenter.Timings.RaiseTiming(new TimingRoleDrawCard(this, card, isTem: false));
        }

        RaiseGetHandCard(card);
        return card;
    }

    /// <summary>Moves a deck card into the hand, or into the grave when the hand is full.</summary>
    public void DeckToHandOrGrave(BattleData_Card card)
    {
        if (DeckToHand(card) is null)
        {
            DeckToGrave(card);
        }
    }

    /// <summary>
    /// For previews: how many cards come is certain and counts, but nothing may tell which one lies on top. An unknown one takes its place.
    /// </summary>
    internal void HideTopCard()
    {
        // Not even the card that makes room depends on the order of the deck.
        cardDecks.Remove(cardDecks.MinBy(static card => card.id)!);
        cardDecks.Add(BattleData_Card.CreateCard(dataCenter.Tables.UnknownCard, this));
    }

    public BattleData_Card? DeckTopToHand() => cardDecks.Count == 0 ? null : DeckToHand(cardDecks[^1]);

    public BattleData_Card? DeckTopToGrave() => cardDecks.Count == 0 ? null : DeckToGrave(cardDecks[^1]);

    public BattleData_Card? DeckToGrave(BattleData_Card card) => Move(card, cardDecks, cardGraves) ? card : null;

    public BattleData_Card? GraveToHand(BattleData_Card card)
    {
        if (IsHandFull)
        {
            return null;
        }

        if (!Move(card, cardGraves, cardHands))
        {
            Debug.LogError("卡牌不存在");
            return null;
        }

        RaiseGetHandCard(card);
        return card;
    }

    public void GraveToDeck(BattleData_Card card) => Move(card, cardGraves, cardDecks);

    public void GraveToDeckBottom(BattleData_Card card)
    {
        if (cardGraves.Remove(card))
        {
            cardDecks.Insert(0, card);
        }
    }

    /// <summary>Takes a card out of the hand. A cost that lasts while it lies there ends.</summary>
    public bool RemoveHandCard(BattleData_Card card)
    {
        if (!cardHands.Remove(card))
        {
            return false;
        }

        card.ActionCostWithLeaveBack = 0;
        return true;
    }

    /// <param name="card">Played, or dropped.</param>
    /// <param name="isOwedTurn">What <see cref="BattleData_Card.IsOwedTurn"/> says from now on: a played card is owed none.</param>
    public bool HandToGrave(BattleData_Card card, bool isOwedTurn = false)
    {
        if (!RemoveHandCard(card))
        {
            return false;
        }

        card.IsOwedTurn = isOwedTurn;
        cardGraves.Add(card);
        RaiseMissHandCard(card);
        return true;
    }

    public bool HandToDeckBottom(BattleData_Card card)
    {
        if (!RemoveHandCard(card))
        {
            return false;
        }

        cardDecks.Insert(0, card);
        RaiseMissHandCard(card);
        return true;
    }

    public void AllHandToGrave()
    {
        while (cardHands.Count > 0)
        {
            HandToGrave(cardHands[0], cardHands[0].IsOwedTurn);
        }
    }

    /// <summary>The card leaves the battle from the hand.</summary>
    public bool DeleteCard(BattleData_Card card)
    {
        if (!RemoveHandCard(card))
        {
            return false;
        }

        RaiseMissHandCard(card);
        return true;
    }

    public bool DeleteGraveCard(BattleData_Card card) => cardGraves.Remove(card);

    /// <summary>Takes a card from the other side's hand, however full the own one is.</summary>
    public bool OppoHandToHand(BattleData_Card card)
    {
        if (!oppositeRole.RemoveHandCard(card))
        {
            return false;
        }

        cardHands.Add(card);
        oppositeRole.RaiseMissHandCard(card);
        RaiseGetHandCard(card);
        return true;
    }

    public bool OppoDeckToHand(BattleData_Card card) => TakeOver(card, oppositeRole.cardDecks);

    public bool OppoGraveToHand(BattleData_Card card) => TakeOver(card, oppositeRole.cardGraves);

    /// <summary>Adds a new card on top, or anywhere below the top card. Gives the place.</summary>
    public int AddDeckCard(BattleData_Card card, bool isRandomPos)
    {
        int place = isRandomPos ? dataCenter.Random.Range(0, cardDecks.Count, isUseSeed: false) : cardDecks.Count;
        cardDecks.Insert(place, card);
        return place;
    }

    /// <summary>Adds a new card to the hand, at the end when there is no such place.</summary>
    public BattleData_Card? AddHandCard(BattleData_Card card, int index = -1)
    {
        if (IsHandFull)
        {
            return null;
        }

        cardHands.Insert(index < 0 || index >= cardHands.Count ? cardHands.Count : index, card);
        RaiseGetHandCard(card);
        return card;
    }

    /// <summary>Adds a new card to the hand, or to the grave when the hand is full. Gives the zone it went to.</summary>
    public ECardZone SafeAddHandCard(BattleData_Card card)
    {
        if (AddHandCard(card) is not null)
        {
            return ECardZone.Hand;
        }

        cardGraves.Add(card);
        return ECardZone.Grave;
    }

    public ECardZone SafeAddCard(BattleData_Card card, int pos)
    {
        switch (pos)
        {
            case 0:
                return SafeAddHandCard(card);
            case 1:
                cardDecks.Add(card);
                return ECardZone.Deck;
            default:
                cardGraves.Add(card);
                return ECardZone.Grave;
        }
    }

    public BattleData_Card AddGraveCard(BattleData_Card card)
    {
        cardGraves.Add(card);
        return card;
    }

    public void SetDeckCard(IReadOnlyCollection<BattleData_Card> cards) => Replace(cardDecks, cards);

    /// <summary>The exile then holds just this card.</summary>
    public void SetDesertCard(BattleData_Card card) => Replace(cardDeserts, [card]);

    public BattleData_Card? RandomHandCard() => dataCenter.Random.Pick(cardHands);

    /// <summary>Any deck card, of one type unless it is -1.</summary>
    public BattleData_Card? RandomDeckCard(int cardType = -1) =>
        dataCenter.Random.Pick(cardType == -1 ? cardDecks : cardDecks.FindAll(card => card.Type == cardType));

    public BattleData_Card? GetHandCard(int id) => cardHands.Find(card => card.config.id == id);

    /// <summary>The one nearest the bottom.</summary>
    public BattleData_Card? GetDeckCardCardByID(int cardid) => cardDecks.Find(card => card.config.id == cardid);

    public List<BattleData_Card> GetDeckCardCopy() => [.. cardDecks];

    public List<BattleData_Card> GetHandCardCopy() => [.. cardHands];

    public List<BattleData_Card> GetGravesCopy() => [.. cardGraves];

    /// <summary>A zone by its code: 0 the hand, 1 the deck, 2 the grave, any other all three.</summary>
    public List<BattleData_Card> GetCardsCopyByPos(int pos) => pos switch
    {
        0 => GetHandCardCopy(),
        1 => GetDeckCardCopy(),
        2 => GetGravesCopy(),
        _ => [.. cardHands, .. cardDecks, .. cardGraves],
    };

    /// <summary>Deck, hand and grave.</summary>
    public List<BattleData_Card> GetAllCard() => [.. cardDecks, .. cardHands, .. cardGraves];

    public ECardZone? ZoneOf(BattleData_Card card) =>
        cardHands.Contains(card) ? ECardZone.Hand
        : cardDecks.Contains(card) ? ECardZone.Deck
        : cardGraves.Contains(card) ? ECardZone.Grave
        : cardDeserts.Contains(card) ? ECardZone.Exile
        : null;

    public static int GetCardsNumByType(List<BattleData_Card> cards, int type) => Count(cards, card => card.Type == type);

    public static int GetCardsNumByElement(List<BattleData_Card> cards, int element) => Count(cards, card => card.IsFitElement(element));

    /// <summary>The hand cards that can be frozen now.</summary>
    public List<BattleData_Card> GetFreezableCards() => cardHands.FindAll(card => card.IsFreezable);

    public static int GetFreezeCardsNum(List<BattleData_Card> cards) => Count(cards, card => card.IsFrozen);

    public int FindCardNumByType(int type, int pos) => CountAt(pos, cards => GetCardsNumByType(cards, type));

    public int FindCardNumByElement(int element, int pos) => CountAt(pos, cards => GetCardsNumByElement(cards, element));

    public int FindFreezeCardNum(int pos) => CountAt(pos, GetFreezeCardsNum);

    public int FindAllCardNumWithType(int type) => FindCardNumByType(type, -1);

    public int FindHandCardNumByIdList(IReadOnlyCollection<int> idList) => CountIds(cardHands, idList);

    public int FindDeckCardNumByIdList(IReadOnlyCollection<int> idList) => CountIds(cardDecks, idList);

    public int FindGraveCardNumByIdList(IReadOnlyCollection<int> idList) => CountIds(cardGraves, idList);

    /// <summary>Plays a card from the hand: its effects act on the battle before this returns.</summary>
    public void PlayCard(BattleData_Card card, Action<bool>? callback = null)
    {
        bool isInHand = cardHands.Contains(card);
        callback?.Invoke(isInHand);
        if (!isInHand)
        {
            Debug.LogErrorFormat("no card data ：{0}", card.LogName());
            return;
        }

        card.eLeaveHandType = ELeaveHandType.PLAYED;
        if (isPlayer)
        {
            ArchivingManager.Instance.isExecuteAction = true;
        }

        dataCenter.Events.Raise(new BattleViewCardPlayedEvent(card, this));
        dataCenter.Events.Raise(new BattleEvent_AfterCardPlayed());
        dataCenter.Events.Raise(new BattleEventAfterBattleDataChanged(isOnlyMonsterSimulatorDamage: false));
        dataCenter.Events.Raise(new BattleEventOnBattleDataChangedDetectDeath());
        LogBattle.LogBuff(this);
    }

    private static bool Move(BattleData_Card card, List<BattleData_Card> from, List<BattleData_Card> to)
    {
        if (!from.Remove(card))
        {
            return false;
        }

        to.Add(card);
        return true;
    }

    private static void Replace(List<BattleData_Card> zone, IReadOnlyCollection<BattleData_Card> cards)
    {
        BattleData_Card[] kept = [.. cards];
        zone.Clear();
        zone.AddRange(kept);
    }

    private static int Count(List<BattleData_Card> cards, Func<BattleData_Card, bool> isCounted)
    {
        int count = 0;
        foreach (var card in cards)
        {
            count += isCounted(card) ? 1 : 0;
        }

        return count;
    }

    private static int CountIds(List<BattleData_Card> cards, IReadOnlyCollection<int> idList) =>
        Count(cards, card => idList.Contains(card.config.id));

    private int CountAt(int pos, Func<List<BattleData_Card>, int> count) => pos switch
    {
        0 => count(cardHands),
        1 => count(cardDecks),
        2 => count(cardGraves),
        _ => count(cardHands) + count(cardDecks) + count(cardGraves),
    };

    private bool TakeOver(BattleData_Card card, List<BattleData_Card> from)
    {
        if (!Move(card, from, cardHands))
        {
            return false;
        }

        RaiseGetHandCard(card);
        return true;
    }

    private void RaiseGetHandCard(BattleData_Card card) => dataCenter.Events.Raise(new BattleEventGetHandCard(this, card));

    private void RaiseMissHandCard(BattleData_Card card) => dataCenter.Events.Raise(new BattleEventMissHandCard(this, card));
}
