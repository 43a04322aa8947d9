/*
 * Converts between angles in degrees and quaternions, and turns a direction into a rotation;
 * SceneObject builds its local angles and LookAt on it.
 */
namespace Dusmere.Engine;

using System;
using System.Numerics;

/// <summary>Turns in degrees about x, y and z, applied in the order z, x, y.</summary>
public static class Angles
{
    private const float ToRadians = MathF.PI / 180;

    public static Quaternion ToRotation(Vector3 degrees) =>
        Quaternion.CreateFromYawPitchRoll(degrees.Y * ToRadians, degrees.X * ToRadians, degrees.Z * ToRadians);

    public static Vector3 FromRotation(Quaternion q)
    {
        // Rounding can push the sine just past 1, where Asin would give NaN.
        float sinX = System.Math.Clamp(2 * ((q.W * q.X) - (q.Y * q.Z)), -1, 1);
        float x = MathF.Asin(sinX);
        float y;
        float z;
        // Near 90 degrees up or down, y and z turn about the same axis, so y takes both: x 90, y
        // 50, z 20 comes back as 90, 30, 0.
        if (MathF.Abs(sinX) > 0.99999f)
        {
            y = 2 * MathF.Atan2(q.Y, q.W);
            z = 0;
        }
        else
        {
            y = MathF.Atan2(2 * ((q.W * q.Y) + (q.X * q.Z)), 1 - (2 * ((q.X * q.X) + (q.Y * q.Y))));
            z = MathF.Atan2(2 * ((q.W * q.Z) + (q.X * q.Y)), 1 - (2 * ((q.X * q.X) + (q.Z * q.Z))));
        }

        return new Vector3(Full(x), Full(y), Full(z));

        static float Full(float radians)
        {
            float degrees = radians / ToRadians;
            // -90 becomes 270, while rounding noise just below zero stays instead of jumping to
            // nearly 360.
            return degrees < -0.0001f ? degrees + 360 : degrees;
        }
    }

    /// <summary>The turn whose forward is a direction, with the world's up.</summary>
    public static Quaternion LookRotation(Vector3 direction)
    {
        if (direction.LengthSquared() < 1e-12f)
        {
            return Quaternion.Identity;
        }

        var d = Vector3.Normalize(direction);
        // A positive turn about x tips forward down, hence the minus: straight up gives -90.
        return Quaternion.CreateFromYawPitchRoll(MathF.Atan2(d.X, d.Z), -MathF.Asin(System.Math.Clamp(d.Y, -1, 1)), 0);
    }
}
