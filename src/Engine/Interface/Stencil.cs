namespace Dusmere.Engine;

using System;
using System.Numerics;
using SkiaSharp;

/// <summary>A plain sheet with a rounded hole cut into it.</summary>
public sealed class Stencil : InterfaceVisual
{
    private readonly SKRoundRect outer = new();
    private readonly SKRoundRect inner = new();

    /// <summary>In the object's own units.</summary>
    public Vector2 HoleCenter { get; set; }

    public Vector2 HoleSize { get; set; }

    public float Corner { get; set; }

    /// <summary>Whether the pointer reaches what is seen through the hole.</summary>
    public bool IsHoleOpen { get; set; }

    public override bool IsHit(Vector2 local)
    {
        var way = Vector2.Abs(local - HoleCenter) * 2;
        return base.IsHit(local) && !(IsHoleOpen && way.X < HoleSize.X && way.Y < HoleSize.Y);
    }

    public override void Draw(SKCanvas canvas, float groupAlpha)
    {
        var paint = Painter.Current.Fill(Color, groupAlpha);
        if (HoleSize == Vector2.Zero)
        {
            canvas.DrawRect(Bounds, paint);
            return;
        }

        var hole = SKRect.Create(HoleCenter.X - (HoleSize.X / 2), -HoleCenter.Y - (HoleSize.Y / 2), HoleSize.X, HoleSize.Y);

        // A hole may reach over the edge, but must lie within what it is cut from.
        outer.SetRect(SKRect.Union(Bounds, SKRect.Inflate(hole, 1, 1)));
        inner.SetRect(hole, Corner, Corner);
        canvas.DrawRoundRectDifference(outer, inner, paint);
    }

    internal override void Mark(ScreenMarks marks, in Lens lens)
    {
        if (Color.A > 0)
        {
            marks.Add(Bounds, HashCode.Combine(HoleCenter, HoleSize, Corner));
        }
    }

    protected internal override void OnDestroyed()
    {
        outer.Dispose();
        inner.Dispose();
    }
}
