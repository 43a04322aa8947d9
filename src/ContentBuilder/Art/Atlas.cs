namespace Dusmere.ContentBuilder.Art;

using System;
using System.Collections.Generic;
using System.Linq;
using SkiaSharp;

/// <summary>
/// The pictures of a set in one image. Rows of falling height: simple, and little is lost since most pictures of a set are alike.
/// </summary>
internal sealed class Atlas
{
    private const int Gap = 4;
    private const int LargestSide = 8192;

    /// <summary>The game unpacks an atlas whole, however little of it is seen.</summary>
    private const int MostMegabytes = 24;

    private readonly IReadOnlyList<Sprite> sprites;
    private readonly SKSizeI size;

    /// <summary>Gives every sprite its place.</summary>
    public Atlas(SpriteSet set, IReadOnlyList<Sprite> sprites)
    {
        this.sprites = sprites;
        double area = sprites.Sum(sprite => (double)(sprite.Size.Width + Gap) * (sprite.Size.Height + Gap));
        int width = Math.Max((int)Math.Sqrt(area * 1.08), sprites.Max(sprite => sprite.Size.Width) + Gap);

        // Where the rows break decides how much is lost.
        var widths = Enumerable.Range(0, 40)
            .Select(step => width + (width * step / 100))
            .Where(wider => wider == width || wider <= LargestSide);
        size = PackRows(widths.MinBy(wider => (long)wider * PackRows(wider).Height));
        double megabytes = 4e-6 * size.Width * size.Height;
        if (megabytes > MostMegabytes || Math.Max(size.Width, size.Height) > LargestSide)
        {
            throw new ArtException(
                set.SettingsFile, 1,
                $"the atlas would be {size.Width} x {size.Height} pixels and take {megabytes:0.#} MB, "
                + $"where {LargestSide} a side and {MostMegabytes} MB are the most: split the set, or write \"apart: true\"");
        }
    }

    public byte[] Draw()
    {
        using var surface = SKSurface.Create(Pixels.Info(size));
        using var copy = new SKPaint { BlendMode = SKBlendMode.Src };
        foreach (var sprite in sprites)
        {
            using var picture = sprite.Unpack();
            surface.Canvas.DrawImage(picture, sprite.X, sprite.Y, SKSamplingOptions.Default, copy);
        }

        using var image = surface.Snapshot();
        return Pixels.ToWebp(image);
    }

    private SKSizeI PackRows(int width)
    {
        var (x, y, row) = (0, 0, 0);
        foreach (var sprite in sprites
            .OrderByDescending(sprite => sprite.Size.Height)
            .ThenBy(sprite => sprite.Name, StringComparer.Ordinal))
        {
            if (x + sprite.Size.Width + Gap > width)
            {
                (x, y, row) = (0, y + row, 0);
            }

            (sprite.X, sprite.Y) = (x, y);
            x += sprite.Size.Width + Gap;
            row = Math.Max(row, sprite.Size.Height + Gap);
        }

        return new SKSizeI(width, y + row);
    }
}
