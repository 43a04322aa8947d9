namespace Dusmere.Engine;

using SkiaSharp;

/// <summary>Draws sprites into rectangles (y down).</summary>
public static class SpriteDrawing
{
    private const float Overhang = 0.006f;

    /// <summary>Draws a sprite stretched over a place; nothing when it is none or was unloaded.</summary>
    public static void DrawSprite(this SKCanvas canvas, Sprite? sprite, SKRect place, SKPaint? paint = null)
    {
        if (!sprite.IsAlive())
        {
            return;
        }

        // A small edition is seldom shrunk further, but for the moment in which its window pops up.
        var sampling = sprite.Edition == sprite ? Sampling(canvas, sprite.Source, place) : Painter.Smooth;
        if (sprite.Cut is { } cut)
        {
            canvas.DrawImage(cut, place, sampling, paint);
        }
        else
        {
            canvas.DrawImage(sprite.Image, sprite.Source, place, sampling, paint);
        }
    }

    /// <summary>Draws a sprite whose borders keep their size while the middle is stretched.</summary>
    public static void DrawSliced(this SKCanvas canvas, Sprite? sprite, SKRect place, SKPaint? paint = null)
    {
        if (!sprite.IsAlive())
        {
            return;
        }

        if (sprite.Slices is not { } slices)
        {
            canvas.DrawSprite(sprite, place, paint);
            return;
        }

        // Borders that do not fit shrink together. Slices are measured in pixels of the image, so the canvas is scaled to them.
        (float left, float bottom, float right, float top) = sprite.Border;
        float across = place.Width / System.Math.Max(left + right, 0.01f);
        float down = place.Height / System.Math.Max(top + bottom, 0.01f);
        float fit = System.Math.Min(1, System.Math.Min(across, down));
        float scaleX = fit * sprite.Width / sprite.Source.Width;
        float scaleY = fit * sprite.Height / sprite.Source.Height;
        int before = canvas.Save();
        if (canvas.TotalMatrix is { SkewX: not 0 } or { SkewY: not 0 })
        {
            // Slices are never smoothed, so a turned sheet would show stairs: it is drawn a little larger and cut smoothly.
            canvas.ClipRect(place, SKClipOperation.Intersect, antialias: true);
            place.Inflate(place.Width * Overhang, place.Height * Overhang);
        }

        canvas.Translate(place.Left, place.Top);
        canvas.Scale(scaleX, scaleY);
        var flat = new SKRect(0, 0, place.Width / scaleX, place.Height / scaleY);
        canvas.DrawImageLattice(sprite.Smallest.Image, slices, flat, SKFilterMode.Linear, paint);
        canvas.RestoreToCount(before);
    }

    private static SKSamplingOptions Sampling(SKCanvas canvas, SKRect source, SKRect place)
    {
        var smoothing = Quality.Current.Preset.Smoothing;
        if (smoothing == Smoothing.None)
        {
            return Painter.Smooth;
        }

        var matrix = canvas.TotalMatrix;
        float area = System.MathF.Abs((matrix.ScaleX * matrix.ScaleY) - (matrix.SkewX * matrix.SkewY)) * place.Width * place.Height;
        float size = source.Width * source.Height;
        return smoothing == Smoothing.Fine && area < size * 0.8f ? Painter.Fine : area < size * 0.2f ? Painter.Reduced : Painter.Smooth;
    }
}
