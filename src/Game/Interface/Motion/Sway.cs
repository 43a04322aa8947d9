namespace Dusmere.Game;

using System;
using System.Numerics;
using Dusmere.Engine;

/// <summary>The breath of paper: its object leans to and fro about its pivot, and may swell like a flame.</summary>
public sealed class Sway : Component, IFrameHook
{
    private float start;

    /// <summary>Degrees to each side.</summary>
    public float Angle { get; set; } = 1.5f;

    /// <summary>Part of its height by which it grows and shrinks; with 0 its scale is left to others.</summary>
    public float Swell { get; set; }

    /// <summary>Seconds of one swing there and back.</summary>
    public float Period { get; set; } = 4;

    public void OnFrame()
    {
        float phase = (Time.Now + start) * MathF.Tau / Period;
        Object.LocalAngles = new Vector3(0, 0, Angle * MathF.Sin(phase));
        if (Swell != 0)
        {
            Object.LocalScale = Object.LocalScale with { Y = Object.LocalScale.X * (1 + (Swell * MathF.Sin(phase * 1.7f))) };
        }
    }

    /// <summary>Neighbours are out of step.</summary>
    protected override void OnStarted() => start = Object.SiblingIndex * 1.3f;
}
