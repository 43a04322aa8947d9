namespace Dusmere.Game;

using System.Numerics;

/// <summary>Where a played card stays while it acts, out of the way of the blows. Cards played in quick succession wait behind it.</summary>
public sealed class BattleView_DisPlayerZone : BattleView_BasicZone
{
    /// <summary>The size at which the monster's card is shown to be read.</summary>
    public float showSize { get; set; } = 1;

    /// <summary>From where it rests to where it is read.</summary>
    public Vector2 showOffset { get; set; }

    public override CardLocation Location => CardLocation.DisplayZone;

    protected override int SortingOrderStart => 200;

    // A card that will burn is shown larger: nobody sees it again.
    protected override CardPose RestOf(int index) =>
        new(Center + (new Vector2(18, -8) * index), Cards[index].CardData.IsPlayedAnimExile() ? Owner._Exile.cardSize : cardSize, -4 * index);
}
