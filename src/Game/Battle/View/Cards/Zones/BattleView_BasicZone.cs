namespace Dusmere.Game;

using System;
using System.Collections.Generic;
using System.Linq;
using System.Numerics;
using Dusmere.Engine;

/// <summary>
/// A place on the table at which cards of one side lie. A card belongs to exactly one zone, and changes it only by
/// <see cref="MoveToThis(IReadOnlyList{BattleView_CardEvent})"/>; each kind of zone says where its cards rest and how they arrive.
/// </summary>
public abstract partial class BattleView_BasicZone : Component, IInterfaceElement
{
    /// <summary>However many cards come together, the last one sets out after so many seconds at battle speed 1.</summary>
    private const float LongestStagger = 0.6f;

    /// <summary>A flight ends slowly: after this share of its time the card is as good as there, and the next thing may come.</summary>
    private const float Arrived = 0.7f;

    private readonly List<BattleView_CardEvent> cards = [];

    /// <summary>Seconds of a flight here at battle speed 1.</summary>
    public float animTime { get; set; } = 0.5f;

    /// <summary>Seconds from one card to the next when several come together, at battle speed 1.</summary>
    public float delayForMutilCards { get; set; }

    /// <summary>Seconds for which a card is shown here to be read, whatever the speed.</summary>
    public float showDetailTime { get; set; }

    public float cardSize { get; set; } = 1;

    /// <summary>How high a flight here arches.</summary>
    public float Bend { get; set; }

    public abstract CardLocation Location { get; }

    public BattleView_RoleZones Owner { get; internal set; } = null!;

    public bool IsPlayer => Owner.IsPlayer;

    /// <summary>In the order in which they came.</summary>
    public IReadOnlyList<BattleView_CardEvent> Cards => cards;

    public float AnimTime => animTime / Table.BattleSpeed;

    public Vector2 Center => new(Object.LocalPosition.X, Object.LocalPosition.Y);

    protected GamePlayerManager Table => Owner.Table;

    protected virtual bool IsFaceUp => true;

    /// <summary>The drawing layer of the first card.</summary>
    protected abstract int SortingOrderStart { get; }

    /// <summary>A copy, which stays as it is while the cards move on.</summary>
    public BattleView_CardEvent[] GetCardsArray() => [.. cards];

    /// <summary>The first card of a row of the table of cards.</summary>
    public BattleView_CardEvent? GetCardByID(int id) => cards.Find(card => card.CardData.config.id == id);

    /// <summary>Seconds between one card and the next when so many come together.</summary>
    public float StaggerOf(int count) => Math.Min(delayForMutilCards, LongestStagger / count) / Table.BattleSpeed;

    public float MoveToThis(BattleView_CardEvent card) => MoveToThis([card]);

    /// <summary>Takes cards from wherever they are and lets them fly here. Gives the seconds until the last is as good as there.</summary>
    public float MoveToThis(IReadOnlyList<BattleView_CardEvent> moving)
    {
        if (moving.Count == 0)
        {
            return 0;
        }

        OnComing(moving);

        // The zones that they leave close their gaps only when all are gone: a card that burns must not be moved up first.
        List<BattleView_BasicZone?> left = [.. moving.Select(card => card.BasicZone).Distinct()];
        foreach (var card in moving)
        {
            DealCardsWhenSend(card);
        }

        left.ForEach(zone => zone?.OnChanged());

        float stagger = StaggerOf(moving.Count);
        for (int i = 0; i < moving.Count; i++)
        {
            RefreshZoneAfterSend(moving[i], RestOf(cards.IndexOf(moving[i])), i * stagger);
        }

        OnChanged();
        return (AnimTime * Arrived) + ((moving.Count - 1) * stagger);
    }

    /// <summary>Lets all cards glide to their places.</summary>
    public void RefreshZone()
    {
        for (int i = 0; i < cards.Count; i++)
        {
            if (!cards[i].IsOffered)
            {
                cards[i].Layer = LayerOf(i);
                cards[i].CardTransform.SetGivedAndLogic(RestOf(i));
            }
        }

        Table.Creator.NoteOrderChange();
    }

    /// <summary>Lays a new card here as if it had always been.</summary>
    public void Put(BattleView_CardEvent card)
    {
        DealCardsWhenSend(card);
        card.CardTransform.Place(RestOf(cards.IndexOf(card)), IsFaceUp);
        OnChanged();
    }

    protected int IndexOf(BattleView_CardEvent? card) => card is null ? -1 : cards.IndexOf(card);

    protected virtual int LayerOf(int index) => SortingOrderStart + index;

    protected virtual CardPose RestOf(int index) => new(Center, cardSize);

    /// <summary>Starts the flight of a card that belongs here now.</summary>
    protected virtual void RefreshZoneAfterSend(BattleView_CardEvent card, CardPose rest, float delay) => Fly(card, rest, delay);

    protected void Fly(BattleView_CardEvent card, CardPose rest, float delay, Action? onArrived = null)
    {
        card.Object.SetActive(true);
        card.CardTransform.TweenToGived(rest, AnimTime, Bend, delay, onArrived);
        if (IsFaceUp)
        {
            card.CardTransform.TurnToFace();
        }
        else
        {
            card.CardTransform.TurnToBack();
        }
    }

    /// <summary>Cards are about to come together, and still belong to the zone that they leave; to none when they are new.</summary>
    protected virtual void OnComing(IReadOnlyList<BattleView_CardEvent> coming)
    {
    }

    /// <summary>Cards came or went.</summary>
    protected virtual void OnChanged() => RefreshZone();

    protected void RemoveCard(BattleView_CardEvent card)
    {
        cards.Remove(card);
        OnGiven(card);
    }

    /// <summary>A card belongs here from now on.</summary>
    protected virtual void OnTaken(BattleView_CardEvent card)
    {
    }

    /// <summary>A card belongs here no more.</summary>
    protected virtual void OnGiven(BattleView_CardEvent card)
    {
    }

    private void DealCardsWhenSend(BattleView_CardEvent card)
    {
        Table.Detail.PutBack(card);
        if (card.BasicZone is null)
        {
            // A new card pops up from the page.
            card.CardTransform.Place(new CardPose(Owner._Create.Center, 0.01f), isFaceUp: true);
        }

        if (card.BasicZone != this)
        {
            card.BasicZone?.RemoveCard(card);
            card.BasicZone = this;
            cards.Add(card);
            OnTaken(card);
        }

        card.IsOffered = false;
        card.Selected = false;
        if (!IsFaceUp)
        {
            card.CardView.Plan.Object.SetActive(Location == CardLocation.Hand);
        }
    }
}
