namespace Dusmere.ContentBuilder.Art;

using System;
using System.Runtime.InteropServices;
using SkiaSharp;

/// <summary>Cuts a picture out of white paper: its outline grown evenly on all sides.</summary>
internal static class CutOut
{
    private const float Far = 1e6f;
    private static readonly SKColor Paper = SKColor.Parse("#F6EEDC");

    /// <param name="edge">Pixels added on every side, so that the grown outline has room.</param>
    /// <param name="isBurnt">The paper has been in the fire.</param>
    public static SKImage Grow(SKImage picture, float by, int edge, bool isBurnt)
    {
        var (width, height) = (picture.Width + 2 * edge, picture.Height + 2 * edge);
        float[] distance = new float[width * height];
        Array.Fill(distance, Far);
        ReadInside(picture, distance, width, edge);
        Spread(distance, width, height, (int)by + 2);
        uint[] pixels = new uint[width * height];
        for (int y = 0; y < height; y++)
        {
            for (int x = 0; x < width; x++)
            {
                float away = Smooth(distance, width, height, x, y);
                pixels[y * width + x] = isBurnt ? BurntEdge.RimAt(x, y, away, by) : PaperAt(Math.Clamp(by + 0.5f - away, 0, 1));
            }
        }

        return ToImage(pixels, width, height);
    }

    /// <summary>What a fire has left on the sheet itself, along its edges: to be laid on the picture.</summary>
    /// <param name="reach">Pixels that it has come in at most.</param>
    public static SKImage Scorch(SKImage picture, float reach)
    {
        var (width, height) = (picture.Width, picture.Height);
        float[] distance = new float[width * height];
        Array.Fill(distance, Far);
        ReadInside(picture, distance, width, 0);
        for (int i = 0; i < distance.Length; i++)
        {
            distance[i] = distance[i] == Far ? 0 : Far;
        }

        Spread(distance, width, height, (int)reach + 2);
        uint[] pixels = new uint[width * height];
        for (int i = 0; i < pixels.Length; i++)
        {
            pixels[i] = distance[i] > 0 ? BurntEdge.ScorchAt(i % width, i / width, distance[i], reach) : 0;
        }

        return ToImage(pixels, width, height);
    }

    private static SKImage ToImage(uint[] pixels, int width, int height) =>
        SKImage.FromPixelCopy(
            new SKImageInfo(width, height, SKColorType.Rgba8888, SKAlphaType.Premul),
            MemoryMarshal.AsBytes(pixels.AsSpan()));

    private static void Spread(float[] distance, int width, int height, int reach)
    {
        SpreadColumns(distance, width, height);
        SpreadRows(distance, width, height, reach);
    }

    /// <summary>From column distances to true ones, as far as they matter.</summary>
    private static void SpreadRows(float[] distance, int width, int height, int reach)
    {
        float[] row = new float[width];
        for (int y = 0; y < height; y++)
        {
            distance.AsSpan(y * width, width).CopyTo(row);
            for (int x = 0; x < width; x++)
            {
                float nearest = Far;
                for (int other = Math.Max(0, x - reach); other < Math.Min(width, x + reach + 1); other++)
                {
                    nearest = Math.Min(nearest, row[other] + (other - x) * (other - x));
                }

                distance[y * width + x] = MathF.Sqrt(nearest);
            }
        }
    }

    /// <summary>The mean of a few neighbours takes the steps of the pixels out of slanted edges.</summary>
    private static float Smooth(float[] distance, int width, int height, int x, int y)
    {
        int at = y * width + x;
        if (x < 2 || y < 2 || x >= width - 2 || y >= height - 2)
        {
            return distance[at];
        }

        return (distance[at] + distance[at - 2] + distance[at + 2] + distance[at - 2 * width] + distance[at + 2 * width]
            + distance[at - width - 1] + distance[at - width + 1] + distance[at + width - 1] + distance[at + width + 1]) / 9;
    }

    /// <summary>Whether the outline, grown by so many pixels, would reach over the picture's edge.</summary>
    public static bool IsCramped(SKImage picture, int by)
    {
        using var pixels = picture.PeekPixels() ?? throw new InvalidOperationException("a raster image has pixels");
        var source = pixels.GetPixelSpan<uint>();
        for (int y = 0; y < picture.Height; y++)
        {
            bool isRowInside = y >= by && y < picture.Height - by;
            for (int x = 0; x < picture.Width; x += isRowInside && x == by - 1 ? Math.Max(1, picture.Width - 2 * by) : 1)
            {
                if (source[y * picture.Width + x] >> 24 > 200)
                {
                    return true;
                }
            }
        }

        return false;
    }

    /// <summary>Soft shadows don't belong to the outline; the alpha of edge pixels tells how far inside they lie.</summary>
    private static void ReadInside(SKImage picture, float[] distance, int width, int edge)
    {
        using var pixels = picture.PeekPixels() ?? throw new InvalidOperationException("a raster image has pixels");
        var source = pixels.GetPixelSpan<uint>();
        for (int y = 0; y < picture.Height; y++)
        {
            for (int x = 0; x < picture.Width; x++)
            {
                uint alpha = source[y * picture.Width + x] >> 24;
                if (alpha > 150)
                {
                    distance[(y + edge) * width + x + edge] = alpha > 250 ? 0 : (255 - alpha) / 255f;
                }
            }
        }
    }

    /// <summary>Squared distance to the nearest inside pixel of the same column.</summary>
    private static void SpreadColumns(float[] distance, int width, int height)
    {
        float[] last = new float[width];
        Array.Fill(last, Far);
        for (int y = 0; y < height; y++)
        {
            for (int x = 0; x < width; x++)
            {
                distance[y * width + x] = last[x] = Math.Min(distance[y * width + x], last[x] + 1);
            }
        }

        Array.Fill(last, Far);
        for (int y = height - 1; y >= 0; y--)
        {
            for (int x = 0; x < width; x++)
            {
                distance[y * width + x] = last[x] = Math.Min(distance[y * width + x], last[x] + 1);
            }
        }

        for (int i = 0; i < distance.Length; i++)
        {
            distance[i] *= distance[i];
        }
    }

    private static uint PaperAt(float alpha) =>
        (uint)(Paper.Red * alpha) | (uint)(Paper.Green * alpha) << 8 | (uint)(Paper.Blue * alpha) << 16 | (uint)(255 * alpha) << 24;
}
