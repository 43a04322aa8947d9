namespace Dusmere.Engine;

using System;

/// <summary>The order in which one camera draws. It is kept, so that a frame only moves what has moved.</summary>
internal sealed class DrawingOrder
{
    private const long Unseen = long.MaxValue;

    private Item[] items = [];
    private int count;
    private int version = -1;

    /// <summary>What the camera sees, back to front.</summary>
    public ReadOnlySpan<Item> Sort(DrawingList list, Camera camera, in Lens lens, int listVersion)
    {
        if (version != listVersion)
        {
            version = listVersion;
            count = list.Count;
            if (items.Length < count)
            {
                items = new Item[count * 2];
            }

            for (int i = 0; i < count; i++)
            {
                items[i].Tree = i;
            }
        }

        var span = items.AsSpan(0, count);
        for (int i = 0; i < span.Length; i++)
        {
            span[i].Rank = Rank(list[span[i].Tree], camera, lens);
        }

        Order(span);
        int seen = span.Length;
        while (seen > 0 && span[seen - 1].Rank == Unseen)
        {
            seen--;
        }

        return span[..seen];
    }

    private static long Rank(in DrawingList.Entry entry, Camera camera, in Lens lens)
    {
        var visual = entry.Visual;
        if (entry.Root is not { } root)
        {
            return camera.Draws(visual.Object.Layer) ? Rank(visual.SortingLayer, visual.Order, lens.DepthOf(visual.Object.World)) : Unseen;
        }

        bool isSeen = camera.Draws(root.Layer) && (root.Camera.OrNone() ?? camera) == camera;
        return isSeen ? Rank(root.SortingLayer, root.Order, lens.DepthOf(((Component)root).Object.World)) : Unseen;
    }

    /// <summary>Layer, order and nearness in one number. Depths that differ by less than a hundredth count as equal.</summary>
    private static long Rank(int layer, int order, float depth)
    {
        long near = int.MaxValue - (long)Math.Clamp((depth * 100) + 0.5f, 0, int.MaxValue / 2);
        return ((long)Math.Clamp(layer, -1000, 1000) << 52) + ((long)Math.Clamp(order, -500_000, 500_000) << 32) + near;
    }

    /// <summary>Insertion is quickest for a list that is nearly in order; a thorough sort takes over when it is not.</summary>
    private static void Order(Span<Item> span)
    {
        int budget = span.Length * 8;
        for (int i = 1; i < span.Length; i++)
        {
            var item = span[i];
            int at = i;
            for (; at > 0 && item.CompareTo(span[at - 1]) < 0; at--)
            {
                span[at] = span[at - 1];
            }

            span[at] = item;
            budget -= i - at;
            if (budget < 0)
            {
                span.Sort(static (a, b) => a.CompareTo(b));
                return;
            }
        }
    }

    public struct Item : IComparable<Item>
    {
        public long Rank;
        public int Tree;

        public readonly int CompareTo(Item other)
        {
            int byRank = Rank.CompareTo(other.Rank);
            return byRank != 0 ? byRank : Tree.CompareTo(other.Tree);
        }
    }
}
