/*
 * Small independent components that move, turn, copy or remove scene objects for show. Most begin
 * their work in OnStarted, and the repeating ones run there as endless or conditional routines;
 * Billboard works in a late frame hook instead.
 */
namespace Dusmere.Game;

using System.Collections.Generic;
using System.Numerics;
using Dusmere.Engine;

/// <summary>Wanders along random curves around its first place.</summary>
public sealed class MoveAroundEffect : Component
{
    public float maxDistance { get; set; } = 5;

    /// <summary>Seconds of one curve.</summary>
    public float period { get; set; } = 6;

    /// <summary>
    /// The starting place is read once and handed on, so the curves stay around it and do not drift
    /// away.
    /// </summary>
    protected override void OnStarted() => StartRoutine(Wander(Object.Position));

    private IEnumerator<Wait> Wander(Vector3 origin)
    {
        yield return Wait.Seconds(0.2f);
        while (true)
        {
            // The wait below is as long as the curve, so the next one is begun when this one is
            // due to end.
            Object.PathTo([Near(origin), Near(origin), Near(origin)], period);
            yield return Wait.Seconds(period);
        }
    }

    private Vector3 Near(Vector3 origin)
    {
        float x = ShowRandom.Current.Range(-1f, 1f);
        // Each offset lies within maxDistance on x and y apart: with 5, a corner is about 7.07
        // away. The depth stays the same.
        return origin + (new Vector3(x, ShowRandom.Current.Range(-1f, 1f), 0) * maxDistance);
    }
}

/// <summary>Glides once to another object's place.</summary>
public sealed class MoveTo : Component
{
    public SceneObject? targetPos { get; set; }

    public float movetime { get; set; } = 1;

    protected override void OnStarted()
    {
        if (targetPos is not null)
        {
            // The target's place is read once here; if it moves later, the glide does not follow.
            Object.MoveTo(targetPos.Position, movetime);
        }
    }
}

/// <summary>Shows its face to the main camera in every frame.</summary>
public sealed class Billboard : Component, ILateFrameHook
{
    public void OnLateFrame()
    {
        if (Camera.Main is { } camera)
        {
            // This is the camera's place mirrored through the object: object at z 0 and camera at
            // z -10 give z 10, so the object looks straight away from the camera.
            Object.LookAt((2 * Object.Position) - camera.Object.Position);
        }
    }
}

/// <summary>Sends up a copy of a puff every few seconds.</summary>
public sealed class Smokering : Component
{
    public SceneObject? target { get; set; }

    public float spawnspeed { get; set; } = 2;

    protected override void OnStarted() => StartRoutine(Smoke());

    private IEnumerator<Wait> Smoke()
    {
        yield return Wait.Seconds(1);
        // Asked again before each puff, because the target may be gone after the wait.
        while (target.IsAlive())
        {
            var puff = target.Copy();
            puff.Position = target.Position;
            puff.Rotation = target.Rotation;
            puff.SetActive(true);
            yield return Wait.Seconds(spawnspeed);
        }
    }
}

/// <summary>Ends its object after a while.</summary>
public sealed class SmokeDestruct : Component
{
    public float killtime { get; set; } = 5;

    protected override void OnStarted() => Object.Destroy(killtime);
}
