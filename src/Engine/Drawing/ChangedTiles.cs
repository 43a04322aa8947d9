namespace Dusmere.Engine;

using System;
using System.Collections.Generic;
using System.Runtime.InteropServices;
using SkiaSharp;

/// <summary>
/// The screen in tiles, each with the sum of the marks that lie on it: where the sum is that of the frame before, nothing has changed.
/// </summary>
internal sealed class ChangedTiles
{
    private const int Tile = 16;

    /// <summary>What one more area costs, in tiles: each is a pass over all that lies in it.</summary>
    private const int AreaCost = 60;

    private readonly List<SKRectI> areas = [];
    private int[] tiles = [];
    private int[] before = [];
    private int columns;
    private int rows;

    public void BeginFrame(SKSizeI size)
    {
        (tiles, before) = (before, tiles);
        var grid = ((size.Width + Tile - 1) / Tile, (size.Height + Tile - 1) / Tile);
        if (grid != (columns, rows))
        {
            (columns, rows) = grid;
            tiles = new int[columns * rows];
            before = new int[columns * rows];
        }

        Array.Fill(tiles, size.GetHashCode());
    }

    /// <summary>Everything counts as changed in the next frame.</summary>
    public void Forget() => Array.Clear(tiles);

    public void Mark(SKRect pixels, int mark)
    {
        int left = (int)Math.Clamp(pixels.Left / Tile, 0, columns);
        int right = (int)Math.Clamp((pixels.Right / Tile) + 1, left, columns);
        int bottom = (int)Math.Clamp((pixels.Bottom / Tile) + 1, 0, rows);
        for (int row = (int)Math.Clamp(pixels.Top / Tile, 0, rows); row < bottom; row++)
        {
            foreach (ref int tile in tiles.AsSpan((row * columns) + left, right - left))
            {
                tile = (tile * 31) + mark;
            }
        }
    }

    /// <summary>One of so many stripes across the screen counts as changed in this frame.</summary>
    public void Spoil(int stripe, int stripes) =>
        before.AsSpan((rows * stripe / stripes * columns)..(rows * (stripe + 1) / stripes * columns)).Clear();

    /// <summary>A few rectangles of pixels that hold all changed tiles and don't overlap.</summary>
    public ReadOnlySpan<SKRectI> Find()
    {
        areas.Clear();
        Cover(Tighten(SKRectI.Create(columns, rows), out _));
        var found = CollectionsMarshal.AsSpan(areas);
        foreach (ref var area in found)
        {
            area = new SKRectI(area.Left * Tile, area.Top * Tile, area.Right * Tile, area.Bottom * Tile);
        }

        return found;
    }

    private static int TilesOf(SKRectI area) => area.Width * area.Height;

    private static SKRectI Union(SKRectI one, SKRectI other) => one.IsEmpty ? other : other.IsEmpty ? one : SKRectI.Union(one, other);

    /// <summary>Cuts an area in two for as long as that pays; gives what drawing it costs.</summary>
    private int Cover(SKRectI area)
    {
        Tighten(area, out int changed);
        if (changed == 0)
        {
            return 0;
        }

        int first = areas.Count;
        int whole = TilesOf(area) + AreaCost;
        if (TilesOf(area) - changed > AreaCost)
        {
            var (across, along) = (FindCut(area, byRows: true), FindCut(area, byRows: false));
            var cut = across.Tiles <= along.Tiles ? across : along;
            if (Cover(cut.One) + Cover(cut.Other) is var apart && apart < whole)
            {
                return apart;
            }
        }

        CollectionsMarshal.SetCount(areas, first);
        areas.Add(area);
        return whole;
    }

    /// <summary>The straight cut after which the two parts, drawn tight, are smallest.</summary>
    private (int Tiles, SKRectI One, SKRectI Other) FindCut(SKRectI area, bool byRows)
    {
        int count = byRows ? area.Height : area.Width;
        Span<SKRectI> lines = stackalloc SKRectI[count];
        Span<SKRectI> rests = stackalloc SKRectI[count + 1];
        for (int i = count - 1; i >= 0; i--)
        {
            var line = byRows
                ? SKRectI.Create(area.Left, area.Top + i, area.Width, 1)
                : SKRectI.Create(area.Left + i, area.Top, 1, area.Height);
            lines[i] = Tighten(line, out _);
            rests[i] = Union(lines[i], rests[i + 1]);
        }

        (int Tiles, SKRectI One, SKRectI Other) best = (int.MaxValue, default, default);
        SKRectI start = default;
        for (int i = 1; i < count; i++)
        {
            start = Union(start, lines[i - 1]);

            // Among equal cuts the one in the middle, which keeps the search short.
            int size = TilesOf(start) + TilesOf(rests[i]) + (Math.Abs((2 * i) - count) / 4);
            best = size < best.Tiles ? (size, start, rests[i]) : best;
        }

        return best;
    }

    /// <summary>The smallest rectangle around the changed tiles of an area.</summary>
    private SKRectI Tighten(SKRectI area, out int changed)
    {
        changed = 0;
        (int left, int top, int right, int bottom) = (columns, rows, 0, 0);
        for (int row = area.Top; row < area.Bottom; row++)
        {
            for (int column = area.Left; column < area.Right; column++)
            {
                if (tiles[(row * columns) + column] != before[(row * columns) + column])
                {
                    changed++;
                    (left, top, right, bottom) = (Math.Min(left, column), Math.Min(top, row), Math.Max(right, column + 1), row + 1);
                }
            }
        }

        return changed == 0 ? default : new SKRectI(left, top, right, bottom);
    }
}
