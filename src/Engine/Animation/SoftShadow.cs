namespace Dusmere.Engine;

using System;
using System.Numerics;
using System.Runtime.CompilerServices;
using SkiaSharp;

/// <summary>The blurred outlines of sprites, small and made once: stretched back they are soft shadows that cost no filter.</summary>
internal static class SoftShadow
{
    /// <summary>Units by which a shadow is larger than its sprite on every side.</summary>
    public const float Margin = 16;

    private const float Scale = 0.25f;

    // Goes with its sprite, and is the same for every game that shows it.
    private static readonly ConditionalWeakTable<Sprite, SKImage> Known = [];

    // Where the shadow of a point above the ground falls: to the side and up the page.
    private const float Aside = 0.55f;
    private const float Up = 0.28f;

    /// <summary>Lays what stands on the ground line down on the ground (y down).</summary>
    public static Matrix3x2 Fall(bool isMirrored) => new(1, 0, isMirrored ? Aside : -Aside, Up, 0, 0);

    public static SKMatrix Fallen(bool isMirrored) => new(1, isMirrored ? Aside : -Aside, 0, 0, Up, 0, 0, 0, 1);

    public static SKImage Of(Sprite sprite) => Known.GetValue(sprite, Make);

    /// <summary>Draws the shadow that a sprite standing at y = 0 throws on the ground.</summary>
    public static void DrawFallen(SKCanvas canvas, Sprite sprite, SKRect place, float alpha, bool isMirrored)
    {
        int before = canvas.Save();
        canvas.Concat(Fallen(isMirrored));
        place.Inflate(Margin, Margin);
        canvas.DrawImage(Of(sprite), place, Painter.Smooth, Painter.Current.Fill(Color.Black, alpha));
        canvas.RestoreToCount(before);
    }

    private static SKImage Make(Sprite sprite)
    {
        int width = (int)MathF.Ceiling((sprite.Width + (2 * Margin)) * Scale);
        int height = (int)MathF.Ceiling((sprite.Height + (2 * Margin)) * Scale);
        using var surface = SKSurface.Create(new SKImageInfo(width, height, SKColorType.Rgba8888, SKAlphaType.Premul));
        using var night = SKColorFilter.CreateBlendMode(new SKColor(0x1E, 0x16, 0x38), SKBlendMode.SrcIn);
        using var soft = SKImageFilter.CreateBlur(1.3f, 1.3f);
        using var paint = new SKPaint { ColorFilter = night, ImageFilter = soft };
        var canvas = surface.Canvas;
        canvas.Scale(width / (sprite.Width + (2 * Margin)), height / (sprite.Height + (2 * Margin)));
        canvas.DrawImage(
            sprite.Image,
            sprite.Source,
            SKRect.Create(Margin, Margin, sprite.Width, sprite.Height),
            new SKSamplingOptions(SKFilterMode.Linear, SKMipmapMode.Linear),
            paint);
        return surface.Snapshot();
    }
}
