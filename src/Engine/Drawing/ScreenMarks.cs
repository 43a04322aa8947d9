namespace Dusmere.Engine;

using System;
using System.Collections.Generic;
using System.Numerics;
using System.Runtime.InteropServices;
using SkiaSharp;

/// <summary>
/// Finds what has changed on the screen from one frame to the next: every visual marks what it covers with a number made of
/// all that decides its look there.
/// </summary>
internal sealed class ScreenMarks
{
    /// <summary>Pixels that a piece may creep before it counts as moved. Breathing and swaying are far slower than this a frame.</summary>
    private const float Creep = 0.7f;

    /// <summary>Smoothed edges, and pieces that have crept, reach a little beyond their place.</summary>
    private const float Fringe = 2;

    private static readonly SKRect Everything = new(-1e6f, -1e6f, 1e6f, 1e6f);

    private List<Anchor> anchors = [];
    private int piece;
    private SKMatrix place;
    private int common;

    public ChangedTiles Tiles { get; } = new();

    /// <summary>A look that differs in every frame.</summary>
    public int Moving { get; private set; }

    /// <summary>The pixels around all marks of the current visual.</summary>
    public SKRect Covered { get; private set; }

    public void BeginFrame(SKSizeI size)
    {
        Moving++;
        Tiles.BeginFrame(size);
    }

    /// <summary>The marks that follow belong to one visual, which stands there and has this look in common to them all.</summary>
    public void Begin(Visual visual, in SKMatrix visualPlace, int look)
    {
        anchors = visual.Anchors ??= [];
        piece = 0;
        place = visualPlace;
        common = look;
        Covered = SKRect.Empty;
    }

    /// <summary>A rectangle of the visual's own plane.</summary>
    public void Add(SKRect own, int look) => AddPiece(own, place, look);

    /// <summary>A rectangle of a piece that is moved within the visual's plane.</summary>
    public void Add(SKRect own, in SKMatrix within, int look) => AddPiece(own, place.PreConcat(within), look);

    public void AddEverywhere(int look) => AddOnScreen(Everything, look);

    public void AddOnScreen(SKRect pixels, int look)
    {
        pixels.Inflate(Fringe, Fringe);
        Covered = Covered.IsEmpty ? pixels : SKRect.Union(Covered, pixels);
        Tiles.Mark(pixels, HashCode.Combine(common, look));
    }

    private void AddPiece(SKRect own, in SKMatrix matrix, int look)
    {
        Vector4 x = new(own.Left, own.Right, own.Right, own.Left);
        Vector4 y = new(own.Top, own.Top, own.Bottom, own.Bottom);
        var depth = (x * matrix.Persp0) + (y * matrix.Persp1) + new Vector4(matrix.Persp2);
        if (Vector4.LessThanOrEqualAny(depth, Vector4.Zero))
        {
            AddEverywhere(HashCode.Combine(own, matrix, look));
            return;
        }

        var now = new Corners(
            ((x * matrix.ScaleX) + (y * matrix.SkewX) + new Vector4(matrix.TransX)) / depth,
            ((x * matrix.SkewY) + (y * matrix.ScaleY) + new Vector4(matrix.TransY)) / depth);
        if (piece == anchors.Count)
        {
            anchors.Add(new Anchor(now, now));
        }

        // What has come to rest is drawn once more, at its exact place.
        ref var anchor = ref CollectionsMarshal.AsSpan(anchors)[piece++];
        anchor = new Anchor(now == anchor.Last || !now.IsNear(anchor.Marked) ? now : anchor.Marked, now);
        AddOnScreen(anchor.Marked.Around, HashCode.Combine(anchor.Marked, look));
    }

    /// <summary>Where a piece was when it last counted as moved, and where in the last frame.</summary>
    internal readonly record struct Anchor(Corners Marked, Corners Last);

    internal readonly record struct Corners(Vector4 X, Vector4 Y)
    {
        public SKRect Around => new(Least(X), Least(Y), -Least(-X), -Least(-Y));

        public bool IsNear(in Corners other) =>
            Vector4.LessThanAll(Vector4.Max(Vector4.Abs(X - other.X), Vector4.Abs(Y - other.Y)), new Vector4(Creep));

        private static float Least(Vector4 four) => MathF.Min(MathF.Min(four.X, four.Y), MathF.Min(four.Z, four.W));
    }
}
