namespace Dusmere.Engine;

using System.Numerics;
using SkiaSharp;

/// <summary>Something seen on an interface rectangle: it lies in its canvas, in the order of the tree.</summary>
public abstract class InterfaceVisual : Visual, IInterfaceElement, IPointerSurface
{
    public override bool FollowsCanvas => true;

    /// <summary>Whether the pointer stops here; off lets it through to what lies behind.</summary>
    public bool TakesPointer { get; set; } = true;

    /// <summary>The object's rectangle in its own plane, y down as for drawing.</summary>
    public override SKRect Bounds
    {
        get
        {
            var rect = Object.GetOrAddRect();
            var min = rect.Min;
            var max = rect.Max;
            return new SKRect(min.X, -max.Y, max.X, -min.Y);
        }
    }

    protected internal override void OnEnabled()
    {
        base.OnEnabled();
        Picking.Current.Add(this);
    }

    protected internal override void OnDisabled()
    {
        base.OnDisabled();
        Picking.Current.Remove(this);
    }

    public virtual bool IsHit(Vector2 local) => Object.GetOrAddRect().Contains(local);
}
