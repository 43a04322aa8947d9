namespace Dusmere.Game;

using System;
using System.Collections.Generic;
using System.Numerics;
using Dusmere.Engine;

/// <summary>
/// A hand. The monster's is a fan of backs. The player's lies side by side, so that the rules can be read; what finds no room in
/// that row stands behind it, between the fighters. In his turn each card keeps its place: one that is played leaves a gap, which
/// a card from behind fills, or the next to come.
/// </summary>
public sealed class BattleView_HandZone : BattleView_BasicZone, IFrameHook
{
    private const float Gap = 4;

    /// <summary>How far the middle of the front row stands above the lower edge of the screen; it keeps a hint of the fan's arc.</summary>
    private const float Lift = 4;

    private readonly List<BattleView_CardEvent?> places = [];

    /// <summary>How far the neighbours of a lifted card give way, in card places.</summary>
    public float scatter { get; set; } = 0.65f;

    /// <summary>From the first card to the last, in degrees; fuller hands move closer together.</summary>
    public float m_Max_Angle { get; set; }

    public int m_CountWhenMaxAngle { get; set; } = 5;

    public float m_Radius { get; set; }

    /// <summary>The cards lie in rows, and not on the arc of a fan.</summary>
    public bool IsInRows { get; set; }

    /// <summary>Beside the front row the HUD has so much of the screen on either side.</summary>
    public float HudWidth { get; set; }

    /// <summary>Below this size the rules of a resting card are too small to read; what doesn't fit then stands behind.</summary>
    public float SmallestSize { get; set; } = 0.6f;

    public float BackSize { get; set; } = 0.56f;

    /// <summary>
    /// The room between the life bars: how wide, and its middle, since the monster's shield hangs on the near end of his.
    /// </summary>
    public float BackWidth { get; set; } = 284;

    public float BackMiddle { get; set; } = -8;

    /// <summary>How high the rows may reach, from the middle of the screen: the fighters' signs hang above the front one.</summary>
    public float FrontTop { get; set; } = -132;

    public float BackTop { get; set; } = -58;

    /// <summary>The size of a lifted card.</summary>
    public float showSize { get; set; } = 1;

    /// <summary>How far the cards bob up and down, as if they hung on threads.</summary>
    public float Sway { get; set; }

    [NotAuthored]
    public bool IsSwaying { get; set; } = true;

    public override CardLocation Location => CardLocation.Hand;

    /// <summary>Some cards stand behind the others.</summary>
    public bool HasBackRow => IsInRows && places.Count > Columns;

    protected override bool IsFaceUp => IsPlayer;

    protected override int SortingOrderStart => 100;

    /// <summary>Whether a card that goes leaves a gap.</summary>
    private bool IsKeepingPlaces { get; set; }

    private float RowWidth => Table.Width - (2 * HudWidth);

    private int Columns => Math.Min(places.Count, (int)(RowWidth / ((CardFace.Width * SmallestSize) + Gap)));

    /// <summary>Lets all cards keep their places from now on, or closes the gaps.</summary>
    public void KeepPlaces(bool isKept)
    {
        IsKeepingPlaces = isKept;
        CloseGaps();
        RefreshZone();
    }

    /// <summary>Where a card lies while none is lifted. The pointer goes by these places, so nothing slips from under it.</summary>
    public CardPose PlaceOf(int index) => PoseOf(places.IndexOf(Cards[index]), aside: 0);

    /// <summary>Upright and large, standing on the lower edge of the screen, and beside what the HUD has there.</summary>
    public CardPose LiftedPlaceOf(BattleView_CardEvent card)
    {
        float reach = Math.Max((RowWidth - (CardFace.Width * showSize)) / 2, 0);
        float middle = Math.Clamp(PlaceOf(IndexOf(card)).Position.X, -reach, reach);
        return new(new Vector2(middle, Table.Bottom + 6 + (CardFace.Height * showSize / 2)), showSize);
    }

    /// <summary>The card whose resting place lies under a point, or above it: the one in front.</summary>
    public BattleView_CardEvent? CardAt(Vector2 point)
    {
        int front = -1;
        for (int i = 0; i < Cards.Count; i++)
        {
            if (PlaceOf(i).Covers(point, reachDown: CardFace.Height, reachAside: Gap / 2) && (front < 0 || LayerOf(i) > LayerOf(front)))
            {
                front = i;
            }
        }

        return front < 0 ? null : Cards[front];
    }

    public void OnFrame()
    {
        for (int i = 0; i < Cards.Count && Sway != 0 && IsSwaying; i++)
        {
            if (!Cards[i].IsOffered)
            {
                var rest = RestOf(i);
                var sway = new Vector2(0, Sway * MathF.Sin((Time.Now * 1.7f) - i));
                Cards[i].CardTransform.SetGivedAndLogic(rest with { Position = rest.Position + sway });
            }
        }
    }

    protected override void OnTaken(BattleView_CardEvent card)
    {
        if (places.IndexOf(null) is >= 0 and var gap)
        {
            places[gap] = card;
        }
        else
        {
            places.Add(card);
        }
    }

