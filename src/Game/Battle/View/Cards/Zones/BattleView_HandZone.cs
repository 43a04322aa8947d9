namespace Dusmere.Game;

using System;
using System.Numerics;
using Dusmere.Engine;

/// <summary>
/// A hand: a fan on an arc. The player's opens around the card that he looks at; the monster's shows its backs. A crowded one
/// stands in two rows, so that every card keeps its cost, its name and its picture in sight.
/// </summary>
public sealed class BattleView_HandZone : BattleView_BasicZone, IFrameHook
{
    private const float RowGap = 4;

    // The two rows keep a hint of the fan's arc.
    private const float RowSag = 0.00007f;
    private const float RowLean = 0.5f;

    /// <summary>How far the neighbours of a lifted card give way, in card places.</summary>
    public float scatter { get; set; } = 0.65f;

    /// <summary>From the first card to the last, in degrees; fuller hands move closer together.</summary>
    public float m_Max_Angle { get; set; }

    public int m_CountWhenMaxAngle { get; set; } = 5;

    /// <summary>From so many cards on, every second one steps down into a row in front.</summary>
    public int CountWhenCrowded { get; set; } = int.MaxValue;

    public float CrowdedSize { get; set; } = 0.59f;

    /// <summary>The heights of the back row and the front row, from that of the fan.</summary>
    public Vector2 RowHeights { get; set; } = new(11, -81);

    public float m_Radius { get; set; }

    /// <summary>The size of a lifted card.</summary>
    public float showSize { get; set; } = 1;

    /// <summary>How far the cards bob up and down, as if they hung on threads.</summary>
    public float Sway { get; set; }

    [NotAuthored]
    public bool IsSwaying { get; set; } = true;

    public override CardLocation Location => CardLocation.Hand;

    public bool IsCrowded => Cards.Count >= CountWhenCrowded;

    protected override bool IsFaceUp => IsPlayer;

    protected override int SortingOrderStart => 100;

    /// <summary>Where a card of the fan lies while none is lifted. The pointer goes by these places, so nothing slips from under it.</summary>
    public CardPose PlaceOf(int index, float aside = 0)
    {
        float fromMiddle = index + aside - ((Cards.Count - 1) / 2f);
        if (IsCrowded)
        {
            float x = fromMiddle * ((CardFace.Width * CrowdedSize) + RowGap) / 2;
            return new CardPose(Center + new Vector2(x, RowHeights[index % 2] - (x * x * RowSag)), CrowdedSize, -fromMiddle * RowLean);
        }

        float angle = fromMiddle * m_Max_Angle / (Math.Max(Cards.Count, m_CountWhenMaxAngle) - 1);
        (float sin, float cos) = MathF.SinCos(float.DegreesToRadians(angle));
        return new CardPose(Center + (new Vector2(sin, cos - 1) * m_Radius), cardSize, -angle);
    }

    /// <summary>Upright and large, standing on the lower edge of the screen.</summary>
    public CardPose LiftedPlaceOf(BattleView_CardEvent card) =>
        new(new Vector2(PlaceOf(IndexOf(card)).Position.X, Table.Bottom + 6 + (CardFace.Height * showSize / 2)), showSize);

    /// <summary>The card whose resting place lies under a point, or above it: the one in front.</summary>
    public BattleView_CardEvent? CardAt(Vector2 point)
    {
        int front = -1;
        for (int i = 0; i < Cards.Count; i++)
        {
            if (PlaceOf(i).Covers(point, reachDown: CardFace.Height) && (front < 0 || LayerOf(i) > LayerOf(front)))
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
                Cards[i].CardTransform.SetGivedAndLogic(rest with { Position = rest.Position + new Vector2(0, Sway * MathF.Sin((Time.Now * 1.7f) - i)) });
            }
        }
    }

    // The rules preview the hands only now and then; a card must not arrive with the numbers of its last visit.
    protected override void RefreshZoneAfterSend(BattleView_CardEvent card, CardPose rest, float delay)
    {
        var data = card.CardData;
        if (data.dataCenter is { Logic.IsStopLogic: false, IsRoleDead: false } && data.Role.cardHands.Contains(data))
        {
            CardSimulationManager.Simulate(data, isFilterSpecialWhenSimulator: true, isInItsTurn: !data.Role.isPlayer);
        }

        card.CardView.RefreshSpecialLight();
        base.RefreshZoneAfterSend(card, rest, delay);
    }

    protected override int LayerOf(int index) => base.LayerOf(index) + (IsCrowded ? index % 2 * Cards.Count : 0);

    protected override CardPose RestOf(int index)
    {
        int lifted = IndexOf(Table.Detail.FocusCard);
        if (lifted < 0 || lifted == index || Cards.Count <= 2)
        {
            return PlaceOf(index);
        }

        // Those next to the lifted card give way the most. In a loose fan there is room already.
        float span = index < lifted ? lifted : Cards.Count - lifted;
        float share = MathF.Sin((1 - (Math.Abs(lifted - index) / span)) * MathF.PI / 2);
        float crowding = IsCrowded ? 1 : Math.Clamp((Cards.Count - 1f) / (m_CountWhenMaxAngle - 1), 1, 2.5f);
        return PlaceOf(index, aside: Math.Sign(index - lifted) * share * scatter * crowding);
    }
}
