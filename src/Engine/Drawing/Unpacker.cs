namespace Dusmere.Engine;

using System;
using System.Collections.Generic;
using System.Threading.Tasks;
using SkiaSharp;

/// <summary>Unpacks side by side the pictures that come into sight in one frame; drawing would take them one after another.</summary>
internal sealed class Unpacker
{
    /// <summary>Milliseconds after which the graphics card forgets a picture that was not drawn; its next use copies it anew.</summary>
    public const int PictureRest = 3000;

    private readonly HashSet<SKImage> fresh = [];
    private long now;

    /// <summary>Leaves the pixels in the drawing library's cache.</summary>
    public static void Unpack(IEnumerable<SKImage> images) => Parallel.ForEach(images, static image =>
    {
        using var pixel = new SKBitmap(1, 1);
        image.ReadPixels(pixel.Info, pixel.GetPixels(), pixel.RowBytes, 0, 0, SKImageCachingHint.Allow);
    });

    public void BeginFrame() => now = Environment.TickCount64;

    public void Note(Visual visual, in SKMatrix place, SKRect window)
    {
        if (visual.ShownSprite is not { IsDestroyed: false, Cut: null } sprite)
        {
            return;
        }

        if (now - sprite.SeenAt <= PictureRest)
        {
            sprite.SeenAt = now;
        }
        else if (place.MapRect(visual.Bounds).IntersectsWith(window))
        {
            sprite.SeenAt = now;
            if (sprite.Image.IsLazyGenerated)
            {
                fresh.Add(sprite.Image);
            }
        }
    }

    public void Finish()
    {
        if (fresh.Count > 1)
        {
            Unpack(fresh);
        }

        fresh.Clear();
    }
}
