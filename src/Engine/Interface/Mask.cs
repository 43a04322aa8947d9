namespace Dusmere.Engine;

using System;
using System.Numerics;
using SkiaSharp;

/// <summary>Cuts off everything below its object at its rectangle, for the eye and for the pointer.</summary>
public class Mask : Component, IClippingMask, IInterfaceElement
{
    private SKRoundRect? round;

    public float Corner { get; set; }

    /// <summary>How far inside the rectangle it cuts; negative values leave room around it.</summary>
    public Edges Inset { get; set; }

    int IClippingMask.Look => HashCode.Combine(Object.GetOrAddRect().Min, Object.GetOrAddRect().Max, Inset, Corner);

    public SKRect Area
    {
        get
        {
            var rect = Object.GetOrAddRect();
            var min = rect.Min;
            var max = rect.Max;
            return new SKRect(min.X + Inset.Left, -max.Y + Inset.Top, max.X - Inset.Right, -min.Y - Inset.Bottom);
        }
    }

    /// <summary>Whether an object below its own is cut off, too.</summary>
    public virtual bool Cuts(SceneObject target) => true;

    public void Clip(SKCanvas canvas)
    {
        if (Corner > 0)
        {
            round ??= new SKRoundRect();
            round.SetRect(Area, Corner, Corner);
            canvas.ClipRoundRect(round, SKClipOperation.Intersect, antialias: true);
        }
        else
        {
            canvas.ClipRect(Area);
        }
    }

    public bool Contains(Vector2 local)
    {
        var rect = Object.GetOrAddRect();
        var min = rect.Min + new Vector2(Inset.Left, Inset.Bottom);
        var max = rect.Max - new Vector2(Inset.Right, Inset.Top);
        return local.X >= min.X && local.X <= max.X && local.Y >= min.Y && local.Y <= max.Y;
    }

    protected internal override void OnDestroyed() => round?.Dispose();

    protected internal override void OnEnabled() => Object.Loop.NoteOrderChange();

    protected internal override void OnDisabled() => Object.Loop.NoteOrderChange();
}
