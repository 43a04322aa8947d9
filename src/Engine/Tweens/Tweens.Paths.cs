namespace Dusmere.Engine;

using System;
using System.Collections.Generic;
using System.Numerics;

// Moves that are more than a straight line.
public static partial class Tweens
{
    /// <summary>Moves at even speed along a smooth line from where the object is through all points.</summary>
    public static Tween PathTo(this SceneObject target, IReadOnlyList<Vector3> points, float duration, bool isLocal = false)
    {
        SmoothPath? path = null;
        return Run(
            duration,
            progress =>
            {
                var place = path!.At(progress);
                if (isLocal)
                {
                    target.LocalPosition = place;
                }
                else
                {
                    target.Position = place;
                }
            },
            () => path = new SmoothPath([isLocal ? target.LocalPosition : target.Position, .. points])).For(target);
    }

    /// <summary>
    /// Moves straight to a place in the world, bent aside by a curve: 0 at a point of the way lies on the line, 1 a whole bend beside it.
    /// </summary>
    public static Tween BentMoveTo(this SceneObject target, Vector3 place, Vector3 bend, Curve? curve, float duration)
    {
        Vector3 start = default;
        bool isBent = false;
        return Run(
            duration,
            progress =>
            {
                var at = progress == 1 ? place : Vector3.Lerp(start, place, progress);
                target.Position = isBent ? at + (bend * curve!.EvaluateProgress(Math.Clamp(progress, 0, 1))) : at;
            },
            () =>
            {
                start = target.Position;
                isBent = curve is { Keys.Count: > 0 } && duration > 0 && start != place;
            }).For(target);
    }

    /// <summary>Throws an object, in its parent's space: it flies on with its first speed while gravity pulls at it.</summary>
    public static Tween Throw(this SceneObject target, Vector3 speed, Vector3 gravity, float duration)
    {
        Vector3 start = default;
        return Run(
            duration,
            progress =>
            {
                float time = progress * duration;
                target.LocalPosition = start + (speed * time) + (gravity * (0.5f * time * time));
            },
            () => start = target.LocalPosition).SetEase(Ease.Linear).For(target);
    }
}
