namespace Dusmere.Game;

using System;
using System.Numerics;

/// <summary>
/// Where a played card stays while it acts, out of the way of the blows. Cards played in quick succession wait behind it.
/// </summary>
public sealed class BattleView_DisPlayerZone : BattleView_BasicZone
{
    /// <summary>The size at which the monster's card is shown to be read.</summary>
    public float showSize { get; set; } = 1;

    /// <summary>From where it rests to where it is read.</summary>
    public Vector2 showOffset { get; set; }

    public override CardLocation Location => CardLocation.DisplayZone;

    protected override int SortingOrderStart => 200;

    // A card that will burn is shown larger, since nobody sees it again. It grows towards the middle of the table, away from the hands.
    protected override CardPose RestOf(int index)
    {
        float size = Cards[index].CardData.IsPlayedAnimExile() ? Owner._Exile.cardSize : cardSize;
        float inward = -Math.Sign(Center.Y) * (size - cardSize) * CardFace.Height / 2;
        return new CardPose(Center + new Vector2(18 * index, inward - (8 * index)), size, -4 * index);
    }
}
