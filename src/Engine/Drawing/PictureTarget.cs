namespace Dusmere.Engine;

using System;
using SkiaSharp;

/// <summary>A picture that a camera draws into and that visuals show: portraits, figures within a window.</summary>
public sealed class PictureTarget(int width, int height) : IDisposable
{
    private SKSurface? surface;

    public int Width { get; private set; } = width;

    public int Height { get; private set; } = height;

    /// <summary>Draws what the camera has drawn last into a rectangle; nothing before its first frame.</summary>
    public void Draw(SKCanvas canvas, SKRect place, SKPaint? paint = null)
    {
        if (surface is null)
        {
            return;
        }

        canvas.Save();
        canvas.Translate(place.Left, place.Top);
        canvas.Scale(place.Width / Width, place.Height / Height);
        canvas.DrawSurface(surface, 0, 0, Painter.Smooth, paint);
        canvas.Restore();
    }

    /// <summary>Another sharpness; it is empty until the camera has drawn again.</summary>
    public void Resize(int width, int height)
    {
        if ((width, height) != (Width, Height))
        {
            (Width, Height) = (width, height);
            Dispose();
        }
    }

    public void Dispose()
    {
        surface?.Dispose();
        surface = null;
    }

    internal SKSurface Open(Renderer renderer) => surface ??= renderer.CreateSurface(Width, Height);
}
