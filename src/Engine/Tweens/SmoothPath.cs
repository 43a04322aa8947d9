/*
 * Walks a curve by distance, not by spline parameter, which would run unevenly. The constructor
 * samples the spline once into straight pieces and adds up their lengths; At turns progress into a
 * distance, finds the piece that holds it and blends its ends. Later changes to the list of points
 * have no effect.
 */
namespace Dusmere.Engine;

using System;
using System.Collections.Generic;
using System.Numerics;

/// <summary>A smooth line through points (a Catmull-Rom spline) that can be walked at even speed.</summary>
public sealed class SmoothPath
{
    /// <summary>
    /// Both arrays share an index: lengths holds the distance walked from the first sample to this
    /// one, so it never falls.
    /// </summary>
    private readonly Vector3[] samples;
    private readonly float[] lengths;

    /// <param name="resolution">Straight pieces between two points.</param>
    public SmoothPath(IReadOnlyList<Vector3> points, int resolution = 10)
    {
        if (points.Count == 0)
        {
            throw new ArgumentException("A path needs a point.");
        }

        samples = new Vector3[((points.Count - 1) * resolution) + 1];
        lengths = new float[samples.Length];
        samples[0] = points[0];
        for (int i = 1; i < samples.Length; i++)
        {
            // Counting from i - 1 gives a piece its own end point: with resolution 10, sample 10
            // is piece 0 at t = 1, and piece + 1 stays within the points.
            int piece = (i - 1) / resolution;
            float t = (float)(i - (piece * resolution)) / resolution;
            samples[i] = Between(points, piece, t);
            lengths[i] = lengths[i - 1] + Vector3.Distance(samples[i - 1], samples[i]);
        }
    }

    public float Length => lengths[^1];

    /// <summary>The place at a part of the whole length; progress outside 0 to 1 gives the ends.</summary>
    public Vector3 At(float progress)
    {
        float wanted = progress * Length;
        if (wanted <= 0 || progress >= 1)
        {
            return progress >= 1 ? samples[^1] : samples[0];
        }

        int next = Array.BinarySearch(lengths, wanted);
        if (next >= 0)
        {
            return samples[next];
        }

        // The complement is the first sample beyond the distance, so step is above 0. With lengths
        // 0, 2, 5 and 3 wanted, it is sample 2, blended by (3 - 2) / 3.
        next = ~next;
        float step = lengths[next] - lengths[next - 1];
        return Vector3.Lerp(samples[next - 1], samples[next], (wanted - lengths[next - 1]) / step);
    }

    private static Vector3 Between(IReadOnlyList<Vector3> points, int piece, float t)
    {
        var a = points[piece];
        var b = points[piece + 1];
        // An end has no outer neighbour, so one is mirrored across it, which makes the curve leave
        // along the line to the next point.
        var before = piece > 0 ? points[piece - 1] : a - (b - a);
        var after = piece + 2 < points.Count ? points[piece + 2] : b + (b - a);
        float t2 = t * t;
        float t3 = t2 * t;
        return 0.5f
            * ((2 * a)
                + ((b - before) * t)
                + (((2 * before) - (5 * a) + (4 * b) - after) * t2)
                + (((3 * a) - before - (3 * b) + after) * t3));
    }
}
