/*
 * Computes a grid from one cell size: InRow settles the columns, ContentSize the room they need,
 * and PutAll starts from what FreeRoom returns for that size.
 */
namespace Dusmere.Engine;

using System;
using System.Numerics;

/// <summary>Children in cells of one size, row by row.</summary>
public sealed class GridLayout : LayoutGroup
{
    private Vector2 cell = new(100);
    private int columns;

    public Vector2 Cell { get => cell; set => Change(ref cell, value); }

    /// <summary>Cells in a row; 0 for as many as fit.</summary>
    public int Columns { get => columns; set => Change(ref columns, value); }

    private int InRow
    {
        get
        {
            if (columns > 0)
            {
                return columns;
            }

            float width = Object.GetOrAddRect().Width - Padding.Left - Padding.Right;
            // When the width follows the content it cannot limit the columns, so all items share
            // one row. Otherwise n cells need only n - 1 gaps, hence the extra gap: width 320,
            // cell 100, gap 10 gives 330.01 / 110 = 3. The 0.01 absorbs rounding.
            return FitsWidth ? Math.Max(1, Items.Count) : Math.Max(1, (int)((width + Spacing.X + 0.01f) / Math.Max(1, cell.X + Spacing.X)));
        }
    }

    protected override void AddSettings(ref HashCode all)
    {
        all.Add(cell);
        all.Add(columns);
    }

    protected override void PutAll()
    {
        int inRow = InRow;
        var start = FreeRoom(ContentSize());
        for (int i = 0; i < Items.Count; i++)
        {
            Items[i].Size = cell;
            // With 3 in a row, item 4 lands in column 1, row 1.
            Put(Items[i], start.X + (i % inRow * (cell.X + Spacing.X)), start.Y + (i / inRow * (cell.Y + Spacing.Y)));
        }
    }

    protected override Vector2 ContentSize()
    {
        int inRow = Math.Min(InRow, Items.Count);
        // Rounds up: 7 items at 3 in a row give 3 rows.
        int rows = inRow == 0 ? 0 : (Items.Count + inRow - 1) / inRow;
        return new Vector2(Length(inRow, cell.X, Spacing.X), Length(rows, cell.Y, Spacing.Y));

        static float Length(int count, float size, float gap) => count == 0 ? 0 : (count * (size + gap)) - gap;
    }
}
