/*
 * Draws a visual into a layer of its own, tints the part about to go and then cuts away the part
 * that is gone. Both follow one tiling cloud pattern, compared with a threshold that rises as less
 * is left. The pattern is made at the first need, and the paints are kept for each step, so later
 * frames only look them up.
 */
namespace Dusmere.Engine;

using System;
using SkiaSharp;

/// <summary>Burns a visual away like paper: a cloudy pattern decides where it goes first, with a glowing edge.</summary>
internal sealed class Dissolve : IDisposable
{
    private const int Steps = 48;
    private const int Size = 128;

    private readonly SKPaint?[] holes = new SKPaint?[Steps];
    private readonly SKPaint?[] embers = new SKPaint?[Steps];
    private SKImage? pattern;

    public static Dissolve Current => GameContext.Current.Get<Dissolve>();

    /// <summary>Draws what is left of a visual: 0 nothing, 1 all.</summary>
    public void Draw(SKCanvas canvas, Visual visual, in Lens lens, in SKMatrix place, float alpha, float left)
    {
        int step = (int)(left * Steps);
        if (step <= 0)
        {
            return;
        }

        canvas.SetMatrix(place);
        var bounds = visual.Bounds;
        if (bounds.IsEmpty)
        {
            // The layer keeps the cutting below away from what the canvas already holds.
            canvas.SaveLayer();
        }
        else
        {
            bounds.Inflate(bounds.Width * 0.1f, bounds.Height * 0.1f);
            canvas.SaveLayer(bounds, null);
        }

        visual.DrawThrough(canvas, lens, place, alpha);
        // The pattern lies in canvas pixels and does not turn or scale with the visual. Restore
        // brings the matrix back to place.
        canvas.ResetMatrix();
        canvas.DrawPaint(embers[step] ??= Make(step, isEmber: true));
        canvas.DrawPaint(holes[step] ??= Make(step, isEmber: false));
        canvas.Restore();
    }

    public void Dispose() => pattern?.Dispose();

    private SKPaint Make(int step, bool isEmber)
    {
        float threshold = 1 - (step / (float)Steps);
        float edge = isEmber ? threshold + 0.06f : threshold;
        byte[] keep = new byte[256];
        for (int i = 0; i < 256; i++)
        {
            // A steep ramp instead of a hard step smooths the edge. With half left, holes are
            // empty up to 127 and solid from 134; embers reach 0.06 further, and that strip glows.
            float solid = Math.Clamp(((i / 255f) - edge) * 40, 0, 1);
            keep[i] = (byte)(255 * (isEmber ? 1 - solid : solid));
        }

        pattern ??= MakePattern();
        // SrcATop colours only where the layer has something, and DstIn multiplies the layer by
        // the pattern's alpha.
        var paint = new SKPaint
        {
            Shader = pattern.ToShader(SKShaderTileMode.Repeat, SKShaderTileMode.Repeat, new SKSamplingOptions(SKFilterMode.Linear)),
            BlendMode = isEmber ? SKBlendMode.SrcATop : SKBlendMode.DstIn,
        };
        var table = SKColorFilter.CreateTable(keep);
        paint.ColorFilter = isEmber
            ? SKColorFilter.CreateCompose(SKColorFilter.CreateBlendMode(new SKColor(0xFF, 0x9A, 0x3C), SKBlendMode.SrcIn), table)
            : table;
        return paint;
    }

    /// <summary>Clouds in the alpha channel, spread evenly from 0 to 1, that fit together at the borders.</summary>
    private static SKImage MakePattern()
    {
        var random = new Random(7);
        float[] heights = new float[Size * Size];
        // Each finer grid has knots half as high, so large clouds rule and small ones fray their
        // edges.
        for (int cells = 4; cells <= 32; cells *= 2)
        {
            float[] knots = new float[cells * cells];
            for (int i = 0; i < knots.Length; i++)
            {
                knots[i] = random.NextSingle() / cells;
            }

            for (int y = 0; y < Size; y++)
            {
                for (int x = 0; x < Size; x++)
                {
                    heights[(y * Size) + x] += Between(knots, cells, x * cells / (float)Size, y * cells / (float)Size);
                }
            }
        }

        int[] order = new int[heights.Length];
        for (int i = 0; i < order.Length; i++)
        {
            order[i] = i;
        }

        // Replaces heights by their rank, so that each of the 256 values gets 64 of the 16384
        // pixels and the share burnt follows the threshold evenly.
        Array.Sort(heights, order);
        byte[] pixels = new byte[order.Length];
        for (int i = 0; i < order.Length; i++)
        {
            pixels[order[i]] = (byte)(i * 256L / order.Length);
        }

        return SKImage.FromPixelCopy(new SKImageInfo(Size, Size, SKColorType.Alpha8, SKAlphaType.Premul), pixels);
    }

    private static float Between(float[] knots, int cells, float x, float y)
    {
        int left = (int)x;
        int top = (int)y;
        float across = Soft(x - left);
        float down = Soft(y - top);
        return float.Lerp(
            float.Lerp(Knot(left, top), Knot(left + 1, top), across),
            float.Lerp(Knot(left, top + 1), Knot(left + 1, top + 1), across),
            down);

        // Wraps past the last knot to the first, which makes the borders fit: with 4 cells, x =
        // 127 lies between columns 3 and 0.
        float Knot(int column, int row) => knots[(row % cells * cells) + (column % cells)];

        // Flat at 0 and 1, so that no creases show along the grid lines.
        static float Soft(float t) => t * t * (3 - (2 * t));
    }
}
