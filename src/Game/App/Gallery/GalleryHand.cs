namespace Dusmere.Game;

using System;
using System.Collections.Generic;
using System.Numerics;
using Dusmere.Engine;

/// <summary>Holds its cards like a hand: in a fan, the one under the pointer lifted.</summary>
public sealed class GalleryHand : Component, IFrameHook, IInterfaceElement
{
    private const float Quickness = 14;
    private readonly List<GalleryCard> cards = [];

    public float Gap { get; set; } = 118;

    /// <summary>Turn from one card to the next, in degrees.</summary>
    public float Spread { get; set; } = 5;

    internal GalleryCard? Lifted { get; set; }

    public void OnFrame()
    {
        float way = 1 - MathF.Exp(-Quickness * Time.Delta);
        for (int i = 0; i < cards.Count; i++)
        {
            var card = cards[i];
            if (card.IsDragged)
            {
                continue;
            }

            float side = i - ((cards.Count - 1) / 2f);
            bool isLifted = card == Lifted;
            var place = isLifted ? new Vector2(side * Gap, 42) : new Vector2(side * Gap, -side * side * 5);
            var rect = card.Object.GetOrAddRect();
            rect.AnchoredPosition = Vector2.Lerp(rect.AnchoredPosition, place, way);
            card.Turn = float.Lerp(card.Turn, isLifted ? 0 : -side * Spread, way);
            card.Object.LocalAngles = new Vector3(0, 0, card.Turn);
            card.Object.LocalScale = Vector3.Lerp(card.Object.LocalScale, new Vector3(isLifted ? 1.25f : 1), way);
        }
    }

    /// <summary>Puts the cards back into their order, the lifted one in front.</summary>
    internal void Order()
    {
        foreach (var card in cards)
        {
            card.Object.MoveToFront();
        }

        Lifted?.Object.MoveToFront();
    }

    protected override void OnCreated() => Object.AddAllBelow(cards, includeHidden: true);
}
