namespace Dusmere.Engine;

using System;
using System.Collections.Generic;
using System.Numerics;
using SkiaSharp;

/// <summary>
/// A picture over a rectangle. Sprites with borders are stretched between them; without a sprite it is a plain sheet of its
/// colour. <see cref="Fill"/> shows a part of it: for bars and clocks.
/// </summary>
public class Image : InterfaceVisual, IOwnSize
{
    private Sprite? sprite;
    private bool isEmpty;
    private SKPath? wedge;
    private (FillForm Form, float Fill, FillOrigin Origin, bool Clockwise, SKRect Place) wedgeKey;

    /// <summary>
    /// An image that never got one is a plain sheet of its colour; one that is given none, since it is missing, shows nothing.
    /// </summary>
    public Sprite? Sprite
    {
        get => sprite;
        set
        {
            // What templates and copies write comes before the created-hook.
            isEmpty = value is null && (isEmpty || IsCreated || sprite is not null);
            sprite = value;
        }
    }

    /// <summary>Keeps the sprite's proportions inside the rectangle.</summary>
    public bool KeepsRatio { get; set; }

    /// <summary>Fills the rectangle in the sprite's own proportions; what is too much hangs over its edges.</summary>
    public bool Covers { get; set; }

    /// <summary>Mirrors the picture from left to right.</summary>
    public bool IsMirrored { get; set; }

    /// <summary>Roundness of a sheet without a sprite.</summary>
    public float Corner { get; set; }

    public FillForm FillForm { get; set; }

    /// <summary>The part shown, 0 to 1; counts when <see cref="FillForm"/> is set.</summary>
    public float Fill { get; set; } = 1;

    public FillOrigin FillOrigin { get; set; }

    public bool FillsClockwise { get; set; } = true;

    public void TakeOwnSize(bool width, bool height)
    {
        if (Sprite.IsAlive())
        {
            var rect = Object.GetOrAddRect();
            rect.Size = new Vector2(width ? Sprite.Width : rect.Width, height ? Sprite.Height : rect.Height);
        }
    }

    public sealed override void Draw(SKCanvas canvas, float groupAlpha)
    {
        var place = Bounds;
        if (isEmpty || Sprite is { IsDestroyed: true } || place.Width <= 0 || place.Height <= 0
            || (FillForm != FillForm.Whole && Fill <= 0))
        {
            return;
        }

        if ((KeepsRatio || Covers) && Sprite is not null)
        {
            place = Fit(place, Sprite.Width / Sprite.Height);
        }

        if (FillForm != FillForm.Whole && Fill < 1)
        {
            // The renderer restores whatever a visual has saved; without that the cut would hold for all that follow.
            canvas.Save();
            ClipFill(canvas, place);
        }

        if (IsMirrored)
        {
            canvas.Scale(-1, 1, place.MidX, 0);
        }

        if (Sprite is null)
        {
            var tint = Material is null ? Color : Color * Material.Tint;
            canvas.DrawRoundRect(place, Corner, Corner, Painter.Current.Fill(tint, groupAlpha));
        }
        else
        {
            canvas.DrawSliced(Sprite, place, Painter.Current.For(Color, groupAlpha, Material));
        }
    }

    internal override void NameSprites(List<(Sprite? Sprite, bool HasShadow)> into) => into.Add((Sprite, false));

    internal override void Mark(ScreenMarks marks, in Lens lens)
    {
        var place = Bounds;
        if (!isEmpty && Color.A > 0 && place.Width > 0 && place.Height > 0)
        {
            place = (KeepsRatio || Covers) && Sprite is not null ? Fit(place, Sprite.Width / Sprite.Height) : place;
            marks.Add(place, HashCode.Combine(Sprite?.Look, IsMirrored, Corner, FillForm, Fill, FillOrigin, FillsClockwise));
        }
    }

    protected internal override void OnDestroyed() => wedge?.Dispose();

    private SKRect Fit(SKRect place, float ratio)
    {
        float width = Covers ? Math.Max(place.Width, place.Height * ratio) : Math.Min(place.Width, place.Height * ratio);
        float height = width / ratio;
        return SKRect.Create(place.MidX - (width / 2), place.MidY - (height / 2), width, height);
    }

    private void ClipFill(SKCanvas canvas, SKRect place)
    {
        switch (FillForm)
        {
            case FillForm.Horizontal:
                float width = place.Width * Fill;
                float left = FillOrigin == FillOrigin.Right ? place.Right - width : place.Left;
                canvas.ClipRect(SKRect.Create(left, place.Top, width, place.Height));
                break;
            case FillForm.Vertical:
                float height = place.Height * Fill;
                float top = FillOrigin == FillOrigin.Top ? place.Top : place.Bottom - height;
                canvas.ClipRect(SKRect.Create(place.Left, top, place.Width, height));
                break;
            default:
                canvas.ClipPath(Wedge(place), SKClipOperation.Intersect, antialias: true);
                break;
        }
    }

    /// <summary>The pie that a radial fill shows, made anew only when it changes.</summary>
    private SKPath Wedge(SKRect place)
    {
        var key = (FillForm, Fill, FillOrigin, FillsClockwise, place);
        if (wedge is null || wedgeKey != key)
        {
            wedgeKey = key;
            wedge?.Dispose();
            float start = FillOrigin switch
            {
                FillOrigin.Top => -90,
                FillOrigin.Right => 0,
                FillOrigin.Left => 180,
                _ => 90,
            };
            float radius = place.Width + place.Height;
            var around = new SKRect(place.MidX - radius, place.MidY - radius, place.MidX + radius, place.MidY + radius);
            using var path = new SKPathBuilder();
            path.MoveTo(place.MidX, place.MidY);
            path.ArcTo(around, start, (FillsClockwise ? 360 : -360) * Fill, forceMoveTo: false);
            path.Close();
            wedge = path.Detach();
        }

        return wedge;
    }
}

/// <summary>How an image shows a part of itself.</summary>
public enum FillForm
{
    Whole,
    Horizontal,
    Vertical,
    Radial,
}

/// <summary>The side where a fill begins.</summary>
public enum FillOrigin
{
    Left,
    Right,
    Top,
    Bottom,
}
