namespace Dusmere.Game;

using System;
using System.Collections.Generic;
using System.Linq;
using System.Numerics;
using Dusmere.Engine;

/// <summary>
/// The row in which the player chooses cards. They only visit it, and still belong to their zones. A long row piles up
/// at both ends, and is moved by dragging, by the wheel or by a tap on a pile.
/// </summary>
public sealed partial class BattleView_SelectZone : CardArea, IFrameHook, IPointerDown, IPointerUp, IPointerHold, IPointerWheel
{
    private const int SortingOrderStart = 1000;

    /// <summary>How far a chosen card stands above the others.</summary>
    private const float Raise = 16;

    private readonly List<BattleView_CardEvent> showing = [];
    private readonly List<BattleView_CardEvent> chosen = [];
    private Action<IReadOnlyCollection<BattleData_Card>?>? answer;
    private int needSelectCount;
    private float dragPos;
    private float pressDragPos;
    private Vector2 pressPlace;
    private float pressTime;
    private bool isDragingPanel;
    private BattleView_CardEvent? hovered;

    public GamePlayerManager Table { get; set; } = null!;

    /// <summary>What the row lies on; a hole in that is a hole in the row.</summary>
    public Stencil Sheet { get; set; } = null!;

    /// <summary>So many cards of a long row lie side by side.</summary>
    public int centerCardNum { get; set; } = 5;

    public float disBetweenCards { get; set; } = 182;

    public float cardSize { get; set; } = 0.84f;

    public float cardGroupPosY { get; set; } = 84;

    /// <summary>How far a full row moves aside for the hero's board.</summary>
    public float roomForBoard { get; set; } = 86;

    /// <summary>The size of the card under the pointer.</summary>
    public float showSize { get; set; } = 0.92f;

    /// <summary>Seconds of the flight into the row.</summary>
    public float AnimalDuration { get; set; } = 0.4f;

    /// <summary>A longer press looks at a card, and doesn't choose it.</summary>
    public float timeClick { get; set; } = 0.5f;

    /// <summary>The way from which a press is a swipe.</summary>
    public float disClick { get; set; } = 20;

    public bool IsOpen => answer is not null;

    /// <summary>What has asked for the latest choice.</summary>
    public StrikeCommandSelectCardBreakFlow? Request { get; private set; }

    public IReadOnlyList<BattleView_CardEvent> ShowingCardList => showing;

    /// <summary>Enough cards are chosen to confirm.</summary>
    public bool IsValid => Request is { IsRefusable: true }
        || (needSelectCount == int.MaxValue ? chosen.Count > 0 : chosen.Count == needSelectCount);

    /// <summary>How far the row can be moved either way, in cards.</summary>
    private float Slack => showing.Count - SideBySide;

    private int SideBySide => Math.Min(showing.Count, centerCardNum);

    private float Middle => SideBySide == centerCardNum && BattleUINew.Instance is { HasJobFeature: true } ? roomForBoard : 0;

    /// <summary>Chooses a card or takes it back. One more than is asked for drops the earliest.</summary>
    public void OnChooseCard(BattleData_Card data)
    {
        if (!IsOpen || showing.Find(card => card.CardData == data) is not { } card)
        {
            return;
        }

        card.Selected = !chosen.Remove(card);
        if (card.Selected)
        {
            chosen.Add(card);
        }

        if (chosen.Count > needSelectCount)
        {
            chosen[0].Selected = false;
            chosen.RemoveAt(0);
        }

        AudioManager.Shot(card.Selected ? "DragCard" : "DropCard");
        EventCenter.instance.Raise(new BattleEventSetSelectPanelBtn(IsValid, chosen.Count));
    }

    /// <summary>Confirms the choice.</summary>
    public void Close()
    {
        if (IsValid)
        {
            ResumeRoutines();
            End(chosen.ConvertAll(card => card.CardData));
        }
    }

    partial void ResumeRoutines();

    // Between and beside the cards, too, the row can be dragged.
    public override bool IsHit(Vector2 local) =>
        Sheet.IsHit(local) && MathF.Abs(local.Y - cardGroupPosY) < CardFace.Height * 0.55f;

    public void OnPointerDown(PointerEvent pointer) =>
        (pressPlace, pressTime, pressDragPos, isDragingPanel) = (PointerPlace, Time.Now, dragPos, false);

    public void OnPointerHold(PointerEvent pointer)
    {
        isDragingPanel |= Slack > 0 && Vector2.Distance(PointerPlace, pressPlace) >= disClick;
        if (isDragingPanel)
        {
            dragPos = Math.Clamp(pressDragPos - ((PointerPlace.X - pressPlace.X) / disBetweenCards), 0, Slack);
        }
    }

    public void OnPointerUp(PointerEvent pointer)
    {
        if (!isDragingPanel && !pointer.IsCancelled && Time.Now - pressTime < timeClick
            && CardAt(PointerPlace) is { } card && card == CardAt(pressPlace))
        {
            float beyond = Overflow(showing.IndexOf(card));
            if (beyond == 0)
            {
                OnChooseCard(card.CardData);
            }
            else
            {
                dragPos += Math.Sign(beyond) * (centerCardNum - 1);
            }
        }

        isDragingPanel = false;
        dragPos = Math.Clamp(MathF.Round(dragPos), 0, Slack);
    }

