namespace Dusmere.Engine;

using SkiaSharp;

/// <summary>Draws sprites into rectangles (y down).</summary>
public static class SpriteDrawing
{
    /// <summary>Draws a sprite stretched over a place; nothing when it is none or was unloaded.</summary>
    public static void DrawSprite(this SKCanvas canvas, Sprite? sprite, SKRect place, SKPaint? paint = null)
    {
        if (sprite.IsAlive())
        {
            canvas.DrawImage(sprite.Image, sprite.Source, place, Painter.Smooth, paint);
        }
    }

    /// <summary>Draws a sprite whose borders keep their size while the middle is stretched.</summary>
    public static void DrawSliced(this SKCanvas canvas, Sprite? sprite, SKRect place, SKPaint? paint = null)
    {
        if (!sprite.IsAlive())
        {
            return;
        }

        (float left, float bottom, float right, float top) = sprite.Border;
        if (left + bottom + right + top <= 0)
        {
            canvas.DrawImage(sprite.Image, sprite.Source, place, Painter.Smooth, paint);
            return;
        }

        // Borders that do not fit shrink together.
        float fit = System.Math.Min(1, System.Math.Min(place.Width / System.Math.Max(left + right, 0.01f), place.Height / System.Math.Max(top + bottom, 0.01f)));
        SKRect source = sprite.Source;
        float scaleX = source.Width / sprite.Width;
        float scaleY = source.Height / sprite.Height;
        System.ReadOnlySpan<float> fromX = [source.Left, source.Left + (left * scaleX), source.Right - (right * scaleX), source.Right];
        System.ReadOnlySpan<float> fromY = [source.Top, source.Top + (top * scaleY), source.Bottom - (bottom * scaleY), source.Bottom];
        System.ReadOnlySpan<float> toX = [place.Left, place.Left + (left * fit), place.Right - (right * fit), place.Right];
        System.ReadOnlySpan<float> toY = [place.Top, place.Top + (top * fit), place.Bottom - (bottom * fit), place.Bottom];
        for (int row = 0; row < 3; row++)
        {
            for (int column = 0; column < 3; column++)
            {
                var from = new SKRect(fromX[column], fromY[row], fromX[column + 1], fromY[row + 1]);
                var to = new SKRect(toX[column], toY[row], toX[column + 1], toY[row + 1]);
                if (from.Width > 0 && from.Height > 0 && to.Width > 0 && to.Height > 0)
                {
                    canvas.DrawImage(sprite.Image, from, to, Painter.Smooth, paint);
                }
            }
        }
    }
}
