namespace Dusmere.Engine;

using System;
using SkiaSharp;

/// <summary>A flat piece of one colour, centred on its object, in units of space: cells of a floor, sheets, discs.</summary>
public class Shape : Visual
{
    public float Width { get; set; } = 1;

    public float Height { get; set; } = 1;

    /// <summary>Roundness of the corners; half the size makes a disc.</summary>
    public float Corner { get; set; }

    /// <summary>Thickness of a border of <see cref="BorderColor"/> inside the edge, 0 for none.</summary>
    public float Border { get; set; }

    public Color BorderColor { get; set; } = Color.Black;

    public override SKRect Bounds => SKRect.Create(-Width / 2, -Height / 2, Width, Height);

    public sealed override void Draw(SKCanvas canvas, float groupAlpha)
    {
        var color = Material is null ? Color : Color * Material.Tint;
        var painter = Painter.Current;
        var place = Bounds;
        if (Border > 0)
        {
            Fill(canvas, place, Corner, painter.Fill(BorderColor, groupAlpha * color.A));
            place.Inflate(-Border, -Border);
        }

        Fill(canvas, place, Corner - Border, painter.Fill(color, groupAlpha));
    }

    internal override void Mark(ScreenMarks marks, in Lens lens) => marks.Add(Bounds, HashCode.Combine(Corner, Border, BorderColor));

    private static void Fill(SKCanvas canvas, SKRect place, float corner, SKPaint paint)
    {
        if (corner > 0)
        {
            canvas.DrawRoundRect(place, corner, corner, paint);
        }
        else
        {
            canvas.DrawRect(place, paint);
        }
    }
}
