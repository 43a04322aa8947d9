namespace Dusmere.Engine;

using System;

/// <summary>
/// The one clock of a game. Drawing and per-frame hooks follow the frames of the machine; whatever counts frames
/// (routines that wait for one, lists that fill one item a frame) counts the steady steps of <see cref="StepRate"/>.
/// </summary>
public sealed class GameClock
{
    public const float FixedStep = 0.02f;

    private double stepRest;
    private double fixedRest;

    /// <summary>Game seconds since the start, slowed and sped up by <see cref="Scale"/>.</summary>
    public double Now { get; private set; }

    /// <summary>Seconds since the start, whatever the scale.</summary>
    public double UnscaledNow { get; private set; }

    /// <summary>Game seconds of this frame.</summary>
    public float Delta { get; private set; }

    public float UnscaledDelta { get; private set; }

    public float Scale { get; set; } = 1;

    /// <summary>Drawn frames.</summary>
    public int FrameCount { get; private set; }

    /// <summary>Steady steps a second.</summary>
    public int StepRate { get; set; } = 30;

    public int StepCount { get; private set; }

    /// <summary>Whether this frame completes a steady step. A slow machine has one in each frame, never several.</summary>
    public bool IsStep { get; private set; }

    internal int PendingFixedSteps { get; private set; }

    internal void Advance(double seconds)
    {
        // A frame after a long pause (a moved window, a debugger) must not jump through animations.
        double real = Math.Clamp(seconds, 0, 0.25);
        UnscaledDelta = (float)real;
        UnscaledNow += real;
        Delta = (float)(real * Scale);
        Now += real * Scale;
        FrameCount++;

        stepRest += real * StepRate;
        IsStep = stepRest >= 0.999;
        if (IsStep)
        {
            stepRest = Math.Min(stepRest - 1, 1);
            StepCount++;
        }

        fixedRest += real * Scale;
        PendingFixedSteps = (int)((fixedRest / FixedStep) + 1e-6);
        fixedRest -= PendingFixedSteps * (double)FixedStep;
    }
}
