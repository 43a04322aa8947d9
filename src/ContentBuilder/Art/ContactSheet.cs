/*
 * Lays the pictures out in rows in the order given, then draws them with their names and writes a
 * PNG. Two passes are needed, because the height of the image is known only when the last row is
 * placed. Places are in the sprites' own units; the canvas does the scaling.
 */
namespace Dusmere.ContentBuilder.Art;

using System;
using System.Collections.Generic;
using System.IO;
using System.Linq;
using SkiaSharp;

/// <summary>All pictures of a set on one table, with their names: the quickest way to look at them.</summary>
internal static class ContactSheet
{
    private const float Label = 18;
    private const float Gap = 10;

    public static void Write(IReadOnlyList<Sprite> sprites, string file)
    {
        float area = sprites.Sum(sprite => (sprite.Width + Gap) * (sprite.Height + Gap + Label));
        // The factor makes the sheet about 1.7 times as wide as high: an area of 1,000,000 gives
        // about 1304 by 767. The widest picture still fits into a row with its gaps. An empty list
        // fails at Max.
        float width = Math.Max(MathF.Sqrt(area * 1.7f), sprites.Max(sprite => sprite.Width) + 2 * Gap);
        var places = new List<(Sprite Sprite, SKPoint At)>();
        var (x, y, row) = (Gap, Gap, 0f);
        foreach (var sprite in sprites)
        {
            if (x + sprite.Width + Gap > width)
            {
                (x, y, row) = (Gap, y + row, 0);
            }

            places.Add((sprite, new SKPoint(x, y)));
            x += sprite.Width + Gap;
            row = Math.Max(row, sprite.Height + Gap + Label);
        }

        // Aims at a width of 2200 pixels: a sheet 4400 wide is halved, one 1000 wide just doubled.
        float scale = Math.Clamp(2200 / width, 0.2f, 2);
        using var surface = SKSurface.Create(new SKImageInfo((int)(width * scale), (int)((y + row) * scale)));
        var canvas = surface.Canvas;
        canvas.Clear(SKColor.Parse("#6E5A86"));
        canvas.Scale(scale);
        using var font = new SKFont(SKTypeface.Default, 10);
        using var ink = new SKPaint { Color = SKColors.White, IsAntialias = true };
        foreach (var (sprite, at) in places)
        {
            using var picture = sprite.Unpack();
            canvas.DrawImage(
                picture,
                SKRect.Create(at.X, at.Y, sprite.Width, sprite.Height),
                new SKSamplingOptions(SKFilterMode.Linear, SKMipmapMode.Linear));
            canvas.DrawText(sprite.Name, at.X, at.Y + sprite.Height + 11, SKTextAlign.Left, font, ink);
        }

        using var image = surface.Snapshot();
        using var data = image.Encode(SKEncodedImageFormat.Png, 90);
        using var output = File.Create(file);
        data.SaveTo(output);
    }
}
