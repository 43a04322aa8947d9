namespace Dusmere.Engine;

using System;
using System.Collections.Generic;
using SkiaSharp;

/// <summary>The unpacked image of a sprite set.</summary>
internal sealed class SpriteSheet(SKBitmap pixels) : IDisposable
{
    /// <summary>Pixels from which on a sheet is too large to be copied to the graphics card whole.</summary>
    private const int Large = 1_000_000;

    private readonly Dictionary<SKRect, SKImage> cuts = [];

    public SKImage Image { get; } = SKImage.FromBitmap(pixels);

    /// <summary>A part of a large sheet as an image of its own that shares its pixels: the card then holds only what is drawn.</summary>
    public SKImage? Cut(SKRect part)
    {
        if (pixels.Width * pixels.Height < Large)
        {
            return null;
        }

        if (!cuts.TryGetValue(part, out var cut))
        {
            using var inner = new SKBitmap();
            pixels.ExtractSubset(inner, SKRectI.Round(part));
            cuts[part] = cut = SKImage.FromBitmap(inner);
        }

        return cut;
    }

    public void Dispose()
    {
        foreach (var cut in cuts.Values)
        {
            cut.Dispose();
        }

        Image.Dispose();
        pixels.Dispose();
    }
}
