/*
 * Lays out items in lines and keeps cell objects only for the lines near the view. Setting `Total`
 * sizes the content and refreshes; scrolling refreshes too, but only once the first line in view
 * has changed. A refresh queues the cells outside the range, then takes queued cells or copies of
 * the template for the indices that lack one, and `UpdateItem` fills them. `OnCreated` has to
 * measure the view first, since the line arithmetic rests on its two counts.
 */
namespace Dusmere.Game;

using System;
using System.Collections.Generic;
using System.Numerics;
using Dusmere.Engine;

/// <summary>A grid of any length that keeps only the cells in view and uses them again and again.</summary>
public sealed class CustomScrollRect : Component, IInterfaceElement, IFrameHook
{
    private readonly List<CustomScrollRectIndex> cells = [];
    private readonly Queue<CustomScrollRectIndex> unused = new();
    private int linesInView = 1;
    private int cellsPerLine = 1;
    /// <summary>
    /// Starts at -1, which `GetPosIndex` never returns, so the first refresh is not skipped.
    /// </summary>
    private int firstLine = -1;
    private int total;

    public ScrollView? Scroller { get; set; }

    public SceneObject? CellTemplate { get; set; }

    /// <summary>Space between lines.</summary>
    public int CellPadiding { get; set; }

    public float CellWidth { get; set; } = 100;

    public float CellHeight { get; set; } = 100;

    /// <summary>Fills a cell for its index.</summary>
    public Action<CustomScrollRectIndex>? UpdateItem { get; set; }

    /// <summary>Number of items in the data.</summary>
    public int Total
    {
        get => total;
        set
        {
            total = value;
            UpdateTotalSize();
            // Has to run even when the first line is the same, as the range may have grown or
            // shrunk. Cells that stay in view are not filled again.
            Refresh(always: true);
        }
    }

    private bool IsHorizontal => Scroller!.Horizontal;

    private float LineSize => IsHorizontal ? CellWidth : CellHeight;

    private RectPlacement Content => Scroller!.Content!.GetOrAddRect();

    public void AddItem(int index)
    {
        // An index equal to `total` is allowed and appends.
        if (index < 0 || index > total)
        {
            Debug.LogError("Add Error Index: " + index);
            return;
        }

        // Opens a gap at the index, which the refresh in `Total` fills if it is in view.
        ShiftFrom(index, 1);
        Total = total + 1;
    }

    public void DeleteItem(int index)
    {
        if (index < 0 || index >= total)
        {
            Debug.Log("Delete Error Index: " + index);
            return;
        }

        // An item out of view has no cell; one in view loses its cell for good instead of having
        // it queued.
        if (cells.Find(cell => cell.Index == index) is { } gone)
        {
            cells.Remove(gone);
            gone.Object.Destroy();
        }

        ShiftFrom(index + 1, -1);
        Total = total - 1;
    }

    /// <summary>Place of a cell in the content.</summary>
    public Vector3 GetPosition(int index)
    {
        (int line, int place) = Math.DivRem(index, cellsPerLine);
        return IsHorizontal
            ? new Vector3(
                (CellWidth / 2) + ((CellWidth + CellPadiding) * line), -((CellHeight + CellPadiding) * place) - (CellHeight / 2), 0)
            : new Vector3((CellWidth / 2) + (CellWidth * place), -((CellHeight + CellPadiding) * line) - (CellHeight / 2), 0);
    }

    /// <summary>Developers add an item with M.</summary>
    public void OnFrame()
    {
        if (DeveloperTools.Instance.WentDown(Key.M))
        {
            AddItem(0);
        }
    }

    protected override void OnCreated()
    {
        var view = Scroller!.Object.GetOrAddRect().Size;
        (float along, float across) = IsHorizontal ? (view.X, view.Y) : (view.Y, view.X);
        // One line more than fits, for a view that starts inside a line: 450 with lines of 100 and
        // no padding gives 5 + 1 = 6.
        linesInView = (int)MathF.Ceiling(along / (LineSize + CellPadiding)) + 1;
        cellsPerLine = Math.Max((int)(across / (IsHorizontal ? CellHeight : CellWidth)), 1);
        Scroller.Changed.Add(_ => Refresh(always: false));
    }

    private void ShiftFrom(int index, int by)
    {
        foreach (var cell in cells)
        {
            if (cell.Index >= index)
            {
                Place(cell, cell.Index + by);
            }
        }
    }

    private void Refresh(bool always)
    {
        int line = GetPosIndex();
        if (line == firstLine && !always)
        {
            return;
        }

        firstLine = line;
        int from = line * cellsPerLine;
        int to = Math.Min((line + linesInView) * cellsPerLine, total);
        DealOutViewItem(from, to);
        for (int index = from; index < to; index++)
        {
            if (!cells.Exists(cell => cell.Index == index))
            {
                CreateItem(index);
            }
        }
    }

    private void UpdateTotalSize()
    {
        // Rounds up: 10 items at 3 a line need 4 lines.
        int lines = (total + cellsPerLine - 1) / cellsPerLine;
        float length = (LineSize * lines) + (CellPadiding * Math.Max(lines - 1, 0));
        Content.Size = IsHorizontal ? Content.Size with { X = length } : Content.Size with { Y = length };
    }

    /// <summary>The first line in view.</summary>
    private int GetPosIndex()
    {
        var scrolled = Content.AnchoredPosition;
        // The content moves left or up as the list scrolls on, hence the two signs. Pulling it
        // back past the start would give a negative line, which is raised to 0.
        return Math.Max((int)MathF.Floor((IsHorizontal ? -scrolled.X : scrolled.Y) / (LineSize + CellPadiding)), 0);
    }

    /// <summary>Puts aside the cells that have left the view.</summary>
    private void DealOutViewItem(int from, int to)
    {
        // Runs backwards because `RemoveAt` moves the later cells down.
        for (int i = cells.Count - 1; i >= 0; i--)
        {
            if (cells[i].Index < from || cells[i].Index >= to)
            {
                cells[i].Object.SetActive(false);
                unused.Enqueue(cells[i]);
                cells.RemoveAt(i);
            }
        }
    }

    private void CreateItem(int index)
    {
        var cell = unused.TryDequeue(out var free)
            ? free
            : CellTemplate!.Copy(Scroller!.Content).GetOrAdd<CustomScrollRectIndex>();
        cell.Object.SetActive(true);
        Place(cell, index);
        cells.Add(cell);
        // Comes last so that the callback finds the index set. It must overwrite whatever a reused
        // cell showed before.
        UpdateItem?.Invoke(cell);
    }

    private void Place(CustomScrollRectIndex cell, int index)
    {
        cell.Index = index;
        var rect = cell.Object.GetOrAddRect();
        rect.AnchorMin = rect.AnchorMax = new Vector2(0, 1);
        var place = GetPosition(index);
        rect.AnchoredPosition = new Vector2(place.X, place.Y);
    }
}

/// <summary>On each cell: which item it shows.</summary>
public sealed class CustomScrollRectIndex : Component, IInterfaceElement
{
    public int Index { get; internal set; }
}
