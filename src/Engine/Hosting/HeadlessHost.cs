namespace Dusmere.Engine;

using System;
using SkiaSharp;

/// <summary>
/// Runs a game without a window, on a clock that moves a sixtieth of a second a frame: waiting costs nothing. Draws only
/// when a picture is wanted.
/// </summary>
public sealed class HeadlessHost : Host
{
    public HeadlessHost(StartOptions? options = null)
        : base(options ?? new StartOptions())
    {
    }

    /// <summary>Lets game time pass.</summary>
    public void Run(double seconds)
    {
        for (int i = (int)Math.Ceiling((seconds * FrameRate) - 0.001); i > 0; i--)
        {
            Turn();
        }
    }

    /// <summary>The screen as it is now.</summary>
    public SKImage Picture() => Renderer.Current.Capture();

    protected override void Turn()
    {
        Game.Get<WorkerPool>().WaitUntilIdle();
        Advance(1.0 / FrameRate);
        Loop.EndFrame();
    }
}
