/*
 * Filters samples in place with two running sums that yield the high, low and middle part of each
 * sample at once; the public methods differ in border, sharpness and the mix they take. The sums
 * start at zero in each call and the glide spans the given samples, so a sound must come in one
 * piece.
 */
namespace Dusmere.ContentBuilder;

using System;

/// <summary>Lets deep, high or middle tones through; the border may glide.</summary>
internal static class Filter
{
    public static void Low(Span<float> samples, Glide border, int rate) => Run(samples, border, 0.8f, rate, static (_, low, _) => low);

    public static void High(Span<float> samples, Glide border, int rate) => Run(samples, border, 0.8f, rate, static (high, _, _) => high);

    /// <summary>
    /// A tone at the border leaves the band part 1.6 times as strong, the sharpness, so with the
    /// factor it comes out at 1.92.
    /// </summary>
    public static void Band(Span<float> samples, Glide border, int rate) =>
        Run(samples, border, 1.6f, rate, static (_, _, band) => band * 1.2f);

    /// <summary>Weighs tones as the ear does: deep ones count less, bright ones more (the K curve of BS.1770).</summary>
    public static void Ear(Span<float> samples, int rate)
    {
        // Deep tones keep their level and high ones gain a factor of 1.585, about 4 dB; the second
        // pass then takes away what lies below some 38 Hz.
        Run(samples, new Glide(1682, 1682, false), 0.7072f, rate, static (high, low, band) => (1.585f * high) + (1.78f * band) + low);
        Run(samples, new Glide(38.1f, 38.1f, false), 0.5003f, rate, static (high, _, _) => high);
    }

    private static void Run(Span<float> samples, Glide border, float sharpness, int rate, Func<float, float, float, float> take)
    {
        float damping = 1 / sharpness;
        float one = 0;
        float two = 0;
        float g = 0;
        for (int i = 0; i < samples.Length; i++)
        {
            // The tangent is costly, so the border moves only every 32 samples; index 0 is among
            // them, so g is set before its first use.
            if ((i & 31) == 0)
            {
                // The tangent grows without bound towards half the rate, so the border stops at 45
                // percent: 21600 Hz at a rate of 48000.
                g = MathF.Tan(MathF.PI * MathF.Min(border.At((float)i / samples.Length), rate * 0.45f) / rate);
            }

            // This is high = sample - damping * band - low, solved for high, as band and low
            // depend on it in turn. The sums may change only after all three parts are known.
            float high = (samples[i] - ((damping + g) * one) - two) / (1 + (g * (g + damping)));
            float band = (g * high) + one;
            float low = (g * band) + two;
            one = (g * high) + band;
            two = (g * band) + low;
            samples[i] = take(high, low, band);
        }
    }
}
