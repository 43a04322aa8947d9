namespace Dusmere.Game;

using System;
using System.Numerics;

public static partial class MathUtil
{
    private const float DegreesPerRadian = 57.29578f;
    private const float OppositeLimit = -0.95f;
    private const float FullTurnTolerance = 0.1f;

    /// <summary>The vector turned by an angle in degrees, counter-clockwise with y up.</summary>
    public static Vector2 Deflection(Vector2 casterOri, float angle)
    {
        var (sin, cos) = MathF.SinCos(angle / DegreesPerRadian);
        return new Vector2((casterOri.X * cos) - (casterOri.Y * sin), (casterOri.X * sin) + (casterOri.Y * cos));
    }

    public static Vector2 GetPlaneNormal(Vector2 v, bool reverse) => reverse ? new Vector2(-v.Y, v.X) : new Vector2(v.Y, -v.X);

    public static Vector2 GetRight(Vector2 orientation) => new(orientation.Y, -orientation.X);

    /// <summary>Whether the two point in nearly opposite directions.</summary>
    public static bool HasApproximatedOrientation(Vector2 v1, Vector2 v2) => Vector2.Dot(Unit(v1), Unit(v2)) < OppositeLimit;

    /// <summary>Whether a point, seen from the tip, lies in a fan that opens around a direction.</summary>
    public static bool PointInFanShape(Vector2 direction, float range, float fanShapeAngle, Vector2 orientation)
    {
        if (direction.LengthSquared() > range * range)
        {
            return false;
        }

        float cosine = Vector2.Dot(direction, orientation) / (direction.Length() * orientation.Length());

        // Rounding may push the cosine of parallel vectors past 1; without a direction it stays no number, and outside.
        return MathF.Acos(Math.Clamp(cosine, -1, 1)) * DegreesPerRadian <= fanShapeAngle % 360 / 2;
    }

    /// <summary>The vector turned by the angle that an arc spans on a circle.</summary>
    public static Vector2 GetDeflectedVector2(Vector2 v, float radius, float deltaLength, bool flag)
    {
        float angle = (float)(deltaLength / (radius * Math.Tau) * 360);
        return Deflection(v, v.Y > 0 != flag ? angle : 360 - angle);
    }

    /// <summary>The squared distance of the third point from the line between the first two.</summary>
    public static float DistSqPointLineSegment(Vector2 vector1, Vector2 vector2, Vector2 vector3)
    {
        var line = vector2 - vector1;
        float r = Vector2.Dot(vector3 - vector1, line) / line.LengthSquared();
        var nearest = r < 0 ? vector1 : r > 1 ? vector2 : vector1 + (r * line);
        return Vector2.DistanceSquared(vector3, nearest);
    }

    /// <summary>Whether a point lies in a turned rectangle: from there, the corners are seen around a full turn.</summary>
    public static bool PointInRectangle(
        Vector2 rectanbleCenter, float height, float width, Vector2 rectangleOrientation, Vector2 point, bool consideRadius)
    {
        var along = Unit(rectangleOrientation) * height / 2;
        var across = GetPlaneNormal(Unit(rectangleOrientation), false) * width / 2;
        ReadOnlySpan<Vector2> corners = [along + across, along - across, -along - across, -along + across];
        float turn = 0;
        for (int i = 0; i < corners.Length; i++)
        {
            var from = rectanbleCenter + corners[i] - point;
            var to = rectanbleCenter + corners[(i + 1) % corners.Length] - point;
            float cosine = Vector2.Dot(Unit(from), Unit(to));
            turn += MathF.Acos(Math.Clamp(cosine, -1, 1)) * DegreesPerRadian;
        }

        return MathF.Abs(turn - 360) <= FullTurnTolerance;
    }

    private static Vector2 Unit(Vector2 v) => v == Vector2.Zero ? v : Vector2.Normalize(v);
}
