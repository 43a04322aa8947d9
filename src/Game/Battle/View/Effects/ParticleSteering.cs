namespace Dusmere.Game;

using System;
using System.Numerics;
using Dusmere.Engine;

/// <summary>Leads the particles of its own system to an object, each to a spot of its own near it.</summary>
public abstract class ParticleSteering : Component, ILateFrameHook
{
    private ParticleSystem? particleSys;

    public SceneObject? targetTransform { get; set; }

    /// <summary>From the target's own place to the middle of those spots.</summary>
    public Vector3 TargetOffset { get; set; }

    public float offsetRadius { get; set; } = 1;

    public void OnLateFrame()
    {
        if (particleSys is null || !targetTransform.IsAlive())
        {
            return;
        }

        var target = Object.ToLocal(targetTransform.Position + TargetOffset);
        foreach (ref var particle in particleSys.Particles)
        {
            (float sin, float cos) = MathF.SinCos(particle.Seed % 628 / 100f);
            var direction = new Vector3(cos, sin, 0);
            Steer(ref particle, target + (direction * (particle.Seed / 628 % 100 / 100f * offsetRadius)), direction);
        }
    }

    /// <summary>The goal is in the system's own space; the direction is the particle's own, the same in every frame.</summary>
    protected abstract void Steer(ref Particle particle, Vector3 goal, Vector3 direction);

    protected override void OnCreated() => particleSys = Get<ParticleSystem>();
}
