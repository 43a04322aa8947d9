/*
 * Writes one sound's samples into the caller's buffer. Fill picks the method by the wave's name:
 * Plain and Pad follow the pitch throughout, asking pitchAt with the share of the buffer gone by,
 * from 0 to below 1, while Pluck and Partials ask once, at 0, and keep that pitch. Partials adds
 * to what the buffer holds, so bell, box and wood need it zeroed beforehand; the others overwrite
 * it. No state outlives a call, and equal arguments give equal samples.
 */
namespace Dusmere.ContentBuilder;

using System;

/// <summary>The raw sounds that everything is made of.</summary>
internal static class Waves
{
    // Partials as (times the pitch, loudness, how much quicker they die away).
    private static readonly (float Ratio, float Volume, float Decay)[] Bell =
        [(1, 1, 1), (2.01f, 0.5f, 1.6f), (3.02f, 0.3f, 2.4f), (4.21f, 0.22f, 3.5f), (5.43f, 0.12f, 5)];

    /// <summary>
    /// With a fade of 1.4 seconds, the partial at 5.93 has died away after 0.2, which leaves a
    /// short click on a long tone.
    /// </summary>
    private static readonly (float Ratio, float Volume, float Decay)[] MusicBox =
        [(1, 1, 1), (2, 0.12f, 1.5f), (5.93f, 0.2f, 7), (9.1f, 0.07f, 14)];
    private static readonly (float Ratio, float Volume, float Decay)[] Wood = [(1, 1, 1), (3.9f, 0.35f, 3), (9.2f, 0.12f, 6)];

    /// <summary>
    /// Must list the same names as the switch in Fill, where an unknown name isn't refused but
    /// sounds as a sine.
    /// </summary>
    public static bool IsWave(string name) =>
        name is "sine" or "triangle" or "saw" or "square" or "noise" or "paper" or "pluck" or "bell" or "box" or "wood" or "pad";

    /// <summary>
    /// For these, Fill uses the seed and never asks for the pitch.
    /// </summary>
    public static bool IsNoise(string name) => name is "noise" or "paper";

    /// <summary>
    /// Fills a buffer with a wave. Struck ones bring their own dying away, which lasts about the fade; the seed is for noises.
    /// </summary>
    public static void Fill(string wave, Span<float> into, Func<float, float> pitchAt, float fade, int rate, int seed = 0)
    {
        switch (wave)
        {
            case "noise":
                var random = new Random(seed);
                foreach (ref float value in into)
                {
                    value = (random.NextSingle() * 2) - 1;
                }

                break;
            case "paper":
                Paper(into, rate, seed);
                break;
            case "pluck":
                Pluck(into, pitchAt(0), fade, rate);
                break;
            case "bell":
                Partials(Bell, into, pitchAt, fade, rate);
                break;
            case "box":
                Partials(MusicBox, into, pitchAt, fade, rate);
                break;
            case "wood":
                Partials(Wood, into, pitchAt, fade, rate);
                break;
            case "pad":
                Pad(into, pitchAt, rate);
                break;
            default:
                Plain(wave, into, pitchAt, rate);
                break;
        }
    }

    private static void Plain(string wave, Span<float> into, Func<float, float> pitchAt, int rate)
    {
        float phase = 0;
        for (int i = 0; i < into.Length; i++)
        {
            into[i] = wave switch
            {
                "triangle" => (4 * MathF.Abs(phase - 0.5f)) - 1,
                "saw" => (2 * phase) - 1,
                "square" => phase < 0.5f ? 0.7f : -0.7f,
                _ => MathF.Sin(phase * 2 * MathF.PI),
            };
            // The phase counts in turns and is summed step by step, so a changing pitch bends the
            // wave without a jump. Dropping the whole turns keeps it in the 0 to 1 that the shapes
            // expect.
            phase += pitchAt((float)i / into.Length) / rate;
            phase -= MathF.Floor(phase);
        }
    }

