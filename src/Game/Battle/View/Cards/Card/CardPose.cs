namespace Dusmere.Game;

using System;
using System.Numerics;

/// <summary>How a card lies on the table: its middle in units from the middle of the screen, its size, and its turn in degrees.</summary>
public readonly record struct CardPose(Vector2 Position, float Scale, float Angle = 0)
{
    public Vector2 Size => new Vector2(CardFace.Width, CardFace.Height) * Scale;

    public static CardPose Lerp(CardPose from, CardPose to, float t) =>
        new(Vector2.Lerp(from.Position, to.Position, t), float.Lerp(from.Scale, to.Scale, t), float.Lerp(from.Angle, to.Angle, t));

    /// <summary>Whether a point of the table lies on the card, which may count as reaching further down and aside than it does.</summary>
    public bool Covers(Vector2 point, float reachDown = 0, float reachAside = 0)
    {
        var own = Vector2.Transform(point - Position, Matrix3x2.CreateRotation(float.DegreesToRadians(-Angle)));
        var half = Size / 2;
        return MathF.Abs(own.X) <= half.X + reachAside && own.Y <= half.Y && own.Y >= -half.Y - reachDown;
    }

    public bool IsNear(CardPose other) =>
        Vector2.DistanceSquared(Position, other.Position) < 0.04f
        && MathF.Abs(Scale - other.Scale) < 0.002f && MathF.Abs(Angle - other.Angle) < 0.05f;
}
