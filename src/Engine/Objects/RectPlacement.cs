namespace Dusmere.Engine;

using System.Numerics;

/// <summary>
/// The rectangle of an interface object: anchored between two points of its parent's rectangle, y up,
/// with its own origin at the pivot.
/// </summary>
public sealed class RectPlacement
{
    private readonly SceneObject owner;
    private Vector2 anchorMin = new(0.5f);
    private Vector2 anchorMax = new(0.5f);
    private Vector2 pivot = new(0.5f);
    private Vector2 anchoredPosition;
    private Vector2 sizeDelta = new(100);

    internal RectPlacement(SceneObject owner) => this.owner = owner;

    /// <summary>Lower left anchor, 0 to 1 of the parent's rectangle.</summary>
    public Vector2 AnchorMin { get => anchorMin; set => Resize(ref anchorMin, value); }

    /// <summary>Upper right anchor, 0 to 1 of the parent's rectangle.</summary>
    public Vector2 AnchorMax { get => anchorMax; set => Resize(ref anchorMax, value); }

    public Vector2 Pivot { get => pivot; set => Change(ref pivot, value); }

    /// <summary>Place of the pivot, measured from the anchor point.</summary>
    public Vector2 AnchoredPosition { get => anchoredPosition; set => Change(ref anchoredPosition, value); }

    /// <summary>The size, less what the anchors span.</summary>
    public Vector2 SizeDelta { get => sizeDelta; set => Resize(ref sizeDelta, value); }

    /// <summary>The laid-out size. Setting it keeps anchors and pivot.</summary>
    public Vector2 Size
    {
        get => anchorMin == anchorMax ? sizeDelta : (ParentSize * (anchorMax - anchorMin)) + sizeDelta;
        set => SizeDelta = anchorMin == anchorMax ? value : value - (ParentSize * (anchorMax - anchorMin));
    }

    public float Width { get => Size.X; set => Size = new Vector2(value, Size.Y); }

    public float Height { get => Size.Y; set => Size = new Vector2(Size.X, value); }

    /// <summary>Lower left corner, measured from the lower left anchor.</summary>
    public Vector2 OffsetMin
    {
        get => anchoredPosition - (sizeDelta * pivot);
        set
        {
            var change = value - OffsetMin;
            SizeDelta -= change;
            AnchoredPosition += change * (Vector2.One - pivot);
        }
    }

    /// <summary>Upper right corner, measured from the upper right anchor.</summary>
    public Vector2 OffsetMax
    {
        get => anchoredPosition + (sizeDelta * (Vector2.One - pivot));
        set
        {
            var change = value - OffsetMax;
            SizeDelta += change;
            AnchoredPosition += change * pivot;
        }
    }

    /// <summary>Lower left corner in the object's own space.</summary>
    public Vector2 Min => -Size * pivot;

    /// <summary>Upper right corner in the object's own space.</summary>
    public Vector2 Max => Size * (Vector2.One - pivot);

    /// <summary>The point of the parent's space that the anchored position is measured from.</summary>
    internal Vector2 AnchorPoint =>
        owner.Parent?.Rect is { } above ? above.Min + (above.Size * (anchorMin + ((anchorMax - anchorMin) * pivot))) : Vector2.Zero;

    private Vector2 ParentSize => owner.Parent?.Rect?.Size ?? Vector2.Zero;

    /// <summary>Stretches the rectangle over its parent's, with a margin.</summary>
    public void Fill(float margin = 0)
    {
        AnchorMin = Vector2.Zero;
        AnchorMax = Vector2.One;
        OffsetMin = new Vector2(margin);
        OffsetMax = new Vector2(-margin);
    }

    public bool Contains(Vector2 local)
    {
        var min = Min;
        var max = Max;
        return local.X >= min.X && local.X <= max.X && local.Y >= min.Y && local.Y <= max.Y;
    }

    /// <summary>Sets everything in one go.</summary>
    internal void Place(Vector2 newAnchorMin, Vector2 newAnchorMax, Vector2 newPivot, Vector2 newPosition, Vector2 newSizeDelta)
    {
        (anchorMin, anchorMax, pivot, anchoredPosition, sizeDelta) = (newAnchorMin, newAnchorMax, newPivot, newPosition, newSizeDelta);
        owner.MarkMoved();
        owner.Loop.NoteSizeChange();
    }

    internal void CopyTo(RectPlacement copy) => copy.Place(anchorMin, anchorMax, pivot, anchoredPosition, sizeDelta);

    private void Resize(ref Vector2 field, Vector2 value)
    {
        if (field != value)
        {
            owner.Loop.NoteSizeChange();
        }

        Change(ref field, value);
    }

    private void Change(ref Vector2 field, Vector2 value)
    {
        if (field != value)
        {
            field = value;
            owner.MarkMoved();
        }
    }
}
