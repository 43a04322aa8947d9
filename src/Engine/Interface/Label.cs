namespace Dusmere.Engine;

using System;
using System.Numerics;
using SkiaSharp;

/// <summary>A text on a rectangle. Without a written size the rectangle follows the text.</summary>
public class Label : InterfaceVisual, IOwnSize, ILayoutPart
{
    private static readonly Color Ink = new(0x3B / 255f, 0x2A / 255f, 0x22 / 255f);
    private (float Width, Vector2 Size)? measured;

    public Label()
    {
        Color = Ink;
        TakesPointer = false;
    }

    /// <summary>The finer settings of the text.</summary>
    public TextLayout Layout { get; } = new() { FontSize = 20, Anchor = TextAnchor.Middle };

    public string Text
    {
        get => Layout.Text;
        set
        {
            if (Layout.Text != (value ?? ""))
            {
                Layout.Text = value ?? "";
                NoteChange();
            }
        }
    }

    public string Font
    {
        get => Layout.Font;
        set
        {
            Layout.Font = value;
            NoteChange();
        }
    }

    public float FontSize
    {
        get => Layout.FontSize;
        set
        {
            Layout.FontSize = value;
            Layout.MaxSize = value;
            NoteChange();
        }
    }

    public TextAlignment Align { get => Layout.Alignment; set => Layout.Alignment = value; }

    public TextAnchor AlignVertical { get => Layout.Anchor; set => Layout.Anchor = value; }

    public bool Wraps
    {
        get => Layout.Wraps;
        set
        {
            Layout.Wraps = value;
            NoteChange();
        }
    }

    /// <summary>
    /// Makes the text smaller until it fits, down to <see cref="MinFontSize"/>; <see cref="FontSize"/> stays the largest.
    /// </summary>
    public bool FitsFont
    {
        get => Layout.AutoSizes;
        set
        {
            Layout.AutoSizes = value;
            NoteChange();
        }
    }

    public float MinFontSize { get => Layout.MinSize; set => Layout.MinSize = value; }

    /// <summary>The size at which it is drawn: less than <see cref="FontSize"/> when it has to shrink to fit.</summary>
    public float ShownFontSize
    {
        get
        {
            FitLayout();
            return Layout.UsedSize;
        }
    }

    public float LineSpacing
    {
        get => Layout.LineSpacing;
        set
        {
            Layout.LineSpacing = value;
            NoteChange();
        }
    }

    public float CharacterSpacing
    {
        get => Layout.CharacterSpacing;
        set
        {
            Layout.CharacterSpacing = value;
            NoteChange();
        }
    }

    public TextOverflow Overflow { get => Layout.Overflow; set => Layout.Overflow = value; }

    /// <summary>Whether the rectangle is as wide as the text.</summary>
    public bool FitsWidth { get; set; }

    /// <summary>Whether the rectangle is as high as the text.</summary>
    public bool FitsHeight { get; set; }

    /// <summary>Width and height that the text takes now; valid at once, before any layout.</summary>
    public Vector2 TextSize => Measure(FitsWidth || !Wraps ? 0 : Object.GetOrAddRect().Width);

    public void TakeOwnSize(bool width, bool height)
    {
        FitsWidth = width;
        FitsHeight = height;
        FitWidth();
        FitHeight();
    }

    public void FitWidth()
    {
        if (FitsWidth)
        {
            // A hair more than it needs, so that rounding never breaks the line.
            Object.GetOrAddRect().Width = MathF.Ceiling(Measure(0).X) + 1;
        }
    }

    public void FitHeight()
    {
        if (FitsHeight)
        {
            // A column may have stretched or narrowed it since.
            var rect = Object.GetOrAddRect();
            rect.Height = Measure(Wraps ? rect.Width : 0).Y;
        }
    }

    public sealed override void Draw(SKCanvas canvas, float groupAlpha)
    {
        var corner = FitLayout();
        Layout.Draw(canvas, corner.X, corner.Y, Color, groupAlpha, Material);
    }

    internal override void Mark(ScreenMarks marks, in Lens lens)
    {
        var corner = FitLayout();
        Layout.Mark(marks, SKMatrix.CreateTranslation(corner.X, corner.Y));
    }

    protected internal override void OnEnabled()
    {
        base.OnEnabled();
        InterfaceLayout.Current.Add(this);
    }

    protected internal override void OnDisabled()
    {
        base.OnDisabled();
        InterfaceLayout.Current.Remove(this);
    }

    private Vector2 Measure(float width)
    {
        if (measured is not { } known || known.Width != width)
        {
            measured = known = (width, Layout.Measure(width));
        }

        return known.Size;
    }

    /// <summary>Gives the text its box, and tells the upper left corner of that.</summary>
    private SKPoint FitLayout()
    {
        var place = Bounds;
        Layout.Width = place.Width;
        Layout.Height = place.Height;
        return place.Location;
    }

    private void NoteChange()
    {
        measured = null;
        if (FitsWidth || FitsHeight)
        {
            Object?.Loop.NoteSizeChange();
        }
    }
}
