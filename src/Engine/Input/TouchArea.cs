namespace Dusmere.Engine;

using System;
using System.Numerics;

/// <summary>
/// The part of a scene object that the pointer can meet: a box in the object's own space, flat when its depth is 0.
/// Switched off it lets the pointer through.
/// </summary>
public class TouchArea : Component
{
    public Vector3 Center { get; set; }

    public Vector3 Size { get; set; } = Vector3.One;

    /// <summary>The distance at which a ray meets it, or none.</summary>
    public float? Hit(in Ray ray)
    {
        if (!Matrix4x4.Invert(Object.World, out var inverse))
        {
            return null;
        }

        // The ray in the area's space keeps its measure: distances along it stay those of the world.
        var start = Vector3.Transform(ray.Start, inverse) - Center;
        var along = Vector3.TransformNormal(ray.Direction, inverse);
        var half = Vector3.Abs(Size) / 2;
        float near = 0;
        float far = float.MaxValue;
        return Cross(start.X, along.X, half.X, ref near, ref far)
            && Cross(start.Y, along.Y, half.Y, ref near, ref far)
            && Cross(start.Z, along.Z, half.Z, ref near, ref far)
            ? near
            : null;
    }

    protected internal override void OnEnabled() => Picking.Current.Add(this);

    protected internal override void OnDisabled() => Picking.Current.Remove(this);

    private static bool Cross(float start, float along, float half, ref float near, ref float far)
    {
        if (MathF.Abs(along) < 1e-9f)
        {
            return MathF.Abs(start) <= half + 1e-5f;
        }

        float first = (-half - start) / along;
        float second = (half - start) / along;
        near = MathF.Max(near, MathF.Min(first, second));
        far = MathF.Min(far, MathF.Max(first, second));
        return near <= far + 1e-4f;
    }
}
