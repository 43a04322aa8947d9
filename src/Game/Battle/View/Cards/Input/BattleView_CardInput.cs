namespace Dusmere.Game;

using System;
using System.Numerics;
using Dusmere.Engine;
using Dusmere.Guide;

/// <summary>
/// The player's hand on his cards: the one under the pointer is lifted and previewed, a pressed one follows the pointer, and
/// one let go high enough is played. Every frame decides anew from the pointer and the battle, so no gesture can get stuck.
/// </summary>
public sealed class BattleView_CardInput : CardArea, IFrameHook, IPointerDown, IPointerUp
{
    /// <summary>Units of the table in one of the heights of <see cref="BattleConfig"/>.</summary>
    private const float PlayUnit = 30;
    private const float DragUnit = 6;
    private const float DraggedSize = 0.8f;
    private const float LaneOfLifted = 40;

    private readonly EventSubscriptions listening = new(EventCenter.instance);
    private BattleDataCenter? battle;
    private BattleView_CardEvent? pressed;
    private Vector2 pressPlace;
    private Vector2 grip;
    private Vector2? restingAt;
    private int shownInMiddle;
    private bool isMasked;
    private bool isGuideStopCardEvent;
    private bool isCanDragCardByGuide = true;
    private bool isPreviewShown;

    public BattleViewManager_Cards Director { get; set; } = null!;

    /// <summary>The card that is lifted or dragged.</summary>
    public BattleView_CardEvent? EnterCardEvt { get; private set; }

    public BattleView_CardEvent? DragCardEvt { get; private set; }

    /// <summary>Where the lifted card stands; none while there is none, or it is dragged.</summary>
    public CardPose? LiftedPlace => EnterCardEvt is { } card && DragCardEvt is null ? Hand.LiftedPlaceOf(card) : null;

    /// <summary>A panel lies over the battle.</summary>
    [NotAuthored]
    public bool IsCovered { get; set; }

    public bool IsBlocked => IsCovered || isMasked;

    private BattleView_HandZone Hand => Director.Table.PlayerZone._Hand;

    private BattleView_CardDetail Detail => Director.Table.Detail;

    /// <summary>Cards may be read in the monster's turn, too.</summary>
    private bool CanLook => battle is { BattleInfo.state: not BattleState.BattleEnd } && !IsCovered && !isGuideStopCardEvent
        && (!Director.Choice.IsOpen || UISelectPanel.isLookBattle);

    private bool IsHighEnough => PointerPlace.Y - pressPlace.Y > BattleConfig.Instance.heightPlayCard * PlayUnit;

    public void OnPointerDown(PointerEvent pointer)
    {
        pressPlace = PointerPlace;
        pressed = CardAt(pressPlace);
        restingAt = null;
        Focus(pressed);
        if (Director.WhatStops() is { } reason)
        {
            LogBattle.LogStep(reason);
        }
    }

    public void OnPointerUp(PointerEvent pointer)
    {
        var dragged = DragCardEvt;
        bool isMeant = !pointer.IsCancelled && IsHighEnough && Object.GetOrAddRect().Contains(PointerPlace);
        LetGo();
        if (dragged is not null && isMeant)
        {
            // A refusal speaks for itself.
            Director.PlayCard(dragged.CardData);
        }
        else if (dragged is not null)
        {
            AudioManager.Shot("DropCard");
        }
    }

    public void OnFrame()
    {
        var input = Input.Current;
        bool isLost = pressed is not null && (!CanLook || !IsInReach(pressed) || !input.Pointer.IsPressed || input.IsSecondaryHeld);
        if (isLost || (DragCardEvt is not null && !(Director.IsCardCanOpera && isCanDragCardByGuide)))
        {
            LetGo();
        }

        if (pressed is null)
        {
            Focus(IsPointerAwake() && IsUnderPointer && !input.Pointer.IsPressed ? CardAt(PointerPlace) : null);
        }
        else if (DragCardEvt is null && isCanDragCardByGuide && Director is { IsCardCanOpera: true, IsPlayerDrawingAnim: false }
            && Vector2.Distance(PointerPlace, pressPlace) > BattleConfig.Instance.heightDragCard * DragUnit)
        {
            BeginDrag(pressed);
        }

        if (DragCardEvt is { } dragged)
        {
            Follow(dragged);
        }
        else if (EnterCardEvt is { } lifted)
        {
            Detail.Show(lifted, Hand.LiftedPlaceOf(lifted), isExplained: true);
        }

        PutMarkers();
    }

    internal void Init(BattleDataCenter joined)
    {
        battle = joined;
        listening.Add<BattleEventMaskUI>(e => isMasked = e.IsMask);
        listening.Add<GuideStopCardEvent>(e => isGuideStopCardEvent = e.IsStop);
        listening.Add<GuideEventNotifyDragCardEnable>(e => isCanDragCardByGuide = e.IsCanDragCard);
    }

