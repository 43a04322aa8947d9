namespace Dusmere.Game;

using System.Numerics;
using Dusmere.Engine;

/// <summary>Turns about its thread, like the pieces of a mobile.</summary>
public sealed class RelicBattleSky : Component, IFrameHook
{
    /// <summary>Seconds of one turn.</summary>
    public float rotationTime { get; set; } = 60;

    public int direction { get; set; } = 1;

    public void OnFrame() => Object.LocalRotation *= Angles.ToRotation(new Vector3(0, Time.Delta * direction * 360 / rotationTime, 0));
}
