namespace Dusmere.ContentBuilder.Art;

using System;
using SkiaSharp;

/// <summary>Light and dark specks with a few longer fibres, as a tile that repeats; the same at every build.</summary>
internal static class PaperGrain
{
    private const int Side = 256;

    /// <summary>At full alpha a speck is up to half opaque; the paint's alpha sets the strength.</summary>
    public static SKShader Create()
    {
        var random = new Random(7);
        float[] values = new float[Side * Side];
        for (int i = 0; i < values.Length; i++)
        {
            values[i] = (float)(random.NextDouble() - 0.5);
        }

        for (int fibre = 0; fibre < 700; fibre++)
        {
            var (x, y, tone) = (random.NextDouble() * Side, random.NextDouble() * Side, (float)(random.NextDouble() - 0.5) * 1.6f);
            var (sin, cos) = Math.SinCos(random.NextDouble() * Math.Tau);
            for (int step = 0; step < 9; step++)
            {
                values[((int)(y + sin * step) & (Side - 1)) * Side + ((int)(x + cos * step) & (Side - 1))] += tone;
            }
        }

        using var tile = new SKBitmap(new SKImageInfo(Side, Side, SKColorType.Rgba8888, SKAlphaType.Unpremul));
        var pixels = new SKColor[values.Length];
        for (int i = 0; i < values.Length; i++)
        {
            byte alpha = (byte)Math.Clamp(Math.Abs(values[i]) * 127, 0, 255);
            pixels[i] = values[i] > 0 ? new SKColor(255, 248, 225, alpha) : new SKColor(40, 25, 50, alpha);
        }

        tile.Pixels = pixels;
        using var image = SKImage.FromBitmap(tile);
        return image.ToShader(SKShaderTileMode.Repeat, SKShaderTileMode.Repeat);
    }
}
