namespace Dusmere.Engine;

using System.Numerics;

/// <summary>One live particle. Places are the emitter's own, or the world's when it leaves its particles behind.</summary>
public struct Particle
{
    public Vector3 Position;
    public Vector3 Velocity;

    /// <summary>Turn in degrees.</summary>
    public float Rotation;
    public float Spin;
    public float Size;

    /// <summary>Seconds it has in all.</summary>
    public float StartLife;

    /// <summary>Seconds left.</summary>
    public float Life;

    /// <summary>Its own number, the same all its life: what looks random about it comes from here.</summary>
    public uint Seed;

    public readonly float Progress => StartLife <= 0 ? 1 : 1 - (Life / StartLife);
}
