namespace Dusmere.Engine;

using System;
using System.Collections.Generic;
using System.Numerics;

/// <summary>
/// Puts its shown children in order. They keep their own sizes unless they are stretched; switched off, it leaves them
/// where they are. Without a written size its rectangle follows the children.
/// </summary>
public abstract class LayoutGroup : Component, ILayoutPart, IInterfaceElement, IOwnSize
{
    private Edges padding;
    private Vector2 spacing;
    private Place align = Place.TopLeft;
    private bool fitsWidth;
    private bool fitsHeight;
    private int arranged;

    public Edges Padding { get => padding; set => Change(ref padding, value); }

    /// <summary>Room between the children, across and down.</summary>
    public Vector2 Spacing { get => spacing; set => Change(ref spacing, value); }

    /// <summary>Where the children gather when there is room left.</summary>
    public Place Align { get => align; set => Change(ref align, value); }

    public bool FitsWidth { get => fitsWidth; set => Change(ref fitsWidth, value); }

    public bool FitsHeight { get => fitsHeight; set => Change(ref fitsHeight, value); }

    /// <summary>The shown children that take part.</summary>
    protected List<RectPlacement> Items { get; } = [];

    public void TakeOwnSize(bool width, bool height) => (FitsWidth, FitsHeight) = (width, height);

    public void FitWidth()
    {
        Collect();
        if (fitsWidth)
        {
            Object.GetOrAddRect().Width = ContentSize().X + padding.Left + padding.Right;
        }
    }

    public void FitHeight()
    {
        if (fitsHeight)
        {
            Object.GetOrAddRect().Height = ContentSize().Y + padding.Top + padding.Bottom;
        }
    }

    public virtual void SpreadWidth()
    {
    }

    /// <summary>Puts the children in place when anything about them has changed; until then code may move them about.</summary>
    public void Arrange()
    {
        var all = default(HashCode);
        all.Add(Object.GetOrAddRect().Size);
        all.Add(padding);
        all.Add(spacing);
        all.Add(align);
        AddSettings(ref all);
        foreach (var item in Items)
        {
            all.Add(item);
            all.Add(item.Size);
        }

        int now = all.ToHashCode();
        if (now != arranged)
        {
            arranged = now;
            PutAll();
        }
    }

    protected abstract void PutAll();

    protected abstract void AddSettings(ref HashCode all);

    protected internal override void OnEnabled() => InterfaceLayout.Current.Add(this);

    protected internal override void OnDisabled() => InterfaceLayout.Current.Remove(this);

    /// <summary>What the children take together, without padding.</summary>
    protected abstract Vector2 ContentSize();

    /// <summary>The part of free room that lies left of the children, and above them.</summary>
    protected Vector2 FreeRoom(Vector2 content)
    {
        var inner = Object.GetOrAddRect().Size - new Vector2(padding.Left + padding.Right, padding.Top + padding.Bottom);
        return (inner - content) * new Vector2((int)align % 3 / 2f, (int)align / 3 / 2f);
    }

    /// <summary>Puts a child's upper left corner at a point inside the padding, measured right and down.</summary>
    protected void Put(RectPlacement item, float x, float y)
    {
        item.AnchorMin = item.AnchorMax = new Vector2(0, 1);
        var size = item.Size;
        item.AnchoredPosition = new Vector2(padding.Left + x + (size.X * item.Pivot.X), -padding.Top - y - (size.Y * (1 - item.Pivot.Y)));
    }

    protected void Change<T>(ref T field, T value)
    {
        if (!EqualityComparer<T>.Default.Equals(field, value))
        {
            field = value;
            Object?.Loop.NoteSizeChange();
        }
    }

    private void Collect()
    {
        Items.Clear();
        var children = Object.Children;
        for (int i = 0; i < children.Count; i++)
        {
            var child = children[i];
            if (child.ActiveSelf && child.Rect is not null && child.Get<LayoutExempt>() is not { Enabled: true })
            {
                // A stretched child has no size of its own to begin with.
                var size = child.Rect.Size;
                child.Rect.AnchorMin = child.Rect.AnchorMax = new Vector2(0, 1);
                child.Rect.SizeDelta = size;
                Items.Add(child.Rect);
            }
        }
    }
}

/// <summary>One of nine places in a rectangle.</summary>
public enum Place
{
    TopLeft,
    Top,
    TopRight,
    Left,
    Center,
    Right,
    BottomLeft,
    Bottom,
    BottomRight,
}
