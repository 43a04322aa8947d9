namespace Dusmere.Engine;

using System;
using SkiaSharp;

/// <summary>A picture: a part of an atlas image, with its size and origin in units.</summary>
public sealed class Sprite(string name, Lazy<SKImage> image, SKRect source, float width, float height) : IDestroyable, IAsset
{
    private SKLattice? slices;

    public Sprite(string name, SKImage image, SKRect source, float width, float height)
        : this(name, new Lazy<SKImage>(image), source, width, height)
    {
    }

    public string Name { get; } = name;

    public SKImage Image => Edition.Pixels;

    /// <summary>The part of the image, in pixels.</summary>
    public SKRect Source => Edition.Part;

    /// <summary>Size in interface units; in the scene 100 of them are one unit of space.</summary>
    public float Width { get; } = width;

    public float Height { get; } = height;

    /// <summary>Origin as a part of the size, from the lower left; figures stand on (0.5, 0).</summary>
    public float PivotX { get; init; } = 0.5f;

    public float PivotY { get; init; } = 0.5f;

    /// <summary>Borders that keep their size when the picture is stretched: left, bottom, right, top, in units.</summary>
    public (float Left, float Bottom, float Right, float Top) Border { get; init; }

    /// <summary>The same picture with one pixel a unit, and who says when to use it; only large ones have that.</summary>
    internal (Sprite Picture, SpriteSets Sets)? Small { get; init; }

    /// <summary>The one whose pixels are drawn now: this one or the small one.</summary>
    internal Sprite Edition => Small is ({ } small, { AreSmall: true }) ? small : this;

    /// <summary>The same pixels as an image of their own; none in small sets.</summary>
    internal SKImage? Cut { get => Edition.Uploaded ?? field; init; }

    /// <summary>Its pixels on the graphics card, when they are to stay there.</summary>
    internal SKImage? Uploaded { get; set; }

    /// <summary>When it was last in sight, by <see cref="Environment.TickCount64"/>.</summary>
    internal long SeenAt { get; set; }

    /// <summary>The smallest image that holds it, and its part of that.</summary>
    internal (SKImage Image, SKRect Source) Smallest => Cut is null ? (Image, Source) : (Cut, SKRect.Create(Source.Size));

    /// <summary>The parts between its borders, in pixels of <see cref="Smallest"/>; none without borders.</summary>
    internal SKLattice? Slices => Edition.slices ??= MakeSlices();

    /// <summary>Set when its atlas was unloaded: whoever still shows it draws nothing.</summary>
    public bool IsDestroyed { get; private set; }

    /// <summary>A number that tells it from other sprites, and from itself unloaded.</summary>
    internal int Look => IsDestroyed ? 0 : GetHashCode();

    private SKImage Pixels => image.Value;

    private SKRect Part => source;

    internal void Destroy()
    {
        IsDestroyed = true;
        Uploaded?.Dispose();
        Small?.Picture.Destroy();
    }

    private SKLattice? MakeSlices()
    {
        (float left, float bottom, float right, float top) = Border;
        if (left + bottom + right + top <= 0)
        {
            return null;
        }

        var bounds = SKRectI.Round(Smallest.Source);
        float x = Source.Width / Width;
        float y = Source.Height / Height;
        return new SKLattice
        {
            Bounds = bounds,
            XDivs = [bounds.Left + (int)(left * x), bounds.Right - (int)(right * x)],
            YDivs = [bounds.Top + (int)(top * y), bounds.Bottom - (int)(bottom * y)],
        };
    }
}
