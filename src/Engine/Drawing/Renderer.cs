namespace Dusmere.Engine;

using System;
using System.Collections.Generic;
using System.Diagnostics;
using System.Runtime.InteropServices;
using SkiaSharp;

/// <summary>
/// Draws the scenes of a game through its cameras. The list of visuals is collected anew when objects come, go or change
/// their order (<see cref="GameLoop.OrderVersion"/>); from frame to frame only distances are followed. There is no depth
/// buffer: what comes later in the list covers what comes before.
/// </summary>
public sealed class Renderer
{
    private const int Stripes = 10;
    private const int FramesPerStripe = 6;

    private readonly GameLoop loop = GameLoop.Current;
    private readonly DrawingList list = new();
    private readonly List<Camera> cameras = [];
    private readonly Dictionary<Camera, DrawingOrder> orders = [];
    private readonly List<View> views = [];
    private readonly List<(PictureTarget Target, View View)> inner = [];
    private readonly List<Placed> placed = [];
    private readonly ScreenMarks marks = new();
    private readonly Unpacker unpacker = new();
    private readonly HashSet<Visual> handedOver = [];
    private double portion;
    private int version = -1;
    private int zoom = 1;
    private bool isArranged;

    public static Renderer Current => GameContext.Current.Get<Renderer>();

    /// <summary>The graphics card's context; none when drawing in memory.</summary>
    public GRContext? Graphics { get; set; }

    /// <summary>The cameras in use, in the order in which they draw.</summary>
    public IReadOnlyList<Camera> Cameras => cameras;

    /// <summary>Whether something new is held back until its pictures are unpacked.</summary>
    public bool IsWaiting => unpacker.IsWaiting;

    /// <summary>The first camera in use on an object with a tag, or none.</summary>
    public Camera? FindCamera(string tag)
    {
        foreach (var camera in cameras)
        {
            if (camera.Object.Tag == tag)
            {
                return camera;
            }
        }

        return null;
    }

    /// <summary>
    /// Whether the next frame can be drawn in time. While workers unpack the pictures of a new window, what lay on the screen
    /// before moves on without it; where that is gone too, the last frame stays.
    /// </summary>
    /// <param name="seconds">What a frame has left to bring new pictures to the graphics card.</param>
    public bool IsReady(double seconds = 1.0 / Host.FrameRate)
    {
        portion = seconds;
        isArranged = Arrange(canWait: true);
        return isArranged;
    }

    /// <summary>Draws a whole frame; the canvas has the size of the window.</summary>
    public void Draw(SKCanvas canvas)
    {
        Arrange();
        canvas.Clear(SKColors.Black);
        foreach (var view in views)
        {
            Draw(canvas, view, area: null);
        }

        canvas.ResetMatrix();
        Quality.Current.DrawGrain(canvas, SKRect.Create(Screen.Current.WindowSize.Width * zoom, Screen.Current.WindowSize.Height * zoom));
    }

    /// <summary>
    /// Brings a canvas that still holds the frame of the last call up to date. Without a graphics card every pixel is dear, and
    /// most of a paper stage stands still.
    /// </summary>
    /// <param name="refreshes">
    /// Also draws a stripe that wanders over the screen: the graphics card forgets pictures that are not drawn for some seconds.
    /// </param>
    /// <returns>The number of pixels drawn.</returns>
    public int DrawChanges(SKCanvas canvas, bool refreshes = false)
    {
        Arrange();
        marks.BeginFrame(Screen.Current.WindowSize);
        foreach (var view in views)
        {
            Mark(view);
        }

        if (refreshes && marks.Moving % FramesPerStripe == 0)
        {
            marks.Tiles.Spoil(marks.Moving / FramesPerStripe % Stripes, Stripes);
        }

        int pixels = 0;
        foreach (var area in marks.Tiles.Find())
        {
            pixels += area.Width * area.Height;
            int before = canvas.Save();
            canvas.ResetMatrix();
            canvas.ClipRect(area);
            canvas.Clear(SKColors.Black);
            foreach (var view in views)
            {
                Draw(canvas, view, area);
            }

            Quality.Current.DrawGrain(canvas, area);
            canvas.RestoreToCount(before);
        }

        return pixels;
    }

    /// <summary>The canvas of <see cref="DrawChanges"/> has lost what it held.</summary>
    public void ForgetFrame() => marks.Tiles.Forget();

