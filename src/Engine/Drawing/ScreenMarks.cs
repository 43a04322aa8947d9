namespace Dusmere.Engine;

using System;
using System.Collections.Generic;
using System.Runtime.InteropServices;
using SkiaSharp;

/// <summary>
/// Finds what has changed on the screen from one frame to the next. Every visual marks the tiles that it covers with a number
/// made of all that decides its look; a tile whose marks add up as they did in the frame before need not be drawn again.
/// </summary>
internal sealed class ScreenMarks
{
    private const int Tile = 16;

    /// <summary>Tiles that may be drawn in vain to save one area: each area costs a pass over what lies in it.</summary>
    private const int Waste = 14;

    private static readonly SKRect Everything = new(-1e6f, -1e6f, 1e6f, 1e6f);

    private readonly List<SKRectI> areas = [];
    private int[] tiles = [];
    private int[] before = [];
    private int columns;
    private int rows;
    private SKMatrix place;
    private int common;

    /// <summary>A look that differs in every frame.</summary>
    public int Moving { get; private set; }

    /// <summary>The pixels around all marks of the current visual.</summary>
    public SKRect Covered { get; private set; }

    public void BeginFrame(SKSizeI size)
    {
        Moving++;
        (tiles, before) = (before, tiles);
        var grid = ((size.Width + Tile - 1) / Tile, (size.Height + Tile - 1) / Tile);
        if (grid != (columns, rows))
        {
            (columns, rows) = grid;
            tiles = new int[columns * rows];
            before = new int[columns * rows];
        }

        Array.Fill(tiles, HashCode.Combine(size));
    }

    /// <summary>The next frame is drawn whole.</summary>
    public void Forget() => Array.Clear(tiles);

    /// <summary>The marks that follow belong to one visual, which stands there and has this in common to them all.</summary>
    public void Begin(in SKMatrix visualPlace, int look)
    {
        place = visualPlace;
        common = HashCode.Combine(visualPlace, look);
        Covered = SKRect.Empty;
    }

    /// <summary>A rectangle of the visual's own plane.</summary>
    public void Add(SKRect own, int look) => AddOnScreen(place.MapRect(own), HashCode.Combine(own, look));

    /// <summary>A rectangle of a piece that is moved within the visual's plane.</summary>
    public void Add(SKRect own, in SKMatrix within, int look) =>
        AddOnScreen(place.PreConcat(within).MapRect(own), HashCode.Combine(own, within, look));

    public void AddEverywhere(int look) => AddOnScreen(Everything, look);

    public void AddOnScreen(SKRect pixels, int look)
    {
        // Smoothed edges reach a little beyond.
        pixels.Inflate(2, 2);
        Covered = Covered.IsEmpty ? pixels : SKRect.Union(Covered, pixels);
        int mark = HashCode.Combine(common, look);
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

    /// <summary>A few rectangles of pixels that hold all changed tiles.</summary>
    /// <param name="refreshes">Adds one row of tiles, another in every frame.</param>
    public ReadOnlySpan<SKRectI> FindChanges(bool refreshes)
    {
        areas.Clear();
        for (int row = 0; row < rows; row++)
        {
            for (int column = 0; column < columns; column++)
            {
                int first = column;
                while (column < columns && tiles[(row * columns) + column] != before[(row * columns) + column])
                {
                    column++;
                }

                if (column > first)
                {
                    Join(new SKRectI(first, row, column, row + 1));
                }
            }
        }

        if (refreshes && (areas.Count != 1 || TilesOf(areas[0]) < tiles.Length))
        {
            areas.Add(SKRectI.Create(0, Moving % rows, columns, 1));
        }

        Span<SKRectI> found = CollectionsMarshal.AsSpan(areas);
        foreach (ref SKRectI area in found)
        {
            area = new SKRectI(area.Left * Tile, area.Top * Tile, area.Right * Tile, area.Bottom * Tile);
        }

        return found;
    }

    private static int TilesOf(SKRectI area) => area.Width * area.Height;

    private void Join(SKRectI area)
    {
        for (int i = areas.Count - 1; i >= 0; i--)
        {
            SKRectI both = SKRectI.Union(areas[i], area);
            if (TilesOf(both) <= TilesOf(areas[i]) + TilesOf(area) + Waste)
            {
                // Grown, it may now reach others.
                areas.RemoveAt(i);
                area = both;
                i = areas.Count;
            }
        }

        areas.Add(area);
    }
}
