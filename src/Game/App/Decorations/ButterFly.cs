/*
 * Steers one member of a flock by forces that are worked out at intervals and applied in every
 * frame. OnStarted launches LookAround, which calls CalcForce every checkInterval seconds; the
 * result stays in sumForce, and OnFrame adds it to velocity until the next look. Each member sees
 * the others through a scan of the scenes, so the work grows with the square of the flock's size.
 */
namespace Dusmere.Game;

using System.Collections.Generic;
using System.Numerics;
using Dusmere.Engine;

/// <summary>One of a flock that follows a target: the members keep apart, fly the same way and stay together.</summary>
public sealed class ButterFly : Component, IFrameHook
{
    /// <summary>Lifts the flock a little above its target.</summary>
    private static readonly Vector3 Lift = new(0, 0.6f, 0);

    private readonly List<ButterFly> neighbours = [];
    private Vector3 sumForce;
    private float cruise;

    /// <summary>Weight of the way to the target.</summary>
    public float speed { get; set; } = 3;

    public Vector3 velocity { get; set; } = Vector3.UnitZ;

    public SceneObject? target { get; set; }

    /// <summary>
    /// Divides the force, so it must not be 0; a higher value makes changes of course slower.
    /// </summary>
    public float m { get; set; } = 1;

    public float separationDistance { get; set; } = 3;

    public float separationWeight { get; set; } = 1;

    public float alignmentDistance { get; set; } = 6;

    public float alignmentWeight { get; set; } = 1;

    public float cohesionWeight { get; set; } = 1;

    /// <summary>Seconds between two looks around.</summary>
    public float checkInterval { get; set; } = 0.2f;

    public void OnFrame()
    {
        velocity += sumForce / m * Time.Delta;
        Object.Rotation = Quaternion.Slerp(Object.Rotation, Angles.LookRotation(velocity), Time.Delta * 3);
        // Moves along the facing, not along velocity, so the path bends only as fast as the body
        // turns.
        Object.Position += Object.Forward * (Time.Delta * velocity.Length());
    }

    public void CalcForce()
    {
        if (target.OrNone() is not { } goal)
        {
            return;
        }

        var place = Object.Position;
        sumForce = Vector3.Zero;
        FindNeighbours(separationDistance);
        foreach (var other in neighbours)
        {
            var apart = place - other.Object.Position;
            float distance = apart.Length();
            if (distance > 0.001f)
            {
                // The push has length 1 / distance before its weight: 2 at distance 0.5, but 0.5
                // at distance 2.
                sumForce += apart / (distance * distance) * separationWeight;
            }
        }

        // Refills the same list for the wider range, so separation has to be finished by now.
        // Cohesion uses this range too.
        FindNeighbours(alignmentDistance);
        if (neighbours.Count > 0)
        {
            var forward = Vector3.Zero;
            var centre = Vector3.Zero;
            foreach (var other in neighbours)
            {
                forward += other.Object.Forward;
                centre += other.Object.Position;
            }

            sumForce += ((forward / neighbours.Count) - Object.Forward) * alignmentWeight;
            sumForce += Direction((centre / neighbours.Count) - place) * (velocity.Length() * cohesionWeight);
        }

        sumForce += Direction(velocity) * (cruise * 0.1f);
        // Once the member faces its goal, the first two terms cancel and only Lift remains: 0.6 *
        // 3 = 1.8 upwards at the default speed.
        sumForce += (Direction(goal.Position - place) - Object.Forward + Lift) * speed;
    }

    protected override void OnStarted()
    {
        // Taken once; later changes of velocity do not alter the steady push along the course.
        cruise = velocity.Length();
        StartRoutine(LookAround());
    }

    /// <summary>
    /// Normalizing a zero vector gives NaN, which would spread through sumForce into velocity and
    /// position.
    /// </summary>
    private static Vector3 Direction(Vector3 way) => way.LengthSquared() < 1e-8f ? Vector3.Zero : Vector3.Normalize(way);

    private IEnumerator<Wait> LookAround()
    {
        while (true)
        {
            CalcForce();
            yield return Wait.Seconds(checkInterval);
        }
    }

    private void FindNeighbours(float distance)
    {
        neighbours.Clear();
        foreach (var other in GameLoop.Current.Scenes.FindAll<ButterFly>())
        {
            if (other != this && Vector3.Distance(other.Object.Position, Object.Position) <= distance)
            {
                neighbours.Add(other);
            }
        }
    }
}
