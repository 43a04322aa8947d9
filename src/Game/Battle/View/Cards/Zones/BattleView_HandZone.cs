namespace Dusmere.Game;

using System;
using System.Numerics;
using Dusmere.Engine;

/// <summary>A hand: a fan on an arc. The player's opens around the card that he looks at; the monster's shows its backs.</summary>
public sealed class BattleView_HandZone : BattleView_BasicZone, IFrameHook
{
    /// <summary>How far the neighbours of a lifted card give way, in card places.</summary>
    public float scatter { get; set; } = 0.65f;

    /// <summary>From the first card to the last, in degrees; fuller hands move closer together.</summary>
    public float m_Max_Angle { get; set; }

    public int m_CountWhenMaxAngle { get; set; } = 5;

    /// <summary>From so many cards on their names are written on their edges.</summary>
    public int CountWhenCrowded { get; set; } = 7;

    public float m_Radius { get; set; }

    /// <summary>The size of a lifted card.</summary>
    public float showSize { get; set; } = 1;

    /// <summary>How far the cards bob up and down, as if they hung on threads.</summary>
    public float Sway { get; set; }

    public override CardLocation Location => CardLocation.Hand;

    protected override bool IsFaceUp => IsPlayer;

    protected override int SortingOrderStart => 100;

    /// <summary>Where a card of the fan lies while none is lifted. The pointer goes by these places, so nothing slips from under it.</summary>
    public CardPose PlaceOf(float place)
    {
        float step = m_Max_Angle / (Math.Max(Cards.Count, m_CountWhenMaxAngle) - 1);
        float angle = step * (place - ((Cards.Count - 1) / 2f));
        (float sin, float cos) = MathF.SinCos(float.DegreesToRadians(angle));
        return new CardPose(Center + (new Vector2(sin, cos - 1) * m_Radius), cardSize, -angle);
    }

    /// <summary>Upright and large, standing on the lower edge of the screen.</summary>
    public CardPose LiftedPlaceOf(BattleView_CardEvent card) =>
        new(new Vector2(PlaceOf(IndexOf(card)).Position.X, Table.Bottom + 6 + (CardFace.Height * showSize / 2)), showSize);

    /// <summary>The next card lies so close that it covers most of this one's name.</summary>
    public bool HidesNameOf(BattleView_CardEvent card) => Cards.Count >= CountWhenCrowded && card != Cards[^1];

    public void OnFrame()
    {
        for (int i = 0; i < Cards.Count && Sway != 0; i++)
        {
            if (!Cards[i].IsOffered)
            {
                CardPose rest = RestOf(i);
                Cards[i].CardTransform.RestAt(rest with { Position = rest.Position + new Vector2(0, Sway * MathF.Sin((Time.Now * 1.7f) - i)) });
            }
        }
    }

    // The rules preview the hands only now and then; a card must not arrive with the numbers of its last visit.
    protected override void Welcome(BattleView_CardEvent card, CardPose rest, float delay)
    {
        BattleData_Card data = card.CardData;
        if (data.dataCenter is { Logic.IsStopLogic: false, IsRoleDead: false } && data.Role.cardHands.Contains(data))
        {
            CardSimulationManager.Simulate(data, isFilterSpecialWhenSimulator: true);
        }

        card.CardView.RefreshSpecialLight();
        base.Welcome(card, rest, delay);
    }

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
        float crowding = Math.Clamp((Cards.Count - 1f) / (m_CountWhenMaxAngle - 1), 1, 2.5f);
        return PlaceOf(index + (Math.Sign(index - lifted) * share * scatter * crowding));
    }
}
