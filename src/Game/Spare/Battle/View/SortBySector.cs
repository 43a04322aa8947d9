/*
 * Spreads the listed cards evenly over an arc around CircleCenter and tilts each to match its
 * place, moving them there by tween.
 */
namespace Dusmere.Game;

using System;
using System.Collections.Generic;
using System.Numerics;
using Dusmere.Engine;

/// <summary>For developers who try out a fan: the G key spreads the listed cards over an arc.</summary>
public sealed class SortBySector : Component, IFrameHook
{
    public List<CardTransform> cardTrmList { get; set; } = [];

    public Vector2 CircleCenter { get; set; }

    public float m_Radius { get; set; }

    public float m_Max_Angle { get; set; }

    public void SortCards()
    {
        // A single card would make the divisor below zero.
        if (cardTrmList.Count < 2)
        {
            Debug.Log(" count < 2 !!  ");
            return;
        }

        for (int i = 0; i < cardTrmList.Count; i++)
        {
            // Runs from minus half the full angle to plus half: three cards over 60 degrees get
            // -30, 0 and 30.
            float angle = m_Max_Angle * ((i / (cardTrmList.Count - 1f)) - 0.5f);
            (float sin, float cos) = MathF.SinCos(float.DegreesToRadians(angle));
            // Sine goes to X and cosine to Y, so angle 0 lies straight along +Y from the centre.
            var place = CircleCenter + (new Vector2(sin, cos) * m_Radius);
            cardTrmList[i].TweenToGived(new CardPose(place, cardTrmList[i].Pose.Scale, -angle), 0.4f);
        }
    }

    public void OnFrame()
    {
        if (DeveloperTools.Instance.WentDown(Key.G))
        {
            SortCards();
        }
    }
}
