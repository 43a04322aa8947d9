/*
 * Lines children up along one axis, chosen by isRow, and aligns each on its own across it.
 * SpreadWidth and PutAll work on the Items that FitWidth collects, so that has to run first.
 * ContentSize serves both the group's fitted size and the free room in PutAll.
 */
namespace Dusmere.Engine;

using System;
using System.Numerics;

/// <summary>Children in one row or column.</summary>
public abstract class LineLayout(bool isRow) : LayoutGroup
{
    private bool stretches;

    /// <summary>Makes the children as high as the row, or as wide as the column.</summary>
    public bool Stretches { get => stretches; set => Change(ref stretches, value); }

    public override void SpreadWidth()
    {
        if (stretches && !isRow)
        {
            float width = Object.GetOrAddRect().Width - Padding.Left - Padding.Right;
            foreach (var item in Items)
            {
                item.Width = width;
            }
        }
    }

    protected override void AddSettings(ref HashCode all) => all.Add(stretches);

    protected override void PutAll()
    {
        // FitHeight may size the row by its tallest child, so stretching to that height waits
        // until here.
        if (stretches && isRow)
        {
            float height = Object.GetOrAddRect().Height - Padding.Top - Padding.Bottom;
            foreach (var item in Items)
            {
                item.Height = height;
            }
        }

        var content = ContentSize();
        var at = FreeRoom(content);
        foreach (var item in Items)
        {
            // Only the component across the line is used, so children of unequal size align
            // singly.
            var across = FreeRoom(item.Size);
            Put(item, isRow ? at.X : across.X, isRow ? across.Y : at.Y);
            at += item.Size + Spacing;
        }
    }

    protected override Vector2 ContentSize()
    {
        float along = 0;
        float across = 0;
        foreach (var item in Items)
        {
            var size = item.Size;
            along += isRow ? size.X + Spacing.X : size.Y + Spacing.Y;
            across = Math.Max(across, isRow ? size.Y : size.X);
        }

        // The last child has no gap after it: widths 30 and 50 with spacing 10 give 40 + 60 - 10 =
        // 90.
        along = Math.Max(0, along - (isRow ? Spacing.X : Spacing.Y));
        return isRow ? new Vector2(along, across) : new Vector2(across, along);
    }
}

public sealed class HorizontalLayout() : LineLayout(isRow: true);

public sealed class VerticalLayout() : LineLayout(isRow: false);
