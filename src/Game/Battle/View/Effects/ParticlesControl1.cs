namespace Dusmere.Game;

using System;
using System.Numerics;
using Dusmere.Engine;

/// <summary>
/// Lets particles fly to their goal, each on an arc of its own. The first and the last moments of their life are their own.
/// </summary>
public sealed class ParticlesControl1 : ParticleSteering
{
    public float beforeTime { get; set; } = 0.2f;

    public float lastTime { get; set; } = 0.2f;

    /// <summary>How far an arc bulges.</summary>
    public float sideStrength { get; set; } = 3;

    protected override void Steer(ref Particle particle, Vector3 goal, Vector3 direction)
    {
        float window = particle.StartLife - beforeTime - lastTime;
        if (window > 0 && (particle.StartLife - particle.Life - beforeTime) / window is > 0 and <= 1 and var share)
        {
            particle.Position = (goal * share) + (direction * (MathF.Sin(share * MathF.PI) * sideStrength));
        }
    }
}