    internal void Release()
    {
        listening.RemoveAll();
        battle = null;
    }

    /// <summary>The rules have tried a card anew: if it is the lifted one, what it promises has changed.</summary>
    internal void OnPreviewed(BattleView_CardEvent card)
    {
        if (card == EnterCardEvt)
        {
            ShowPreview(card.CardData);
        }
    }

    protected override BattleView_CardEvent? CardAt(Vector2 point)
    {
        if (!CanLook)
        {
            return null;
        }

        var resting = Hand.CardAt(point);

        // The lifted card keeps the pointer above the hand, and on its way up across the other row.
        if (EnterCardEvt is { } lifted && IsInReach(lifted) && LiftedPlace is { } place && place.Covers(point)
            && (resting is null || (Hand.HasBackRow && MathF.Abs(point.X - place.Position.X) < LaneOfLifted)))
        {
            return lifted;
        }

        return resting is not null && IsInReach(resting) ? resting : null;
    }

    private static bool IsInReach(BattleView_CardEvent card) =>
        card is { IsInPlayerHand: true, IsOffered: false, CardTransform.IsTweening: false };

    /// <summary>
    /// A lifted card would hide what is shown in the middle of the table. So whenever something comes there, or a choice
    /// ends, a pointer that merely rests on the hand lifts nothing until it is moved.
    /// </summary>
    private bool IsPointerAwake()
    {
        var table = Director.Table;
        int shown = table.EnemyZone._DisPlay.Cards.Count + table.EnemyZone._Create.Cards.Count + table.PlayerZone._Create.Cards.Count;
        var place = Input.Current.Pointer.Position;
        if (shown > shownInMiddle || !CanLook)
        {
            restingAt = place;
        }
        else if (restingAt is { } rest && Vector2.Distance(rest, place) > DragUnit)
        {
            restingAt = null;
        }

        shownInMiddle = shown;
        return restingAt is null;
    }

    private void Focus(BattleView_CardEvent? card)
    {
        if (card == EnterCardEvt)
        {
            return;
        }

        if (EnterCardEvt is { } before)
        {
            Detail.PutBack(before);
        }

        EnterCardEvt = card;
        if (card is not null)
        {
            AudioManager.Shot("TapCard");
            if (Director.IsCardCanOpera)
            {
                CardSimulationManager.Simulate(card.CardData, isFilterSpecialWhenSimulator: true);
                card.CardView.RefreshSpecialLight();
            }
        }

        ShowPreview(card?.CardData);
        EventCenter.instance.Raise(new GuideEventShowCardDetail(isShow: card is not null));
    }

    /// <summary>The monster's bars show what the card would leave of them.</summary>
    private void ShowPreview(BattleData_Card? card)
    {
        if (card is not null && card.Result.IsCanPlay() && Director.IsCardCanOpera)
        {
            isPreviewShown = true;
            EventCenter.instance.Raise(new BattleEventDragCardTip(card.simulaterResult));
            EventCenter.instance.Raise(new BattleEventTipCardSimulatorResult(card.simulaterResult));
        }
        else if (isPreviewShown)
        {
            isPreviewShown = false;
            EventCenter.instance.Raise(new BattleEventDragCardTip(mouseDown: false));
        }
    }

    private void BeginDrag(BattleView_CardEvent card)
    {
        DragCardEvt = card;
        var lifted = Hand.LiftedPlaceOf(card);
        grip = (lifted.Position - pressPlace) * (DraggedSize / lifted.Scale);
        AudioManager.Shot("DragCard");
        ShowPreview(card.CardData);
    }

    // The card hangs from the point at which it was taken, and swings behind it.
    private void Follow(BattleView_CardEvent card)
    {
        var place = PointerPlace + grip;
        float swing = Math.Clamp((card.CardTransform.Pose.Position.X - place.X) * 0.35f, -16, 16);
        if (IsHighEnough && !card.CardView.IsArmed)
        {
            AudioManager.Shot("PreyFrame");
        }

        card.CardView.IsArmed = IsHighEnough;
        Detail.Show(card, new CardPose(place, DraggedSize, swing), isExplained: false);
    }

    private void LetGo()
    {
        pressed = null;
        DragCardEvt = null;
        Focus(null);
    }

    private void PutMarkers()
    {
        int count = Hand.Cards.Count;
        for (int i = 0; i < count; i++)
        {
            var place = Hand.PlaceOf(i);
            PutMarker("Slot", i, place.Position + (place.Size * new Vector2(0, 0.25f)));
        }

        HideMarkersFrom(count);
    }
}
