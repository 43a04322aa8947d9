/*
 * Drifts its object without end, each curve passing through three random points. All points are
 * drawn around the position held at start, not the present one, so the drift cannot add up.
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

    protected override void OnStarted() => StartRoutine(Wander(Object.Position));

    private IEnumerator<Wait> Wander(Vector3 origin)
    {
        yield return Wait.Seconds(0.2f);
        while (true)
        {
            Object.PathTo([Near(origin), Near(origin), Near(origin)], period);
            yield return Wait.Seconds(period);
        }
    }

    private Vector3 Near(Vector3 origin)
    {
        float x = ShowRandom.Current.Range(-1f, 1f);
        // Each axis is drawn alone, so with maxDistance 5 a point may lie 5 right and 5 up.
        return origin + (new Vector3(x, ShowRandom.Current.Range(-1f, 1f), 0) * maxDistance);
    }
}
