namespace Dusmere.Engine;

using System;
using System.Collections.Generic;
using SkiaSharp;

/// <summary>A sprite that stands in the scene: 100 of its units are one unit of space, its pivot lies on the object.</summary>
public class Picture : Visual
{
    public const float UnitsPerSpace = 100;

    public Sprite? Sprite { get; set; }

    /// <summary>Mirrored from left to right.</summary>
    public bool IsMirrored { get; set; }

    /// <summary>Darkness of its soft shadow on the ground, 0 for none. For things that stand on their lower edge.</summary>
    public float Shadow { get; set; }

    /// <summary>Filled with its colour instead of the sprite's own ones: flashes and outlines.</summary>
    public bool IsSilhouette { get; set; }

    /// <summary>
    /// It has no clear pixel, colour or edge to be seen: it replaces what lies beneath, which is cheaper than mixing with it.
    /// </summary>
    public bool IsBackdrop { get; set; }

    /// <summary>Width and height in units of space; 0 without a sprite.</summary>
    public (float Width, float Height) Size => Sprite is null ? default : (Sprite.Width / UnitsPerSpace, Sprite.Height / UnitsPerSpace);

    public override SKRect Bounds
    {
        get
        {
            var place = Place;
            return new SKRect(
                place.Left / UnitsPerSpace, place.Top / UnitsPerSpace, place.Right / UnitsPerSpace, place.Bottom / UnitsPerSpace);
        }
    }

    private bool HasShadow => Shadow > 0 && Quality.Current.Preset.HasShadows;

    private SKRect Place => Sprite is null
        ? SKRect.Empty
        : SKRect.Create(-Sprite.Width * Sprite.PivotX, -Sprite.Height * (1 - Sprite.PivotY), Sprite.Width, Sprite.Height);

    public sealed override void Draw(SKCanvas canvas, float groupAlpha)
    {
        if (!Sprite.IsAlive())
        {
            return;
        }

        canvas.Scale((IsMirrored ? -1 : 1) / UnitsPerSpace, 1 / UnitsPerSpace);
        var place = Place;
        if (HasShadow)
        {
            SoftShadow.DrawFallen(canvas, Sprite, place, Shadow * groupAlpha * Color.A, IsMirrored);
        }

        if (Material?.Outline is { Width: > 0 } outline && Quality.Current.HasOutlines)
        {
            DrawOutline(canvas, place, outline.Width, outline.Color, groupAlpha * Color.A);
        }

        var paint = IsSilhouette ? Painter.Current.Silhouette(Color, groupAlpha) : Painter.Current.For(Color, groupAlpha, Material);
        canvas.DrawSprite(Sprite, place, IsBackdrop ? Painter.Current.Covering : paint);
    }

    internal override void NameSprites(List<(Sprite? Sprite, bool HasShadow)> into) => into.Add((Sprite, HasShadow));

    internal override void Mark(ScreenMarks marks, in Lens lens)
    {
        if (!Sprite.IsAlive())
        {
            return;
        }

        var units = SKMatrix.CreateScale((IsMirrored ? -1 : 1) / UnitsPerSpace, 1 / UnitsPerSpace);
        int look = HashCode.Combine(Sprite.Look, Shadow, IsSilhouette);
        float outline = Material?.Outline.Width ?? 0;
        marks.Add(SKRect.Inflate(Place, outline, outline), units, look);
        if (HasShadow)
        {
            marks.Add(SKRect.Inflate(Place, SoftShadow.Margin, SoftShadow.Margin), units.PreConcat(SoftShadow.Fallen(IsMirrored)), look);
        }
    }

    /// <summary>The silhouette, shifted to eight sides: quicker than any filter.</summary>
    private void DrawOutline(SKCanvas canvas, SKRect place, float width, Color color, float alpha)
    {
        var paint = Painter.Current.Silhouette(color, alpha);
        for (int x = -1; x <= 1; x++)
        {
            for (int y = -1; y <= 1; y++)
            {
                if (x != 0 || y != 0)
                {
                    float way = x != 0 && y != 0 ? width * 0.707f : width;
                    var shifted = place;
                    shifted.Offset(x * way, y * way);
                    canvas.DrawSprite(Sprite, shifted, paint);
                }
            }
        }
    }
}
