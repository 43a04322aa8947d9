namespace Dusmere.Game;

using System;
using System.Numerics;
using Dusmere.Engine;

/// <summary>Pulls particles in, until they are nearly at the end of their life.</summary>
public sealed class ParticlesControl : ParticleSteering
{
    /// <summary>The share of its way that a particle comes in a thirtieth of a second.</summary>
    public float speed { get; set; }

    public float remainingTime { get; set; } = 1;

    protected override void Steer(ref Particle particle, Vector3 goal, Vector3 direction)
    {
        if (particle.Life > remainingTime)
        {
            particle.Position = Vector3.Lerp(goal, particle.Position, MathF.Pow(1 - speed, Time.Delta * 30));
        }
    }
}
