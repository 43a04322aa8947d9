namespace Dusmere.Engine;

using System;
using System.Numerics;

/// <summary>How far a joint is from its rest: the channels that clips move.</summary>
public struct JointPose
{
    /// <summary>Degrees, forward positive: a bow, not a lean back.</summary>
    public float Turn;

    /// <summary>Units forward.</summary>
    public float X;

    /// <summary>Units up.</summary>
    public float Y;

    public float Wide;

    public float Tall;

    /// <summary>Degrees by which the upper end is pushed forward while the lower one stays.</summary>
    public float Lean;

    public float Alpha;

    public static readonly JointPose Rest = new() { Wide = 1, Tall = 1, Alpha = 1 };

    public static JointPose Lerp(in JointPose from, in JointPose to, float t) => new()
    {
        Turn = float.Lerp(from.Turn, to.Turn, t),
        X = float.Lerp(from.X, to.X, t),
        Y = float.Lerp(from.Y, to.Y, t),
        Wide = float.Lerp(from.Wide, to.Wide, t),
        Tall = float.Lerp(from.Tall, to.Tall, t),
        Lean = float.Lerp(from.Lean, to.Lean, t),
        Alpha = float.Lerp(from.Alpha, to.Alpha, t),
    };

    /// <summary>The movement about the joint, x forward and y down.</summary>
    public readonly Matrix3x2 ToMatrix()
    {
        const float ToRadians = MathF.PI / 180;
        var shape = new Matrix3x2(Wide, 0, -MathF.Tan(Lean * ToRadians) * Tall, Tall, 0, 0);
        var matrix = shape * Matrix3x2.CreateRotation(Turn * ToRadians);
        matrix.Translation = new Vector2(X, -Y);
        return matrix;
    }

    internal void Set(Channel channel, float value)
    {
        switch (channel)
        {
            case Channel.Turn:
                Turn = value;
                break;
            case Channel.X:
                X = value;
                break;
            case Channel.Y:
                Y = value;
                break;
            case Channel.Wide:
                Wide = value;
                break;
            case Channel.Tall:
                Tall = value;
                break;
            case Channel.Lean:
                Lean = value;
                break;
            default:
                Alpha = value;
                break;
        }
    }

    internal enum Channel
    {
        Turn,
        X,
        Y,
        Wide,
        Tall,
        Lean,
        Alpha,
    }
}
