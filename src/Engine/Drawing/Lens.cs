namespace Dusmere.Engine;

using System;
using System.Numerics;
using SkiaSharp;

/// <summary>A camera's numbers for one frame: turns an object's plane into a matrix for the canvas.</summary>
internal readonly struct Lens
{
    private readonly Matrix4x4 view;
    private readonly bool isFlat;
    private readonly float near;
    private readonly float far;
    private readonly float scale;
    private readonly float centerX;
    private readonly float centerY;

    /// <summary>For a camera that draws into an area of the canvas; a zoom gives finer pictures of the same view.</summary>
    public Lens(Camera camera, SKRectI area, float zoom)
    {
        view = camera.View;
        isFlat = camera.IsFlat;
        near = camera.Near;
        far = camera.Far;
        scale = camera.PixelsAt(1).Y * zoom;
        var rect = camera.PixelRect;
        Window = new SKRect(
            (area.Left + rect.Left) * zoom, (area.Bottom - rect.Bottom) * zoom,
            (area.Left + rect.Right) * zoom, (area.Bottom - rect.Top) * zoom);
        centerX = Window.MidX;
        centerY = Window.MidY;
    }

    /// <summary>The camera's part of the canvas, y down.</summary>
    public SKRect Window { get; }

    public float DepthOf(in Matrix4x4 world) =>
        (world.M41 * view.M13) + (world.M42 * view.M23) + (world.M43 * view.M33) + view.M43;

    /// <summary>The pixel where a place is seen, and the pixels of a unit of space there; false when it lies behind the camera.</summary>
    public bool TrySee(Vector3 place, out Vector2 point, out float zoom)
    {
        var seen = Vector3.Transform(place, view);
        zoom = isFlat ? scale : scale / seen.Z;
        point = new Vector2(centerX + (seen.X * zoom), centerY - (seen.Y * zoom));
        return seen.Z >= near;
    }

    /// <summary>
    /// The matrix from a visual's plane to pixels. It may reach into view although its origin does not: a large ground under the camera.
    /// </summary>
    public bool TryPlace(Visual visual, out SKMatrix matrix)
    {
        ref readonly var world = ref visual.Object.World;
        bool isPlaced = TryPlace(world, out matrix);
        if (isPlaced || isFlat)
        {
            return isPlaced;
        }

        // Not divided by the origin's depth: the canvas cuts off what has none above 0.
        var seen = world * view;
        matrix = new SKMatrix(
            (scale * seen.M11) + (centerX * seen.M13),
            -((scale * seen.M21) + (centerX * seen.M23)),
            (scale * seen.M41) + (centerX * seen.M43),
            (-scale * seen.M12) + (centerY * seen.M13),
            (scale * seen.M22) - (centerY * seen.M23),
            (-scale * seen.M42) + (centerY * seen.M43),
            seen.M13,
            -seen.M23,
            seen.M43);
        var bounds = visual.Bounds;
        float middle = seen.M43 + (seen.M13 * bounds.MidX) - (seen.M23 * bounds.MidY);
        float reach = (MathF.Abs(seen.M13 * bounds.Width) + MathF.Abs(seen.M23 * bounds.Height)) / 2;
        return middle + reach >= near && middle - reach <= far;
    }

    /// <summary>The matrix from an object's plane (y down) to pixels; false when it lies behind the camera or too far away.</summary>
    public bool TryPlace(in Matrix4x4 world, out SKMatrix matrix)
    {
        var origin = Vector3.Transform(world.Translation, view);
        if (origin.Z < near || origin.Z > far)
        {
            matrix = SKMatrix.Identity;
            return false;
        }

        var x = Vector3.TransformNormal(new Vector3(world.M11, world.M12, world.M13), view);
        var y = -Vector3.TransformNormal(new Vector3(world.M21, world.M22, world.M23), view);
        if (isFlat)
        {
            matrix = new SKMatrix(
                scale * x.X, scale * y.X, centerX + (scale * origin.X),
                -scale * x.Y, -scale * y.Y, centerY - (scale * origin.Y),
                0, 0, 1);
            return true;
        }

        // All nine are divided by the origin's depth, so that pieces facing the camera get a plain, quick matrix.
        float whole = 1 / origin.Z;
        float zoom = scale * whole;
        float turnX = Tilt(x.Z * whole);
        float turnY = Tilt(y.Z * whole);
        matrix = new SKMatrix(
            (zoom * x.X) + (centerX * turnX), (zoom * y.X) + (centerX * turnY), centerX + (zoom * origin.X),
            (-zoom * x.Y) + (centerY * turnX), (-zoom * y.Y) + (centerY * turnY), centerY - (zoom * origin.Y),
            turnX, turnY, 1);
        return true;

        static float Tilt(float value) => value is > -1e-7f and < 1e-7f ? 0 : value;
    }
}