    /// <summary>The whole screen as a picture, drawn anew; a factor gives finer ones.</summary>
    public SKImage Capture(int factor = 1)
    {
        var size = Screen.Current.WindowSize;
        using var surface = CreateSurface(size.Width * factor, size.Height * factor);
        zoom = factor;
        Draw(surface.Canvas);
        zoom = 1;
        var image = surface.Snapshot();
        if (Graphics is null)
        {
            return image;
        }

        using (image)
        {
            return image.ToRasterImage(true);
        }
    }

    /// <summary>Takes off the graphics card what has not been drawn for so many milliseconds.</summary>
    internal void ForgetPictures(long rest)
    {
        Graphics?.PurgeUnusedResources(rest);
        unpacker.Forget(rest);
    }

    internal SKSurface CreateSurface(int width, int height)
    {
        var info = new SKImageInfo(width, height, SKColorType.Rgba8888, SKAlphaType.Premul);
        return Graphics is null ? SKSurface.Create(info) : SKSurface.Create(Graphics, true, info);
    }

    internal void Add(Camera camera)
    {
        cameras.Add(camera);
        orders[camera] = new DrawingOrder();
    }

    internal void Remove(Camera camera)
    {
        cameras.Remove(camera);
        orders.Remove(camera);
    }

    /// <summary>Few and nearly always in order: equal ones stay as they came.</summary>
    private void SortCameras()
    {
        for (int i = 1; i < cameras.Count; i++)
        {
            var camera = cameras[i];
            int at = i;
            for (; at > 0 && Rank(cameras[at - 1]) > Rank(camera); at--)
            {
                cameras[at] = cameras[at - 1];
            }

            cameras[at] = camera;
        }

        // Cameras that fill pictures come first: the pictures are shown by the others.
        static long Rank(Camera camera) => camera.Order + (camera.Target is null ? 1L << 32 : 0);
    }

    private void Arrange()
    {
        if (!isArranged)
        {
            Arrange(canWait: false);
        }

        isArranged = false;
    }

    /// <summary>
    /// Works out what each camera sees and where. Those that fill pictures draw at once. False when it must wait for workers.
    /// </summary>
    private bool Arrange(bool canWait)
    {
        if (version != loop.OrderVersion)
        {
            version = loop.OrderVersion;
            list.Collect(loop.Scenes);
        }

        list.BeginFrame();
        unpacker.BeginFrame();
        SortCameras();
        cameras.ForEach(static camera => camera.DrawnMask = camera.Mask);

        // What a list adds while its window waits comes when it comes.
        bool isNewView = !IsWaiting && cameras.Exists(static camera => camera.DrawnMask != camera.LastMask);
        Place(isNewView, canWait);
        if (unpacker.Finish(canWait, isNewView) && (!canWait || HandOver()))
        {
            handedOver.Clear();
            unpacker.EndWaiting();
            cameras.ForEach(static camera => camera.LastMask = camera.Mask);
        }
        else if (!ShowLastView())
        {
            return false;
        }

        foreach (var (target, view) in inner)
        {
            var canvas = target.Open(this).Canvas;
            canvas.Clear(SKColors.Transparent);
            Draw(canvas, view, area: null);
        }

        return true;
    }

    /// <summary>
    /// Brings the pictures of a view that has waited to the graphics card, as many as there is time for: all at once would hold the
    /// game up. Each visual is drawn into a single pixel, which takes them there as the frame will want them. False while some are left.
    /// </summary>
    private bool HandOver()
    {
        if (Graphics is null || !IsWaiting)
        {
            return true;
        }

        long start = Stopwatch.GetTimestamp();
        using var pixel = CreateSurface(1, 1);
        foreach (var view in views)
        {
            foreach (ref readonly var piece in CollectionsMarshal.AsSpan(placed)[view.Pieces])
            {
                var place = piece.Matrix.MapRect(piece.Visual.Bounds);
                if (!place.IntersectsWith(view.Lens.Window) || !handedOver.Add(piece.Visual))
                {
                    continue;
                }

                var middle = SKMatrix.CreateTranslation(0.5f - place.MidX, 0.5f - place.MidY);
                DrawOne(pixel.Canvas, piece.Visual, view.Lens, piece.Matrix.PostConcat(middle), piece.Alpha);
                if (Stopwatch.GetElapsedTime(start).TotalSeconds > portion)
                {
                    pixel.Flush();
                    return false;
                }
            }
        }

        return true;
    }

