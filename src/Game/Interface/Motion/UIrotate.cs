namespace Dusmere.Game;

using System.Numerics;
using Dusmere.Engine;

/// <summary>Spins in its plane, in degrees a second.</summary>
public sealed class UIrotate : Component, IFrameHook
{
    public float speed { get; set; } = 10;

    public void OnFrame() => Object.LocalRotation *= Angles.ToRotation(new Vector3(0, 0, speed * Time.Delta));
}
