namespace Dusmere.ContentBuilder;

using System;
using System.Linq;

/// <summary>Brings every sound to the loudness of its kind, so that none startles.</summary>
internal readonly record struct Levels(float Peak, float Loudest, float Average)
{
    /// <summary>No sound rises higher, and above the knee it is rounded off: several together must fit into one.</summary>
    private const float Ceiling = 0.65f;
    private const float Knee = 0.45f;

    /// <summary>
    /// Peak, the loudest tenth of a second and the average, each as a part of full scale; the latter two as loud as an ear finds them.
    /// </summary>
    public static Levels Measure(Mix mix, int rate)
    {
        int window = Math.Max(1, rate / 10);
        float peak = 0;
        double loudest = 0;
        double sum = 0;
        double all = 0;
        double[] power = Power(mix, rate);
        for (int i = 0; i < power.Length; i++)
        {
            peak = MathF.Max(peak, MathF.Max(MathF.Abs(mix.Left[i]), MathF.Abs(mix.Right[i])));
            all += power[i];
            sum += power[i] - (i >= window ? power[i - window] : 0);
            loudest = Math.Max(loudest, sum);
        }

        return new Levels(peak, (float)Math.Sqrt(loudest / window), (float)Math.Sqrt(all / Math.Max(1, power.Length)));
    }

    /// <summary>Scales a mix and rounds off the few peaks that would be cut.</summary>
    public static void Scale(Mix mix, float factor)
    {
        foreach (float[] side in (ReadOnlySpan<float[]>)[mix.Left, mix.Right])
        {
            foreach (ref float value in side.AsSpan())
            {
                float scaled = value * factor;
                float size = MathF.Abs(scaled);
                value = size <= Knee
                    ? scaled
                    : MathF.CopySign(Knee + ((Ceiling - Knee) * MathF.Tanh((size - Knee) / (Ceiling - Knee))), scaled);
            }
        }
    }

    public static string Decibels(float level) => FormattableString.Invariant($"{20 * MathF.Log10(MathF.Max(level, 1e-6f)),6:0.0}");

    private static double[] Power(Mix mix, int rate)
    {
        float[] left = [.. mix.Left];
        float[] right = [.. mix.Right];
        Filter.Ear(left, rate);
        Filter.Ear(right, rate);
        return [.. left.Zip(right, static (a, b) => ((a * a) + (b * b)) / 2.0)];
    }
}