    protected override void OnGiven(BattleView_CardEvent card)
    {
        places[places.IndexOf(card)] = null;
        CloseGaps();
    }

    // Only when all that leave together are gone: none steps forward to leave as the next.
    protected override void OnChanged()
    {
        StepForward();
        base.OnChanged();
    }

    // The rules preview the hands only now and then; a card must not arrive with the numbers of its last visit.
    protected override void OnComing(IReadOnlyList<BattleView_CardEvent> coming)
    {
        foreach (var card in coming)
        {
            var data = card.CardData;
            if (data.dataCenter is not { IsRoleDead: false } || !data.Role.cardHands.Contains(data))
            {
                continue;
            }

            if (data.dataCenter.Logic.IsStopLogic)
            {
                // Nothing can be previewed now. What only visits a choice keeps its numbers, the others have none yet.
                if (card.BasicZone != this)
                {
                    data.simulaterResult.Forget();
                }

                continue;
            }

            if (!IsPlayer)
            {
                // That tells the numbers of the whole hand.
                CardSimulationManager.SimulateTurn(data.Role);
                return;
            }

            CardSimulationManager.Simulate(data, isFilterSpecialWhenSimulator: true);
        }
    }

    protected override void RefreshZoneAfterSend(BattleView_CardEvent card, CardPose rest, float delay)
    {
        card.CardView.RefreshSpecialLight();
        base.RefreshZoneAfterSend(card, rest, delay);
    }

    protected override int LayerOf(int index)
    {
        int place = places.IndexOf(Cards[index]);
        return base.LayerOf(place) + (IsInRows && place < Columns ? places.Count : 0);
    }

    protected override CardPose RestOf(int index)
    {
        int place = places.IndexOf(Cards[index]);
        int lifted = Table.Detail.FocusCard is { } focus ? places.IndexOf(focus) : -1;
        int columns = IsInRows ? Columns : places.Count;
        if (lifted < 0 || lifted == place || columns <= 2 || Math.Max(lifted, place) >= columns)
        {
            return PoseOf(place, aside: 0);
        }

        // Those next to the lifted card give way the most.
        float span = place < lifted ? lifted : columns - lifted;
        float share = MathF.Sin((1 - (Math.Abs(lifted - place) / span)) * MathF.PI / 2);
        return PoseOf(place, aside: Math.Sign(place - lifted) * share * scatter);
    }

    private void CloseGaps()
    {
        if (!IsKeepingPlaces || places.TrueForAll(static card => card is null))
        {
            places.RemoveAll(static card => card is null);
        }
    }

    private void StepForward()
    {
        int front = Columns;
        if (!HasBackRow)
        {
            return;
        }

        int behind = FirstBehind();
        while (behind >= 0 && places.IndexOf(null, 0, front) is >= 0 and var gap)
        {
            (places[gap], places[behind]) = (places[behind], null);
            behind = FirstBehind();
        }

        if (behind < 0)
        {
            places.RemoveRange(front, places.Count - front);
        }

        int FirstBehind() => places.FindIndex(front, static card => card is not null);
    }

    private CardPose PoseOf(int place, float aside)
    {
        if (IsInRows)
        {
            return place < Columns ? FrontPose(place + aside) : BackPose(place - Columns);
        }

        float fromMiddle = place + aside - ((places.Count - 1) / 2f);
        return OnArc(Center, fromMiddle * m_Max_Angle / (Math.Max(places.Count, m_CountWhenMaxAngle) - 1), cardSize);
    }

    private CardPose OnArc(Vector2 middle, float angle, float size)
    {
        (float sin, float cos) = MathF.SinCos(float.DegreesToRadians(angle));
        return new CardPose(middle + (new Vector2(sin, cos - 1) * m_Radius), size, -angle);
    }

    private float FrontSize() =>
        Math.Min(Math.Min(cardSize, (FrontTop - Table.Bottom - Lift) / CardFace.Height), ((RowWidth / Columns) - Gap) / CardFace.Width);

    private CardPose FrontPose(float column)
    {
        float size = FrontSize();
        float aside = (column - ((Columns - 1) / 2f)) * ((CardFace.Width * size) + Gap);
        return OnArc(new Vector2(0, Table.Bottom + Lift + (CardFace.Height * size / 2)), float.RadiansToDegrees(aside / m_Radius), size);
    }

    // Name and picture look out above the front row; a higher window shows the rules, too.
    private CardPose BackPose(int column)
    {
        int count = places.Count - Columns;
        var size = new Vector2(CardFace.Width, CardFace.Height) * BackSize;
        float step = Math.Min(size.X + Gap, (BackWidth - size.X) / Math.Max(count - 1, 1));
        float top = Math.Min(BackTop, Table.Bottom + Lift + (CardFace.Height * FrontSize()) + Gap + size.Y);
        return new CardPose(new Vector2(BackMiddle + ((column - ((count - 1) / 2f)) * step), top - (size.Y / 2)), BackSize);
    }
}
