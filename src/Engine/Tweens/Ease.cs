/*
 * Bends an even progress into an eased one, with one formula for each named ease and no state.
 * Families are built from a single basic shape: 1 - f(1 - t) turns a slow start into a slow end,
 * and InOut and Mirror join two half-size copies at t = 0.5. The progress is not clamped on entry,
 * and the Back and Elastic shapes leave the range 0 to 1 on their way.
 */
namespace Dusmere.Engine;

using System;

/// <summary>
/// Default must stay first: its value 0 is what an unset field holds, as in a Tween without
/// SetEase, and Evaluate treats it as OutQuad.
/// </summary>
public enum Ease
{
    /// <summary>The program's own default, used wherever none is named.</summary>
    Default,
    Linear,
    InSine,
    OutSine,
    InOutSine,
    InQuad,
    OutQuad,
    InOutQuad,
    InCubic,
    OutCubic,
    InOutCubic,
    InQuart,
    OutQuart,
    InOutQuart,
    InQuint,
    OutQuint,
    InOutQuint,
    InExpo,
    OutExpo,
    InOutExpo,
    InCirc,
    OutCirc,
    InOutCirc,
    InElastic,
    OutElastic,
    InOutElastic,
    InBack,
    OutBack,
    InOutBack,
    InBounce,
    OutBounce,
    InOutBounce,
}

public static class Eases
{
    /// <summary>
    /// Sets how far the Back eases swing out: InBack dips to about -0.1 near t = 0.42.
    /// </summary>
    private const float Overshoot = 1.70158f;

    public static float Evaluate(Ease ease, float t) => ease switch
    {
        Ease.Linear => t,
        Ease.InSine => 1 - MathF.Cos(t * MathF.PI / 2),
        Ease.OutSine => MathF.Sin(t * MathF.PI / 2),
        Ease.InOutSine => (1 - MathF.Cos(t * MathF.PI)) / 2,
        Ease.InQuad => In(t, 2),
        Ease.OutQuad or Ease.Default => Out(t, 2),
        Ease.InOutQuad => InOut(t, 2),
        Ease.InCubic => In(t, 3),
        Ease.OutCubic => Out(t, 3),
        Ease.InOutCubic => InOut(t, 3),
        Ease.InQuart => In(t, 4),
        Ease.OutQuart => Out(t, 4),
        Ease.InOutQuart => InOut(t, 4),
        Ease.InQuint => In(t, 5),
        Ease.OutQuint => Out(t, 5),
        Ease.InOutQuint => InOut(t, 5),
        Ease.InExpo => InExpo(t),
        Ease.OutExpo => 1 - InExpo(1 - t),
        Ease.InOutExpo => Mirror(t, InExpo),
        Ease.InCirc => InCirc(t),
        Ease.OutCirc => 1 - InCirc(1 - t),
        Ease.InOutCirc => Mirror(t, InCirc),
        Ease.InElastic => 1 - OutElastic(1 - t),
        Ease.OutElastic => OutElastic(t),
        Ease.InOutElastic => Mirror(t, static x => 1 - OutElastic(1 - x)),
        Ease.InBack => InBack(t),
        Ease.OutBack => 1 - InBack(1 - t),
        Ease.InOutBack => Mirror(t, InBack),
        Ease.InBounce => 1 - OutBounce(1 - t),
        Ease.OutBounce => OutBounce(t),
        Ease.InOutBounce => Mirror(t, static x => 1 - OutBounce(1 - x)),
        _ => t,
    };

    private static float In(float t, int power)
    {
        float value = t;
        for (int i = 1; i < power; i++)
        {
            value *= t;
        }

        return value;
    }

    private static float Out(float t, int power) => 1 - In(1 - t, power);

    /// <summary>
    /// The halves meet at 0.5. For power 2, t = 0.25 gives 0.5 * 0.5 / 2 = 0.125 and t = 0.75 gives
    /// 0.875.
    /// </summary>
    private static float InOut(float t, int power) => t < 0.5f ? In(t * 2, power) / 2 : 1 - (In((1 - t) * 2, power) / 2);

    private static float Mirror(float t, Func<float, float> easeIn) => t < 0.5f ? easeIn(t * 2) / 2 : 1 - (easeIn((1 - t) * 2) / 2);

    /// <summary>
    /// Without the case for 0 the start would be 2^-10, about 0.001, and not the exact start value.
    /// </summary>
    private static float InExpo(float t) => t <= 0 ? 0 : MathF.Pow(2, 10 * (t - 1));

    /// <summary>
    /// Max keeps the root from giving NaN when t lies outside -1 to 1.
    /// </summary>
    private static float InCirc(float t) => 1 - MathF.Sqrt(MathF.Max(0, 1 - (t * t)));

    private static float InBack(float t) => t * t * (((Overshoot + 1) * t) - Overshoot);

    /// <summary>
    /// Swings around 1 with a period of 0.3, halving in strength with each 0.1 of t. The case for 1
    /// removes the small swing still left at the end.
    /// </summary>
    private static float OutElastic(float t) =>
        t <= 0 ? 0 : t >= 1 ? 1 : (MathF.Pow(2, -10 * t) * MathF.Sin((t - 0.075f) * 2 * MathF.PI / 0.3f)) + 1;

    /// <summary>
    /// Four arcs of one parabola: shift is where an arc is lowest and floor its value there.
    /// Neighbouring arcs meet at 1, so the three tables of limits, shifts and floors must change
    /// together. For t = 0.5 the second arc gives 7.5625 * 0.04545² + 0.75, about 0.766.
    /// </summary>
    private static float OutBounce(float t)
    {
        const float Height = 7.5625f;
        (float shift, float floor) = t switch
        {
            < 1 / 2.75f => (0f, 0f),
            < 2 / 2.75f => (1.5f / 2.75f, 0.75f),
            < 2.5f / 2.75f => (2.25f / 2.75f, 0.9375f),
            _ => (2.625f / 2.75f, 0.984375f),
        };
        return (Height * (t - shift) * (t - shift)) + floor;
    }
}
