namespace Dusmere.ContentBuilder.Art;

using System;
using System.Collections.Generic;
using SkiaSharp;
using Svg.Skia;

/// <summary>Draws an SVG and gives it what all paper of the book has: cut-out rim, lift shadow and grain.</summary>
internal static class PictureFinisher
{
    /// <summary>
    /// In units: at scale 2 the fire comes in 28 pixels at most.
    /// </summary>
    private const float ScorchDepth = 14;
    private static readonly SKShader Grain = PaperGrain.Create();
    private static readonly SKColor Night = SKColor.Parse("#1E1638");

    public static IEnumerable<Sprite> Finish(string file, string source, SpriteSettings settings)
    {
        using var svg = new SKSvg();
        var picture = svg.FromSvg(source)
            ?? throw new ArtException(file, 1, "cannot be drawn");
        var size = picture.CullRect.Size;
        if (size.Width < 1 || size.Height < 1)
        {
            throw new ArtException(file, 1, "has no size: give it a viewBox, a width and a height");
        }

        using var plain = Draw(size, settings.Scale, canvas => canvas.DrawPicture(picture));
        // One unit of slack is granted: a rim of 5 at scale 2 looks for paint in the outer 8
        // pixels, not 10.
        if (settings.Rim > 0 && CutOut.IsCramped(plain, (int)((settings.Rim - 1) * settings.Scale)))
        {
            throw new ArtException(file, 1, $"the rim would be cut off: leave {settings.Rim} units free on all sides");
        }

        using var finished = Finished(plain, size, settings);
        yield return Sprite.Of("", finished, size, settings);
        if (settings.Part <= 0)
        {
            yield break;
        }

        var wide = new SKSize(size.Width + 2 * settings.Part, size.Height + 2 * settings.Part);
        int edge = (int)MathF.Ceiling(settings.Part * settings.Scale);
        using var silhouette = CutOut.Grow(plain, edge, edge, settings.IsBurnt);
        // The pivot is a fraction of the sheet, so it is worked out again for the wider one to
        // stay on the same point: 0.2 of 100 units with a part of 10 becomes (20 + 10) / 120 =
        // 0.25.
        yield return Sprite.Of("@rim", silhouette, wide, settings with
        {
            PivotX = (settings.PivotX * size.Width + settings.Part) / wide.Width,
            PivotY = (settings.PivotY * size.Height + settings.Part) / wide.Height,
        });
    }

    /// <summary>
    /// The order of the layers matters: scorch and grain colour only what is already painted, and
    /// the shadow comes last, beneath everything, so that neither touches it.
    /// </summary>
    private static SKImage Finished(SKImage plain, SKSize size, SpriteSettings settings) => Draw(size, settings.Scale, canvas =>
    {
        // Draw has scaled the canvas to units; the layers here are already in pixels, so that is
        // undone.
        canvas.Scale(1 / settings.Scale);
        // Over a rim the picture shows only where the rim has paint, so it can't stick out where
        // fire has eaten the edge. Without a rim the canvas is still empty and SrcATop would draw
        // nothing.
        using var over = new SKPaint { BlendMode = settings.Rim > 0 ? SKBlendMode.SrcATop : SKBlendMode.SrcOver };
        if (settings.Rim > 0)
        {
            // No edge is added, so the rim has the plain picture's size and both lie at 0, 0.
            using var rim = CutOut.Grow(plain, settings.Rim * settings.Scale, 0, settings.IsBurnt);
            canvas.DrawImage(rim, 0, 0, SKSamplingOptions.Default);
        }

        canvas.DrawImage(plain, 0, 0, SKSamplingOptions.Default, over);
        if (settings.IsBurnt)
        {
            using var scorch = CutOut.Scorch(plain, ScorchDepth * settings.Scale);
            using var atop = new SKPaint { BlendMode = SKBlendMode.SrcATop };
            canvas.DrawImage(scorch, 0, 0, SKSamplingOptions.Default, atop);
        }

        if (settings.Grain > 0)
        {
            using var paint = new SKPaint
            {
                Shader = Grain,
                BlendMode = SKBlendMode.SrcATop,
                ColorF = new SKColorF(1, 1, 1, settings.Grain * 4),
            };
            canvas.DrawPaint(paint);
        }

        if (settings.Shadow > 0)
        {
            float soft = settings.Shadow * settings.Scale;
            // The shadow is cast by all layers together. A shadow of 4 at scale 2 makes soft 8:
            // moved by 2 and 4.8 pixels, blurred by 4.4.
            using var whole = canvas.Surface!.Snapshot();
            using var filter = SKImageFilter.CreateDropShadowOnly(
                soft * 0.25f, soft * 0.6f, soft * 0.55f, soft * 0.55f, Night.WithAlpha(120));
            using var paint = new SKPaint { ImageFilter = filter, BlendMode = SKBlendMode.DstOver };
            canvas.DrawImage(whole, 0, 0, SKSamplingOptions.Default, paint);
        }
    });

    private static SKImage Draw(SKSize size, float scale, Action<SKCanvas> draw)
    {
        // Part pixels are rounded up, so 10.3 units at scale 2 take 21 pixels. CutOut reads alpha
        // from the top byte of each pixel and relies on this colour type.
        var info = new SKImageInfo(
            (int)MathF.Ceiling(size.Width * scale),
            (int)MathF.Ceiling(size.Height * scale),
            SKColorType.Rgba8888,
            SKAlphaType.Premul);
        using var surface = SKSurface.Create(info);
        surface.Canvas.Scale(scale);
        draw(surface.Canvas);
        return surface.Snapshot();
    }
}