    /// <summary>Goes on with the layers of the last complete frame. False when they are gone, or show something new themselves.</summary>
    private bool ShowLastView()
    {
        if (cameras.Exists(static camera => camera is { LastMask: null, Target: null })
            || cameras.TrueForAll(static camera => camera.LastMask == camera.Mask))
        {
            return false;
        }

        cameras.ForEach(static camera => camera.DrawnMask = camera.LastMask ?? 0);
        Place(isNewView: false, canWait: true);
        return unpacker.Finish(canWait: true, isNewView: false);
    }

    private void Place(bool isNewView, bool canWait)
    {
        views.Clear();
        inner.Clear();
        placed.Clear();
        foreach (var camera in cameras)
        {
            if (camera.Target is { } target)
            {
                inner.Add((target, Place(camera, new Lens(camera, SKRectI.Create(target.Width, target.Height), 1), isNewView, canWait)));
            }
            else
            {
                views.Add(Place(camera, new Lens(camera, Screen.Current.Area, zoom), isNewView, canWait));
            }
        }
    }

    private View Place(Camera camera, in Lens lens, bool isNewView, bool canWait)
    {
        int first = placed.Count;
        (int mask, var visible) = (-1, lens.Window);
        foreach (var item in orders[camera].Sort(list, camera, lens, version))
        {
            ref readonly var entry = ref list[item.Tree];
            float alpha = list.GroupAlpha(entry.Group);
            if (alpha > 0 && lens.TryPlace(entry.Visual, out var matrix))
            {
                var piece = new Placed(entry.Visual, matrix, alpha, entry.Visual.IsClipped ? entry.Mask : -1);
                placed.Add(piece);
                if (canWait || Graphics is not null)
                {
                    if (piece.Mask != mask)
                    {
                        mask = piece.Mask;
                        visible = list.CutWindow(lens.Window, mask, lens);
                    }

                    unpacker.Note(entry.Visual, matrix, visible, isNewView);
                }
            }
        }

        return new View(lens, camera.Background, first..placed.Count);
    }

    private void Mark(in View view)
    {
        if (view.Background is { } background)
        {
            marks.Tiles.Mark(view.Lens.Window, background.GetHashCode());
        }

        foreach (ref var piece in CollectionsMarshal.AsSpan(placed)[view.Pieces])
        {
            var visual = piece.Visual;
            int around = HashCode.Combine(view.Lens.Window, list.LookOfMask(piece.Mask, view.Lens));
            var place = visual.Material is { Scale: not 1 and var scale }
                ? piece.Matrix.PreConcat(SKMatrix.CreateScale(scale, scale))
                : piece.Matrix;
            marks.Begin(visual, place, HashCode.Combine(around, piece.Alpha, visual.Color, visual.Material?.Look));
            if (!visual.HasFailed)
            {
                visual.Mark(marks, view.Lens);
            }

            piece.Covered = marks.Covered;
        }
    }

    private void Draw(SKCanvas canvas, in View view, SKRect? area)
    {
        int before = canvas.Save();
        canvas.ResetMatrix();
        canvas.ClipRect(view.Lens.Window);
        if (view.Background is { } background)
        {
            canvas.DrawColor(background.ToPixel());
        }

        int mask = -1;
        int unmasked = canvas.Save();
        foreach (ref readonly var piece in CollectionsMarshal.AsSpan(placed)[view.Pieces])
        {
            if (area is { } wanted && !wanted.IntersectsWith(piece.Covered))
            {
                continue;
            }

            if (piece.Mask != mask)
            {
                canvas.RestoreToCount(unmasked);
                canvas.Save();
                mask = piece.Mask;
                list.ApplyMask(canvas, mask, view.Lens);
            }

            DrawOne(canvas, piece.Visual, view.Lens, piece.Matrix, piece.Alpha);
        }

        canvas.RestoreToCount(before);
    }

    private static void DrawOne(SKCanvas canvas, Visual visual, in Lens lens, in SKMatrix place, float alpha)
    {
        int before = canvas.SaveCount;
        try
        {
            if (visual.Material is { Shown: < 1 } material)
            {
                Dissolve.Current.Draw(canvas, visual, lens, place, alpha, material.Shown);
            }
            else
            {
                visual.DrawThrough(canvas, lens, place, alpha);
            }
        }
        catch (Exception failure)
        {
            if (!visual.HasFailed)
            {
                visual.HasFailed = true;
                EngineLog.Exception(failure, visual);
            }
        }

        canvas.RestoreToCount(before);
    }

    private readonly record struct View(Lens Lens, Color? Background, Range Pieces);

    private record struct Placed(Visual Visual, SKMatrix Matrix, float Alpha, int Mask)
    {
        public SKRect Covered { get; set; }
    }
}