    public void OnPointerWheel(PointerEvent pointer) => dragPos = Math.Clamp(MathF.Round(dragPos) - Math.Sign(pointer.Wheel), 0, Slack);

    public void OnFrame()
    {
        for (int i = 0; i < showing.Count && IsOpen; i++)
        {
            var place = PlaceOf(i);
            float beyond = Overflow(i);
            SetLayer(showing[i], SortingOrderStart - (int)MathF.Ceiling(MathF.Abs(beyond)));
            showing[i].CardTransform.SetGivedAndLogic(place);
            PutMarker("Offer", i, place.Position + new Vector2(Math.Sign(beyond) * place.Size.X * 0.45f, 0));
        }

        Hover(IsOpen && IsUnderPointer && !isDragingPanel ? CardAt(PointerPlace) : null);
    }

    /// <summary>Offers cards. The answer is the chosen ones, or none when the battle has ended meanwhile.</summary>
    internal void Open(
        StrikeCommandSelectCardBreakFlow command,
        List<BattleView_CardEvent> offered,
        Action<IReadOnlyCollection<BattleData_Card>?> onAnswer)
    {
        Table.Detail.MoveFocusCardGoBack();
        Table.PauseCardZoneAnim();
        showing.Clear();
        showing.AddRange(offered);
        chosen.Clear();
        (Request, needSelectCount, dragPos) = (command, command.NeedSelectNum, (int)Slack / 2);
        foreach ((int i, var card) in showing.Index())
        {
            card.IsOffered = true;
            card.Object.SetActive(true);
            card.CardTransform.TweenToGived(PlaceOf(i), AnimalDuration, delay: Math.Min(i, centerCardNum) * 0.03f);
            card.CardTransform.TurnToFace();
        }

        Table.Creator.NoteOrderChange();
        HideMarkersFrom(showing.Count);
        AudioManager.Shot("choupaizu");
        EventCenter.instance.Raise(new BattleEventSetSelectPanel(isShow: true, command.GetDesc(), needSelectCount, command.IsForMonster));
        EventCenter.instance.Raise(new BattleEventSetSelectPanelBtn(IsValid, chosen.Count));
        answer = onAnswer;

        // It begins with what would have been taken without asking: whoever just confirms gets what he played the card for.
        if (command.IsRefusable)
        {
            showing.ForEach(card => OnChooseCard(card.CardData));
        }
    }

    internal void Abandon()
    {
        End(null);
        SendBackRest();
    }

    /// <summary>Cards that the choice has sent nowhere return to their zones.</summary>
    internal float SendBackRest()
    {
        showing.FindAll(card => card.IsOffered).ForEach(card => card.BasicZone?.MoveToThis(card));
        showing.Clear();
        return 0;
    }

    protected override BattleView_CardEvent? CardAt(Vector2 point)
    {
        BattleView_CardEvent? front = null;
        for (int i = 0; i < showing.Count; i++)
        {
            if (PlaceOf(i).Covers(point, showing[i].Selected ? Raise : 0) && (front is null || showing[i].Layer > front.Layer))
            {
                front = showing[i];
            }
        }

        return front;
    }

    private void End(IReadOnlyCollection<BattleData_Card>? cards)
    {
        if (answer is { } onAnswer)
        {
            answer = null;
            Table.StartCardZonesAnim();
            Hover(null);
            EventCenter.instance.Raise(new BattleEventSetSelectPanel(isShow: false));
            onAnswer(cards);
        }
    }

    /// <summary>How many places a card lies from the middle of the row.</summary>
    private float SlotOf(int index) => index - dragPos - ((SideBySide - 1) / 2f);

    /// <summary>How many places a card lies beyond those that lie side by side; below 0 on the left.</summary>
    private float Overflow(int index)
    {
        float half = (SideBySide - 1) / 2f;
        return SlotOf(index) - Math.Clamp(SlotOf(index), -half, half);
    }

    // Each card of a pile is a fifth smaller than the one before, and peeps out a little less.
    private CardPose PlaceOf(int index)
    {
        float beyond = Overflow(index);
        float size = MathF.Max(MathF.Pow(0.8f, MathF.Abs(beyond)), 0.4f);
        float slot = SlotOf(index) - beyond + (Math.Sign(beyond) * 0.45f * (1 - MathF.Pow(0.58f, MathF.Abs(beyond))));
        float height = cardGroupPosY + (showing[index].Selected ? Raise : 0);
        return new CardPose(new Vector2(Middle + (slot * disBetweenCards), height), cardSize * size);
    }

    private void SetLayer(BattleView_CardEvent card, int layer)
    {
        if (card.Layer != layer)
        {
            card.Layer = layer;
            Table.Creator.NoteOrderChange();
        }
    }

    private void Hover(BattleView_CardEvent? card)
    {
        int index = card is { CardTransform.IsTweening: false } ? showing.IndexOf(card) : -1;
        if (index >= 0 && Overflow(index) == 0)
        {
            hovered = showing[index];
            Table.Detail.Show(hovered, PlaceOf(index) with { Scale = showSize }, isExplained: true);
        }
        else if (hovered is not null)
        {
            Table.Detail.PutBack(hovered);
            hovered = null;
        }
    }
}
