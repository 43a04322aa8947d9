namespace Dusmere.Engine;

using System;
using System.Collections.Generic;
using System.Numerics;
using SkiaSharp;

/// <summary>
/// Draws the scenes of a game through its cameras. The list of visuals is collected anew when objects come, go or change
/// their order (<see cref="GameLoop.OrderVersion"/>); from frame to frame only distances are followed. There is no depth
/// buffer: what comes later in the list covers what comes before.
/// </summary>
public sealed class Renderer
{
    private readonly GameLoop loop = GameLoop.Current;
    private readonly DrawingList list = new();
    private readonly List<Camera> cameras = [];
    private readonly Dictionary<Camera, DrawingOrder> orders = [];
    private int version = -1;
    private int zoom = 1;

    public static Renderer Current => GameContext.Current.Get<Renderer>();

    /// <summary>The graphics card's context; none when drawing in memory.</summary>
    public GRContext? Graphics { get; set; }

    /// <summary>The cameras in use, in the order in which they draw.</summary>
    public IReadOnlyList<Camera> Cameras => cameras;

    /// <summary>The first camera in use on an object with a tag, or none.</summary>
    public Camera? FindCamera(string tag)
    {
        foreach (Camera camera in cameras)
        {
            if (camera.Object.Tag == tag)
            {
                return camera;
            }
        }

        return null;
    }

    /// <summary>Draws a whole frame; the canvas has the size of the window.</summary>
    public void Draw(SKCanvas canvas)
    {
        if (version != loop.OrderVersion)
        {
            version = loop.OrderVersion;
            list.Collect(loop.Scenes);
        }

        list.BeginFrame();
        SortCameras();
        Screen screen = Screen.Current;
        canvas.ResetMatrix();
        canvas.Clear(SKColors.Black);
        int before = canvas.Save();
        for (int i = 0; i < cameras.Count; i++)
        {
            Camera camera = cameras[i];
            if (camera.Target is { } target)
            {
                SKCanvas inner = target.Open(this).Canvas;
                inner.ResetMatrix();
                inner.Clear(SKColors.Transparent);
                Draw(inner, new Lens(camera, SKRectI.Create(target.Width, target.Height), 1), camera);
            }
            else
            {
                Draw(canvas, new Lens(camera, screen.Area, zoom), camera);
            }
        }

        canvas.RestoreToCount(before);
    }

    /// <summary>The whole screen as a picture, drawn anew; a factor gives finer ones.</summary>
    public SKImage Capture(int factor = 1)
    {
        SKSizeI size = Screen.Current.WindowSize;
        using SKSurface surface = CreateSurface(size.Width * factor, size.Height * factor);
        zoom = factor;
        Draw(surface.Canvas);
        zoom = 1;
        SKImage image = surface.Snapshot();
        if (Graphics is null)
        {
            return image;
        }

        using (image)
        {
            return image.ToRasterImage(true);
        }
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
            Camera camera = cameras[i];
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

    private void Draw(SKCanvas canvas, in Lens lens, Camera camera)
    {
        int before = canvas.Save();
        canvas.ResetMatrix();
        canvas.ClipRect(lens.Window);
        if (camera.Background is { } background)
        {
            canvas.DrawColor(background.ToPixel());
        }

        ReadOnlySpan<DrawingOrder.Item> items = orders[camera].Sort(list, camera, lens, version);
        int mask = -1;
        int unmasked = canvas.Save();
        foreach (DrawingOrder.Item item in items)
        {
            ref readonly DrawingList.Entry entry = ref list[item.Tree];
            float alpha = list.GroupAlpha(entry.Group);
            if (alpha <= 0 || !lens.TryPlace(entry.Visual.Object.World, out SKMatrix matrix))
            {
                continue;
            }

            int wanted = entry.Visual.IsClipped ? entry.Mask : -1;
            if (wanted != mask)
            {
                canvas.RestoreToCount(unmasked);
                canvas.Save();
                list.ApplyMask(canvas, wanted, lens);
                mask = wanted;
            }

            DrawOne(canvas, entry.Visual, lens, matrix, alpha);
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
}
