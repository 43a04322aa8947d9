namespace Dusmere.Engine;

using System.Numerics;

/// <summary>A half line in space; the direction has length 1.</summary>
public readonly record struct Ray(Vector3 Start, Vector3 Direction)
{
    public Vector3 At(float distance) => Start + (Direction * distance);

    /// <summary>Distance to a plane through a place, or none when it lies behind or beside.</summary>
    public float? HitPlane(Vector3 place, Vector3 normal)
    {
        float along = Vector3.Dot(Direction, normal);
        if (System.MathF.Abs(along) < 1e-6f)
        {
            return null;
        }

        float distance = Vector3.Dot(place - Start, normal) / along;
        return distance >= 0 ? distance : null;
    }
}
