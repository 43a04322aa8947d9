namespace Dusmere.Engine;

using System;
using System.Collections.Generic;
using SkiaSharp;

/// <summary>
/// Hands out paints and filters that are made once. A paint given by <see cref="For"/> is good until the next call.
/// </summary>
public sealed class Painter : IDisposable
{
    /// <summary>For pictures drawn at half their pixels or larger: art is made at double size.</summary>
    public static readonly SKSamplingOptions Smooth = new(SKFilterMode.Linear, SKMipmapMode.None);

    /// <summary>For pictures drawn much smaller, which would flicker otherwise; costs more.</summary>
    public static readonly SKSamplingOptions Reduced = new(SKFilterMode.Linear, SKMipmapMode.Nearest);

    /// <summary>For the same where frames may cost more.</summary>
    public static readonly SKSamplingOptions Fine = new(SKFilterMode.Linear, SKMipmapMode.Linear);

    private const int MostFilters = 1024;

    private readonly Dictionary<int, SKColorFilter> filters = [];
    private readonly Dictionary<SKColor, SKColorFilter> silhouettes = [];
    private readonly SKPaint paint = new() { IsAntialias = true };

    public static Painter Current => GameContext.Current.Get<Painter>();

    /// <summary>Whether edges are smoothed.</summary>
    public bool IsSmooth { get => paint.IsAntialias; set => paint.IsAntialias = value; }

    /// <summary>The paint for a picture that simply replaces what was there.</summary>
    public SKPaint Covering { get; } = new() { BlendMode = SKBlendMode.Src };

    /// <summary>The paint for a picture: coloured by a colour and by a material, faded by an alpha.</summary>
    public SKPaint For(Color color, float alpha = 1, Material? material = null)
    {
        if (material is not null)
        {
            color *= material.Tint;
        }

        paint.Color = new SKColor(255, 255, 255, (byte)Math.Clamp((color.A * alpha * 255) + 0.5f, 0, 255));
        paint.ColorFilter = Filter(color, material?.Gray ?? 0);
        return paint;
    }

    /// <summary>The paint for shapes of one colour.</summary>
    public SKPaint Fill(Color color, float alpha = 1)
    {
        paint.ColorFilter = null;
        paint.Color = color.WithAlpha(color.A * alpha).ToPixel();
        return paint;
    }

    /// <summary>The paint that fills a picture's outline with one colour: shadows, rims, white flashes.</summary>
    public SKPaint Silhouette(Color color, float alpha = 1)
    {
        var key = color.WithAlpha(1).ToPixel();
        if (!silhouettes.TryGetValue(key, out var filter))
        {
            silhouettes[key] = filter = SKColorFilter.CreateBlendMode(key, SKBlendMode.SrcIn);
        }

        paint.ColorFilter = filter;
        paint.Color = new SKColor(255, 255, 255, (byte)Math.Clamp((color.A * alpha * 255) + 0.5f, 0, 255));
        return paint;
    }

    public void Dispose()
    {
        paint.Dispose();
        Covering.Dispose();
    }

    private SKColorFilter? Filter(Color tint, float gray)
    {
        var pixel = tint.ToPixel();
        int grayStep = (int)(Math.Clamp(gray, 0, 1) * 31);
        int key = (pixel.Red << 16) | (pixel.Green << 8) | pixel.Blue | (grayStep << 24);
        if (key == 0xFFFFFF)
        {
            return null;
        }

        if (!filters.TryGetValue(key, out var filter))
        {
            // A colour that glides for minutes must not fill the memory; the collector takes the old ones.
            if (filters.Count >= MostFilters)
            {
                filters.Clear();
            }

            filters[key] = filter = Make(tint, grayStep / 31f);
        }

        return filter;
    }

    private static SKColorFilter Make(Color tint, float gray)
    {
        if (gray == 0 && tint is { R: <= 1, G: <= 1, B: <= 1 })
        {
            // Much cheaper for each pixel than a matrix.
            return SKColorFilter.CreateBlendMode(tint.WithAlpha(1).ToPixel(), SKBlendMode.Modulate);
        }

        float keep = 1 - gray;
        float r = 0.299f * gray;
        float g = 0.587f * gray;
        float b = 0.114f * gray;
        return SKColorFilter.CreateColorMatrix(
        [
            (keep + r) * tint.R, g * tint.R, b * tint.R, 0, 0,
            r * tint.G, (keep + g) * tint.G, b * tint.G, 0, 0,
            r * tint.B, g * tint.B, (keep + b) * tint.B, 0, 0,
            0, 0, 0, 1, 0,
        ]);
    }
}
