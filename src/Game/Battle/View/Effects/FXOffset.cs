namespace Dusmere.Game;

using System.Numerics;
using Dusmere.Engine;

/// <summary>The root of an effect's template: where it sits, how long it lasts, and when it takes effect.</summary>
public sealed class FXOffset : Component
{
    /// <summary>The point of a figure at which it plays: head, body, foot, handL or handR.</summary>
    public string point { get; set; } = "body";

    public Vector3 offset { get; set; }

    public float scaling { get; set; } = 1;

    /// <summary>It has a direction, drawn as on the monster: on the hero it is mirrored.</summary>
    public bool isSided { get; set; }

    /// <summary>Seconds of its life.</summary>
    public float interval { get; set; } = 1;

    /// <summary>Seconds until the numbers follow it.</summary>
    public float effectPointTime { get; set; }

    public void SetFXTransform(Vector3 place, bool isMirrored)
    {
        var side = new Vector3(isMirrored ? -1 : 1, 1, 1);
        Object.Position = place + (offset * side);
        Object.LocalScale = side * scaling;
    }
}
