namespace Dusmere.ContentBuilder.Art;

using System;
using System.Collections.Generic;
using System.Globalization;
using System.IO;
using System.Linq;
using System.Text;
using SkiaSharp;

/// <summary>Packs the pictures of a set into one image and writes it with its index.</summary>
internal static class Atlas
{
    private const int Gap = 4;
    private const int LargestSide = 8192;

    /// <summary>Rows of falling height: simple, and little is lost since most pictures of a set are alike.</summary>
    public static SKSizeI Pack(IReadOnlyList<Sprite> sprites)
    {
        var area = sprites.Sum(sprite => (double)(sprite.Image.Width + Gap) * (sprite.Image.Height + Gap));
        var width = Math.Max((int)Math.Sqrt(area * 1.08), sprites.Max(sprite => sprite.Image.Width) + Gap);

        // Where the rows break decides how much is lost, and the game holds all of it in memory.
        var widths = Enumerable.Range(0, 40).Select(step => width + (width * step / 100)).Where(wider => wider == width || wider <= LargestSide);
        return PackRows(sprites, widths.MinBy(wider => (long)wider * PackRows(sprites, wider).Height));
    }

    private static SKSizeI PackRows(IReadOnlyList<Sprite> sprites, int width)
    {
        var (x, y, row) = (0, 0, 0);
        foreach (var sprite in sprites.OrderByDescending(sprite => sprite.Image.Height).ThenBy(sprite => sprite.Name, StringComparer.Ordinal))
        {
            if (x + sprite.Image.Width + Gap > width) (x, y, row) = (0, y + row, 0);
            (sprite.X, sprite.Y) = (x, y);
            x += sprite.Image.Width + Gap;
            row = Math.Max(row, sprite.Image.Height + Gap);
        }
        return new SKSizeI(width, y + row);
    }

    public static void Write(string set, IReadOnlyList<Sprite> sprites, string folder)
    {
        var size = Pack(sprites);
        if (size.Width > LargestSide || size.Height > LargestSide)
            throw new ArtException(set, 0, $"the atlas would be {size.Width} x {size.Height} pixels, more than {LargestSide}: split the set");
        using var surface = SKSurface.Create(new SKImageInfo(size.Width, size.Height, SKColorType.Rgba8888, SKAlphaType.Premul));
        using var copy = new SKPaint { BlendMode = SKBlendMode.Src };
        var index = new StringBuilder();
        foreach (var sprite in sprites)
        {
            surface.Canvas.DrawImage(sprite.Image, sprite.X, sprite.Y, SKSamplingOptions.Default, copy);
            var settings = sprite.Settings;
            var numbers = new[]
            {
                sprite.X, sprite.Y, sprite.Image.Width, sprite.Image.Height, sprite.Width, sprite.Height,
                settings.PivotX, settings.PivotY, settings.Border[0], settings.Border[1], settings.Border[2], settings.Border[3],
            };
            var cells = string.Join('\t', numbers.Select(number => number.ToString("0.####", CultureInfo.InvariantCulture)));
            foreach (var name in settings.Also.Prepend(sprite.Name)) index.Append(name).Append('\t').Append(cells).Append('\n');
        }
        using var image = surface.Snapshot();
        using var pixels = image.PeekPixels() ?? throw new InvalidOperationException("a raster image has pixels");
        using var data = pixels.Encode(new SKWebpEncoderOptions(SKWebpEncoderCompression.Lossy, 90))
            ?? throw new InvalidOperationException($"the atlas {set} cannot be written as WebP");
        using (var file = File.Create(Path.Combine(folder, set + ".webp"))) data.SaveTo(file);
        File.WriteAllText(Path.Combine(folder, set + ".txt"), index.ToString());
    }
}
