/*
 * Builds a triangle mesh around a line of screen points and draws it in one call. Callers clear
 * it, add points in order along the band, then either draw it or mark the pixels it covers. The
 * arrays for corners, colours and indices are kept from one use to the next and rebuilt only when
 * the points outgrow them.
 */
namespace Dusmere.Engine;

using System;
using System.Numerics;
using SkiaSharp;

/// <summary>Draws a band of changing width and colour through screen points, with soft edges.</summary>
internal sealed class Ribbon
{
    private const float Softness = 0.75f;

    // Four corners a point: the soft outer edge, the full inner part, and the same on the other side.
    private const int Corners = 4;
    /// <summary>
    /// Indices between two neighbouring points: three bands of two triangles with three corners
    /// each.
    /// </summary>
    private const int Triangles = 18;

    private readonly SKPaint paint = new() { Color = SKColors.White };
    private (Vector2 Point, float Width, Color Color)[] points = new (Vector2, float, Color)[16];
    private SKPoint[] corners = [];
    private SKColor[] colors = [];
    private ushort[] indices = [];
    private int count;

    public void Clear() => count = 0;

    public void Add(Vector2 point, float width, Color color)
    {
        if (count == points.Length)
        {
            Array.Resize(ref points, count * 2);
        }

        points[count++] = (point, width, color);
    }

    public void Mark(ScreenMarks marks)
    {
        for (int i = 1; i < count; i++)
        {
            var (from, to) = (points[i - 1], points[i]);
            // Half the wider end is enough here: AddOnScreen adds a fringe of 2 pixels, which also
            // takes in the soft edge.
            float reach = Math.Max(from.Width, to.Width) / 2;
            var place = new SKRect(from.Point.X, from.Point.Y, to.Point.X, to.Point.Y).Standardized;
            marks.AddOnScreen(SKRect.Inflate(place, reach, reach), HashCode.Combine(from, to));
        }
    }

    public void Draw(SKCanvas canvas)
    {
        if (count < 2)
        {
            return;
        }

        Prepare();
        for (int i = 0; i < count; i++)
        {
            (var point, float width, var color) = points[i];
            // The direction at a point runs from its predecessor to its successor; the first and
            // last points stand in for the neighbour they lack. Where both coincide there is no
            // direction, and the band shrinks to no width.
            var way = points[Math.Min(i + 1, count - 1)].Point - points[Math.Max(i - 1, 0)].Point;
            var side = way.LengthSquared() < 1e-6f ? Vector2.Zero : Vector2.Normalize(new Vector2(-way.Y, way.X));
            // A width of 4 is opaque up to 1.25 from the middle and fades out at 2.75; below 1.5
            // the opaque part has no width.
            var inner = side * MathF.Max(0, (width / 2) - Softness);
            var outer = side * ((width / 2) + Softness);
            var full = color.ToPixel();
            var clear = full.WithAlpha(0);
            Set((i * Corners) + 0, point - outer, clear);
            Set((i * Corners) + 1, point - inner, full);
            Set((i * Corners) + 2, point + inner, full);
            Set((i * Corners) + 3, point + outer, clear);
        }

        // The arrays are drawn whole: what is left over has no size.
        corners.AsSpan(count * Corners).Fill(corners[(count * Corners) - 1]);
        // The points are already in screen pixels.
        canvas.ResetMatrix();
        // Dst keeps the corners' colours and ignores the paint's white.
        canvas.DrawVertices(SKVertexMode.Triangles, corners, null, colors, SKBlendMode.Dst, indices, paint);
    }

    private void Set(int corner, Vector2 place, SKColor color)
    {
        corners[corner] = new SKPoint(place.X, place.Y);
        colors[corner] = color;
    }

    private void Prepare()
    {
        if (corners.Length >= count * Corners)
        {
            return;
        }

        // Sized by the room for points, not their count, so adding a few more needs no new arrays.
        int room = points.Length;
        corners = new SKPoint[room * Corners];
        colors = new SKColor[room * Corners];
        indices = new ushort[(room - 1) * Triangles];
        int at = 0;
        for (int i = 0; i < room - 1; i++)
        {
            for (int band = 0; band < Corners - 1; band++)
            {
                int near = (i * Corners) + band;
                foreach (int corner in (ReadOnlySpan<int>)[near, near + 1, near + Corners, near + 1, near + Corners + 1, near + Corners])
                {
                    indices[at++] = (ushort)corner;
                }
            }
        }
    }
}
