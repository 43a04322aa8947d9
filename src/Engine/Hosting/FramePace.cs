namespace Dusmere.Engine;

using System;

/// <summary>
/// How long a picture stays on the screen: always the same number of the screen's own beats, or movements would stutter; and as many
/// as keep it near 60 a second, since more would only cost power.
/// </summary>
/// <param name="Beats">Beats of the screen.</param>
/// <param name="Seconds">The same as time.</param>
public readonly record struct FramePace(int Beats, double Seconds)
{
    /// <summary>Screens that call themselves 60 often have a little less.</summary>
    private const int FewestPictures = Host.FrameRate - 1;

    /// <param name="rate">The screen's beats a second; 0 when it doesn't tell.</param>
    public static FramePace Of(double rate)
    {
        rate = rate > 0 ? rate : Host.FrameRate;
        int beats = Math.Max(1, (int)(rate / FewestPictures));
        return new(beats, beats / rate);
    }

    public FramePace Halved() => new(2 * Beats, 2 * Seconds);
}
