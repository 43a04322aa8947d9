namespace Dusmere.Engine;

using System;
using System.Collections.Generic;
using System.Threading.Tasks;
using SkiaSharp;

/// <summary>
/// Unpacks the pictures that come into sight, before they are drawn. In play, workers take those for which a frame has no time:
/// <see cref="Renderer"/> shows nothing of a new view until all of it is ready.
/// </summary>
internal sealed class Unpacker
{
    /// <summary>Milliseconds after which the graphics card forgets a picture that was not drawn; its next use copies it anew.</summary>
    public const int PictureRest = 3000;

    /// <summary>Pixels that one core unpacks within a frame, and in the little time that the first frame of a new window leaves.</summary>
    private const int PixelsAFrame = 400_000;
    private const int PixelsANewView = 100_000;

    /// <summary>Milliseconds after which a frame comes whatever it costs, should new pictures never end.</summary>
    private const int Patience = 1000;

    private const int BytesPerPixel = 4;

    private static readonly ParallelOptions BesideTheFrame = new() { MaxDegreeOfParallelism = Math.Max(1, Environment.ProcessorCount - 1) };

    private readonly List<(Sprite? Sprite, bool HasShadow)> named = [];
    private readonly List<Arrival> arrivals = [];
    private readonly HashSet<SKImage> packed = [];
    private readonly HashSet<SKImage> begun = [];
    private readonly HashSet<SKImage> ready = [];
    private long now;
    private long forgottenUntil;
    private long waitingSince;
    private long usualCache;
    private long bytesBegun;

    /// <summary>Whether workers unpack what a coming frame will show.</summary>
    public bool IsWaiting => begun.Count > 0;

    /// <summary>Leaves the pixels in the drawing library's cache.</summary>
    public static void Unpack(IEnumerable<SKImage> images) => Parallel.ForEach(images, BesideTheFrame, static image =>
    {
        using var pixel = new SKBitmap(1, 1);
        image.ReadPixels(pixel.Info, pixel.GetPixels(), pixel.RowBytes, 0, 0, SKImageCachingHint.Allow);
    });

    public void BeginFrame()
    {
        now = Environment.TickCount64;
        if (bytesBegun > 0 && !IsWaiting)
        {
            // The last frame has drawn them all: the graphics card has their pixels now.
            bytesBegun = 0;
            SKGraphics.SetResourceCacheTotalByteLimit(usualCache);
        }
    }

    /// <summary>Looks at what lies in the frame.</summary>
    /// <param name="visual">One of its visuals.</param>
    /// <param name="place">Where it lies.</param>
    /// <param name="window">The part of the screen in which it can be seen.</param>
    /// <param name="isNewView">What is still clear counts too: a new window fades its pictures in.</param>
    public void Note(Visual visual, in SKMatrix place, SKRect window, bool isNewView)
    {
        bool isClear = visual.Color.A <= 0;
        if (isClear && !isNewView)
        {
            return;
        }

        named.Clear();
        visual.NameSprites(named);
        bool? isInSight = null;
        foreach (var (sprite, hasShadow) in named)
        {
            if (sprite is not { IsDestroyed: false, Cut: null })
            {
                continue;
            }

            // What lies beyond the edge of a list is not drawn, and the graphics card forgets it.
            if (!(isInSight ??= place.MapRect(visual.Bounds).IntersectsWith(window)))
            {
                return;
            }

            if (now - sprite.SeenAt <= PictureRest && sprite.SeenAt >= forgottenUntil)
            {
                sprite.SeenAt = isClear ? sprite.SeenAt : now;
            }
            else
            {
                arrivals.Add(new(sprite, isClear, hasShadow));
            }
        }
    }

    /// <summary>Sees to it that what was noted can be drawn. False when that takes longer than a frame has: then workers do it.</summary>
    public bool Finish(bool canWait, bool isNewView)
    {
        (long all, long largest) = (0, 0);
        foreach (var arrival in arrivals)
        {
            if (arrival.Sprite.Image is { IsLazyGenerated: true } image && !ready.Contains(image) && packed.Add(image))
            {
                long pixels = (long)image.Width * image.Height;
                all += pixels;
                largest = Math.Max(largest, pixels);
            }
        }

        bool isQuick = Math.Max(largest, all / BesideTheFrame.MaxDegreeOfParallelism) <= (isNewView ? PixelsANewView : PixelsAFrame)
            && !packed.Overlaps(begun);
        bool isEndless = IsWaiting && now - waitingSince > Patience && !packed.IsSubsetOf(begun);
        bool isDone = !canWait || isQuick || isEndless;
        if (!isDone)
        {
            Begin();
        }
        else
        {
            if (packed.Count > 1)
            {
                Unpack(packed);
            }

            foreach (var arrival in arrivals)
            {
                arrival.Sprite.SeenAt = arrival.IsClear ? arrival.Sprite.SeenAt : now;
            }
        }

        packed.Clear();
        arrivals.Clear();
        return isDone;
    }

    /// <summary>The view that was waited for is complete.</summary>
    public void EndWaiting() => begun.Clear();

    /// <summary>The graphics card has forgotten what was not drawn for so many milliseconds, and the cache all that it held.</summary>
    public void Forget(long rest)
    {
        forgottenUntil = Math.Max(forgottenUntil, Environment.TickCount64 - rest);
        if (!IsWaiting)
        {
            ready.Clear();
        }
    }

    private void Begin()
    {
        waitingSince = IsWaiting ? waitingSince : now;
        usualCache = bytesBegun > 0 ? usualCache : SKGraphics.GetResourceCacheTotalByteLimit();
        var fresh = arrivals.FindAll(arrival => packed.Contains(arrival.Sprite.Image) && begun.Add(arrival.Sprite.Image));
        if (fresh.Count == 0)
        {
            return;
        }

        // All of them must find room side by side until they are drawn.
        fresh.ForEach(arrival => bytesBegun += (long)arrival.Sprite.Image.Width * arrival.Sprite.Image.Height * BytesPerPixel);
        SKGraphics.SetResourceCacheTotalByteLimit(Math.Max(usualCache, bytesBegun + (usualCache / 4)));
        var answers = GameContext.Current.Get<MainThread>();
        GameContext.Current.Get<WorkerPool>().Start(() =>
        {
            var images = fresh.ConvertAll(static arrival => arrival.Sprite.Image);
            try
            {
                Unpack(images);
                Parallel.ForEach(
                    fresh.FindAll(static arrival => arrival.HasShadow), BesideTheFrame, static arrival => SoftShadow.Of(arrival.Sprite));
            }
            finally
            {
                answers.Post(() => ready.UnionWith(images));
            }
        });
    }

    private readonly record struct Arrival(Sprite Sprite, bool IsClear, bool HasShadow);
}
