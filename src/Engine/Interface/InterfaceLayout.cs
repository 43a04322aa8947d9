/*
 * Keeps the registered canvases and layout parts, and settles them before each draw or when Settle
 * is called. Canvases are placed first; then, if the tree or a size has changed, four passes run
 * over the parts, sorted by depth. The backward loops reach children before parents, the forward
 * ones parents before children.
 */
namespace Dusmere.Engine;

using System.Collections.Generic;

/// <summary>Settles all layouts before a frame is drawn, or on demand; nothing is done while nothing has changed.</summary>
public sealed class InterfaceLayout
{
    private readonly GameLoop loop = GameLoop.Current;
    private readonly List<Canvas> canvases = [];
    private readonly List<(ILayoutPart Part, int Depth)> parts = [];
    private int orderVersion = -1;
    private int sizeVersion = -1;
    private bool isSorted;

    public InterfaceLayout() => loop.BeforeDraw += Settle;

    public static InterfaceLayout Current => GameContext.Current.Get<InterfaceLayout>();

    /// <summary>Brings all sizes and places up to date within the call.</summary>
    public void Settle()
    {
        // Stands before the version check, because Place itself compares the camera and window
        // size with the last ones.
        for (int i = 0; i < canvases.Count; i++)
        {
            canvases[i].Place();
        }

        if (orderVersion == loop.OrderVersion && sizeVersion == loop.SizeVersion)
        {
            return;
        }

        if (!isSorted || orderVersion != loop.OrderVersion)
        {
            Sort();
        }

        // Taken before the passes, so a tree change made during them is still seen by the next
        // Settle.
        orderVersion = loop.OrderVersion;
        for (int i = parts.Count - 1; i >= 0; i--)
        {
            parts[i].Part.FitWidth();
        }

        for (int i = 0; i < parts.Count; i++)
        {
            parts[i].Part.SpreadWidth();
        }

        for (int i = parts.Count - 1; i >= 0; i--)
        {
            parts[i].Part.FitHeight();
        }

        for (int i = 0; i < parts.Count; i++)
        {
            parts[i].Part.Arrange();
        }

        // Taken after the passes, so the size changes they make themselves do not cause another
        // round.
        sizeVersion = loop.SizeVersion;
    }

    internal void Add(Canvas canvas) => canvases.Add(canvas);

    internal void Remove(Canvas canvas) => canvases.Remove(canvas);

    internal void Add(ILayoutPart part)
    {
        parts.Add((part, 0));
        isSorted = false;
        loop.NoteSizeChange();
    }

    internal void Remove(ILayoutPart part)
    {
        int index = parts.FindIndex(entry => entry.Part == part);
        if (index >= 0)
        {
            // Filling the gap with the last entry avoids shifting the rest but breaks the depth
            // order, so a new sort is asked for.
            parts[index] = parts[^1];
            parts.RemoveAt(parts.Count - 1);
            isSorted = false;
        }
    }

    /// <summary>Parents stand before their children.</summary>
    private void Sort()
    {
        // Depth is the number of ancestors: 0 for a root, 2 for a grandchild.
        for (int i = 0; i < parts.Count; i++)
        {
            int depth = 0;
            for (var at = parts[i].Part.Object.Parent; at is not null; at = at.Parent)
            {
                depth++;
            }

            parts[i] = (parts[i].Part, depth);
        }

        parts.Sort(static (a, b) => a.Depth.CompareTo(b.Depth));
        isSorted = true;
    }
}
