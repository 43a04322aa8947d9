namespace Dusmere.ContentBuilder.Art;

using System;
using System.Collections.Generic;
using System.Globalization;
using System.IO;
using System.Linq;
using System.Text;
using SkiaSharp;

/// <summary>Packs the pictures of a set into one image, or one after another into a file, and writes their index.</summary>
internal static class Atlas
{
    private const int Gap = 4;
    private const int LargestSide = 8192;

    /// <summary>The kinds of files that a set can consist of; the index comes last.</summary>
    public static IReadOnlyList<string> Kinds { get; } = [".webp", ".pack", ".txt"];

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

    public static void Remove(string set, string folder)
    {
        foreach (var kind in Kinds) File.Delete(Path.Combine(folder, set + kind));
    }

    public static void Write(string set, IReadOnlyList<Sprite> sprites, string folder)
    {
        var index = new StringBuilder();
        var isApart = sprites.All(sprite => sprite.Settings.Apart);
        using (var file = File.Create(Path.Combine(folder, set + (isApart ? ".pack" : ".webp"))))
        {
            if (!isApart) WriteTogether(set, sprites, file);
            foreach (var sprite in sprites)
            {
                var start = file.Position;
                if (isApart) Encode(sprite.Image, file);
                var cells = Cells(sprite) + (isApart ? $"\t{start}\t{file.Position - start}" : "");
                foreach (var name in sprite.Settings.Also.Prepend(sprite.Name)) index.Append(name).Append('\t').Append(cells).Append('\n');
            }
        }

        File.WriteAllText(Path.Combine(folder, set + ".txt"), index.ToString());
    }

    private static void WriteTogether(string set, IReadOnlyList<Sprite> sprites, Stream file)
    {
        var size = Pack(sprites);
        if (size.Width > LargestSide || size.Height > LargestSide)
            throw new ArtException(set, 0, $"the atlas would be {size.Width} x {size.Height} pixels, more than {LargestSide}: split the set, or keep its pictures apart");
        using var surface = SKSurface.Create(new SKImageInfo(size.Width, size.Height, SKColorType.Rgba8888, SKAlphaType.Premul));
        using var copy = new SKPaint { BlendMode = SKBlendMode.Src };
        foreach (var sprite in sprites) surface.Canvas.DrawImage(sprite.Image, sprite.X, sprite.Y, SKSamplingOptions.Default, copy);
        using var image = surface.Snapshot();
        Encode(image, file);
    }

    private static void Encode(SKImage image, Stream file)
    {
        using var pixels = image.PeekPixels() ?? throw new InvalidOperationException("a raster image has pixels");
        using var data = pixels.Encode(new SKWebpEncoderOptions(SKWebpEncoderCompression.Lossy, 90))
            ?? throw new InvalidOperationException("a picture cannot be written as WebP");
        data.SaveTo(file);
    }

    private static string Cells(Sprite sprite)
    {
        var settings = sprite.Settings;
        float[] numbers =
        [
            sprite.X, sprite.Y, sprite.Image.Width, sprite.Image.Height, sprite.Width, sprite.Height,
            settings.PivotX, settings.PivotY, .. settings.Border,
        ];
        return string.Join('\t', numbers.Select(number => number.ToString("0.####", CultureInfo.InvariantCulture)));
    }
}