    /// <summary>Three strings a little out of tune, swelling against each other.</summary>
    private static void Pad(Span<float> into, Func<float, float> pitchAt, int rate)
    {
        // At a pitch of 200 the voices run at 199.3, 200 and 200.84, so the outer two beat about
        // 1.5 times a second.
        ReadOnlySpan<float> tunes = [0.9965f, 1, 1.0042f];
        Span<float> phases = [0.1f, 0.5f, 0.8f];
        for (int i = 0; i < into.Length; i++)
        {
            float pitch = pitchAt((float)i / into.Length);
            float sum = 0;
            for (int voice = 0; voice < 3; voice++)
            {
                sum += ((2 * phases[voice]) - 1) + ((4 * MathF.Abs(phases[voice] - 0.5f)) - 1);
                phases[voice] += pitch * tunes[voice] / rate;
                phases[voice] -= MathF.Floor(phases[voice]);
            }

            into[i] = sum / 5;
        }
    }

    private static void Partials(
        (float Ratio, float Volume, float Decay)[] partials, Span<float> into, Func<float, float> pitchAt, float fade, int rate)
    {
        float pitch = pitchAt(0);
        float time = fade > 0 ? fade : 1;
        foreach ((float ratio, float volume, float decay) in partials)
        {
            // Partials near half the rate would fold back as false tones. At rate 44100 the limit
            // is 19845, so a bell at 4000 loses its partial at 21720.
            if (pitch * ratio > rate * 0.45f)
            {
                continue;
            }

            // A turning pointer is a sine without asking for sines.
            float turn = 2 * MathF.PI * pitch * ratio / rate;
            (float sin, float cos) = MathF.SinCos(turn);
            // Loss per sample, so that a decay of 1 reaches a thousandth after the whole time, and
            // a decay of 4 after a quarter of it.
            float keep = MathF.Pow(0.001f, decay / (time * rate));
            float x = volume;
            float y = 0;
            // Stops once the pointer is shorter than 0.0001, which spares the rest of a long
            // buffer.
            for (int i = 0; i < into.Length && (x * x) + (y * y) > 1e-8f; i++)
            {
                into[i] += y;
                (x, y) = (((x * cos) - (y * sin)) * keep, ((x * sin) + (y * cos)) * keep);
            }
        }
    }

    /// <summary>A string: the shape in which it was let go runs round in a loop and is smoothed a little each time.</summary>
    private static void Pluck(Span<float> into, float pitch, float fade, int rate)
    {
        // The smoothing below delays by half a sample, which is taken off here to keep the string
        // in tune. Rate 44100 and pitch 441 give 99.5: a ring of 100, read halfway between its two
        // oldest values.
        float length = (rate / pitch) - 0.5f;
        int size = (int)length;
        float part = length - size;
        float[] ring = new float[size + 1];
        var random = new Random(3);
        float soft = 0;
        for (int i = 0; i < ring.Length; i++)
        {
            float along = (float)i / ring.Length;
            soft += ((random.NextSingle() * 2) - 1 - soft) * 0.5f;
            // A pluck at 15% of the string, roughened by softened noise.
            ring[i] = (along < 0.15f ? along / 0.15f : (1 - along) / 0.85f) - 0.5f + (soft * 0.35f);
        }

        // The loop goes round pitch times a second, so this loss per round leaves a thousandth
        // after the fade.
        float keep = MathF.Pow(0.001f, 1 / ((fade > 0 ? fade : 1.5f) * pitch));
        float last = 0;
        int at = 0;
        for (int i = 0; i < into.Length; i++)
        {
            int next = at + 1 == ring.Length ? 0 : at + 1;
            float now = float.Lerp(ring[next], ring[at], part);
            into[i] = now;
            ring[at] = (now + last) * 0.5f * keep;
            last = now;
            at = next;
        }
    }

    /// <summary>Rustling: noise in many short bursts of their own strength.</summary>
    private static void Paper(Span<float> into, int rate, int seed)
    {
        var random = new Random(seed);
        float strength = 0;
        for (int i = 0; i < into.Length; i++)
        {
            // About 260 bursts a second at any usual rate.
            if (random.NextSingle() < 260f / rate)
            {
                // Cubing makes most bursts faint and few loud: 0.5 becomes 0.125.
                strength = MathF.Pow(random.NextSingle(), 3);
            }

            strength *= 0.9975f;
            into[i] = ((random.NextSingle() * 2) - 1) * strength * 1.6f;
        }
    }
}
