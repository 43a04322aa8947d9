namespace Dusmere.Engine;

using System;
using System.Numerics;
using SkiaSharp;

/// <summary>
/// The part of the window that the game fills, in pixels with the origin at its lower left corner. Very narrow and very
/// wide windows keep bars: the picture stays between 4:3 and what is sold as 21:9.
/// </summary>
public sealed class Screen
{
    public const float ReferenceWidth = 1136;
    public const float ReferenceHeight = 640;
    private const float Narrowest = 4f / 3;
    private const float Widest = 2.4f;

    public static Screen Current => GameContext.Current.Get<Screen>();

    /// <summary>Raised after the size has changed.</summary>
    public event Action? Resized;

    public int Width { get; private set; } = (int)ReferenceWidth;

    public int Height { get; private set; } = (int)ReferenceHeight;

    public float Ratio => (float)Width / Height;

    /// <summary>The whole window in pixels, bars included.</summary>
    public SKSizeI WindowSize { get; private set; } = new((int)ReferenceWidth, (int)ReferenceHeight);

    /// <summary>Where the game's part lies in the window, y down.</summary>
    public SKRectI Area => SKRectI.Create((WindowSize.Width - Width) / 2, (WindowSize.Height - Height) / 2, Width, Height);

    /// <summary>Size of a full-screen canvas in interface units: 640 high in wider windows, 1136 wide in narrower ones.</summary>
    public Vector2 CanvasSize => Ratio >= ReferenceWidth / ReferenceHeight
        ? new Vector2(ReferenceHeight * Ratio, ReferenceHeight)
        : new Vector2(ReferenceWidth, ReferenceWidth / Ratio);

    /// <summary>Pixels an interface unit.</summary>
    public float PixelsPerUnit => Height / CanvasSize.Y;

    /// <summary>Takes the size of the window; a minimised one (size 0) keeps the last.</summary>
    public void Resize(int windowWidth, int windowHeight)
    {
        if (windowWidth < 1 || windowHeight < 1 || (windowWidth == WindowSize.Width && windowHeight == WindowSize.Height))
        {
            return;
        }

        WindowSize = new SKSizeI(windowWidth, windowHeight);
        Width = Math.Max(1, Math.Min(windowWidth, (int)MathF.Round(windowHeight * Widest)));
        Height = Math.Max(1, Math.Min(windowHeight, (int)MathF.Round(windowWidth / Narrowest)));
        EngineLog.TellAll(Resized);
    }

    /// <summary>From window pixels (origin upper left, y down) to pixels of the game's part.</summary>
    public Vector2 FromWindow(float x, float y)
    {
        var area = Area;
        return new Vector2(x - area.Left, area.Bottom - y);
    }

    /// <summary>From pixels of the game's part to window pixels.</summary>
    public Vector2 ToWindow(float x, float y)
    {
        var area = Area;
        return new Vector2(x + area.Left, area.Bottom - y);
    }
}
