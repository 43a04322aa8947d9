/*
 * Keeps named curves for look-up and offers static helpers that edit the keys of whatever curve
 * they are given, in place. Removing goes through RemoveFirst, which takes out one key at most and
 * reports whether it did; clearing a value repeats that until it fails, and dividing uses it
 * before adding each key.
 */
namespace Dusmere.Game;

using System;
using System.Collections.Generic;
using System.Linq;
using Dusmere.Engine;

/// <summary>The named curves of a scene, and ways to edit their keys.</summary>
public sealed class AnimationCurveManager : RefSingleton<AnimationCurveManager>
{
    /// <summary>
    /// Floats that went through arithmetic are seldom exactly equal, so a key matches when it lies
    /// closer than this.
    /// </summary>
    private const float Nearness = 0.001f;

    public List<CustomAnimationCurve> CurveDic { get; set; } = [];

    /// <summary>Stands in for a name that is not listed.</summary>
    public Curve Curve3 { get; set; } = Curve.Linear();

    public static void SetCurveWropMode(Curve curve, CurveWrap mode) => curve.WrapBefore = curve.WrapAfter = mode;

    public static float GetCurveValue(Curve curve, float valueX) => curve.Evaluate(valueX);

    public static void CurveAddKey(Curve curve, float valueX, float valueY) => curve.Add(new CurveKey(valueX, valueY, 0, 0));

    public static bool RemoveCurveRemoveValueX(Curve curve, float valueX) => RemoveFirst(curve, key => key.Time - valueX);

    public static bool RemoveCurveRemoveValueY(Curve curve, float valueY) => RemoveFirst(curve, key => key.Value - valueY);

    public static void RemoveCurveRemoveAllValueY(Curve curve, float valueY)
    {
        // Each successful call takes one key away, so the loop ends at the first call that finds
        // none.
        while (RemoveCurveRemoveValueY(curve, valueY))
        {
        }
    }

    /// <summary>Puts keys at even steps, from the first time up to but not at the second.</summary>
    public static void CurveDivideFromAtoB(Curve curve, float fromValueX, float toValueX, int divideNum)
    {
        // From 0 to 10 in 5 parts the step is 2, which puts keys at 0, 2, 4, 6 and 8. With a
        // divideNum of 0 or less the loop does not run and the curve stays as it is.
        float step = (toValueX - fromValueX) / divideNum;
        for (int i = 0; i < divideNum; i++)
        {
            float time = (step * i) + fromValueX;
            // Clears a key already at this time, so that the new one does not stand beside it.
            RemoveCurveRemoveValueX(curve, time);
            CurveAddKey(curve, time, curve.Evaluate(time));
        }
    }

    /// <summary>
    /// Curve3 also steps in for a listed entry whose own curve is null.
    /// </summary>
    public Curve GetAnimationCurve(string name) => CurveDic.Find(entry => entry.CurName == name)?.Curve ?? Curve3;

    private static bool RemoveFirst(Curve curve, Func<CurveKey, float> distance)
    {
        // FindIndex gives -1 when no key is near enough; of several that are, the first in the
        // order of Keys goes.
        int index = curve.Keys.ToList().FindIndex(key => MathF.Abs(distance(key)) < Nearness);
        if (index >= 0)
        {
            curve.RemoveAt(index);
        }

        return index >= 0;
    }
}
