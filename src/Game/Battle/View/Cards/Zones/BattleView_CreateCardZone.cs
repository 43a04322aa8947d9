namespace Dusmere.Game;

using System;
using System.Numerics;

/// <summary>Where cards are held up in a row for the player to see: new ones, and those that are taken from a hand.</summary>
public sealed class BattleView_CreateCardZone : BattleView_BasicZone
{
    /// <summary>From the middle of the first card to that of the last, at most.</summary>
    public float RowWidth { get; set; } = 640;

    /// <summary>Seconds for which a card has the player to itself, before the next one joins it.</summary>
    public float nextCardTime { get; set; } = 0.45f;

    public override CardLocation Location => CardLocation.CreateZone;

    protected override int SortingOrderStart => 300;

    protected override CardPose RestOf(int index)
    {
        float step = Math.Min((CardFace.Width * cardSize) + 14, RowWidth / Math.Max(Cards.Count - 1, 1));
        return new CardPose(Center + new Vector2((index - ((Cards.Count - 1) / 2f)) * step, 0), cardSize);
    }
}
