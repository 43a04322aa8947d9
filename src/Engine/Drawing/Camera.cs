namespace Dusmere.Engine;

using System;
using System.Numerics;
using SkiaSharp;

/// <summary>
/// Looks along its object's forward and draws the visuals whose layer its mask holds. Several cameras draw one after
/// another. Screen points are pixels of <see cref="Screen"/> (origin lower left) with the depth along the view as z.
/// </summary>
public sealed class Camera : Component
{
    public const string MainTag = "MainCamera";

    private Matrix4x4 view;

    /// <summary>The first camera in use on an object with the tag <see cref="MainTag"/>, or none.</summary>
    public static Camera? Main => Renderer.Current.FindCamera(MainTag);

    /// <summary>One bit a layer.</summary>
    public uint Mask { get; set; } = uint.MaxValue;

    /// <summary>Cameras with higher values draw later.</summary>
    public int Order { get; set; }

    /// <summary>Vertical opening angle in degrees.</summary>
    public float FieldOfView { get; set; } = 60;

    /// <summary>Draws without perspective, <see cref="FlatHeight"/> units high.</summary>
    public bool IsFlat { get; set; }

    public float FlatHeight { get; set; } = 10;

    public float Near { get; set; } = 0.1f;

    public float Far { get; set; } = 2000;

    /// <summary>The part of the screen it fills, 0 to 1 from the lower left corner.</summary>
    public SKRect Part { get; set; } = new(0, 0, 1, 1);

    /// <summary>Fills its part of the screen before drawing; none keeps what is there.</summary>
    public Color? Background { get; set; }

    /// <summary>Draws into this picture instead of the screen.</summary>
    public PictureTarget? Target { get; set; }

    /// <summary>Its part of the screen in pixels, y up.</summary>
    public SKRect PixelRect
    {
        get
        {
            (float width, float height) = Target is null ? (Screen.Current.Width, Screen.Current.Height) : (Target.Width, Target.Height);
            return new SKRect(Part.Left * width, Part.Top * height, Part.Right * width, Part.Bottom * height);
        }
    }

    /// <summary>Whether the mask holds a layer.</summary>
    public bool Sees(int layer) => (Mask & (1u << layer)) != 0;

    /// <summary>The layers that it draws now: those of <see cref="Mask"/>, but for what is not ready yet.</summary>
    internal uint DrawnMask { get; set; }

    /// <summary>The layers of its last complete frame; none before that.</summary>
    internal uint? LastMask { get; set; }

    internal bool Draws(int layer) => (DrawnMask & (1u << layer)) != 0;

    /// <summary>Depth of a place along the view.</summary>
    public float DepthOf(Vector3 place) => Vector3.Transform(place, View).Z;

    public Vector3 WorldToScreen(Vector3 place)
    {
        var seen = Vector3.Transform(place, View);
        var rect = PixelRect;
        var scale = PixelsAt(seen.Z);
        return new Vector3(rect.MidX + (seen.X * scale.X), rect.MidY + (seen.Y * scale.Y), seen.Z);
    }

    /// <summary>The place at a screen point; its z is the depth along the view.</summary>
    public Vector3 ScreenToWorld(Vector3 point)
    {
        var rect = PixelRect;
        var scale = PixelsAt(point.Z);
        var seen = new Vector3((point.X - rect.MidX) / scale.X, (point.Y - rect.MidY) / scale.Y, point.Z);
        return Vector3.Transform(seen, Matrix4x4.Invert(View, out var back) ? back : Matrix4x4.Identity);
    }

    /// <summary>0 to 1 across the camera's part of the screen, with the depth as z.</summary>
    public Vector3 WorldToViewport(Vector3 place)
    {
        var point = WorldToScreen(place);
        var rect = PixelRect;
        return new Vector3((point.X - rect.Left) / rect.Width, (point.Y - rect.Top) / rect.Height, point.Z);
    }

    public Vector3 ViewportToWorld(Vector3 point)
    {
        var rect = PixelRect;
        return ScreenToWorld(new Vector3(rect.Left + (point.X * rect.Width), rect.Top + (point.Y * rect.Height), point.Z));
    }

    /// <summary>The line that all places behind a screen point lie on.</summary>
    public Ray ScreenRay(Vector2 point)
    {
        var far = ScreenToWorld(new Vector3(point, 100));
        var start = IsFlat ? ScreenToWorld(new Vector3(point, 0)) : Object.Position;
        return new Ray(start, Vector3.Normalize(far - start));
    }

    /// <summary>Puts a canvas object upright before this camera, so that a number of its units fills the height.</summary>
    public void PlaceCanvas(SceneObject canvas, float distance, float unitsHigh)
    {
        float height = IsFlat ? FlatHeight : 2 * distance * MathF.Tan(FieldOfView * MathF.PI / 360);
        canvas.Rotation = Object.Rotation;
        canvas.Position = Object.Position + (Object.Forward * distance);
        canvas.WorldScale = new Vector3(height / unitsHigh);
    }

    internal Matrix4x4 View
    {
        get
        {
            // The object's scale does not count: a camera has a place and a turn.
            var place = Matrix4x4.CreateFromQuaternion(Object.Rotation);
            place.Translation = Object.Position;
            return Matrix4x4.Invert(place, out view) ? view : Matrix4x4.Identity;
        }
    }

    /// <summary>Pixels a unit of space at a depth.</summary>
    internal Vector2 PixelsAt(float depth)
    {
        float distance = MathF.Abs(depth) < 1e-5f ? 1e-5f : depth;
        float scale = PixelRect.Height / (IsFlat ? FlatHeight : 2 * MathF.Tan(FieldOfView * MathF.PI / 360) * distance);
        return new Vector2(scale);
    }

    protected internal override void OnEnabled() => Renderer.Current.Add(this);

    protected internal override void OnDisabled()
    {
        Renderer.Current.Remove(this);
        LastMask = null;
    }
}
