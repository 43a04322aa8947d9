namespace Dusmere.Engine;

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
        SKRect rect = camera.PixelRect;
        Window = new SKRect(
            (area.Left + rect.Left) * zoom, (area.Bottom - rect.Bottom) * zoom, (area.Left + rect.Right) * zoom, (area.Bottom - rect.Top) * zoom);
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
        Vector3 seen = Vector3.Transform(place, view);
        zoom = isFlat ? scale : scale / seen.Z;
        point = new Vector2(centerX + (seen.X * zoom), centerY - (seen.Y * zoom));
        return seen.Z >= near;
    }

    /// <summary>The matrix from an object's plane (y down) to pixels; false when it lies behind the camera or too far away.</summary>
    public bool TryPlace(in Matrix4x4 world, out SKMatrix matrix)
    {
        Vector3 origin = Vector3.Transform(world.Translation, view);
        if (origin.Z < near || origin.Z > far)
        {
            matrix = SKMatrix.Identity;
            return false;
        }

        Vector3 x = Vector3.TransformNormal(new Vector3(world.M11, world.M12, world.M13), view);
        Vector3 y = -Vector3.TransformNormal(new Vector3(world.M21, world.M22, world.M23), view);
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
