/*
 * Makes the samples of a layer and adds them to a Mix. Play repeats the layer and, where it names
 * an instrument, calls itself for each of its parts until it reaches waves. Samples builds a wave
 * in a fixed order: pitch, length, waveform, filters, envelope. Results are kept for the life of
 * the object, so a note that comes again is only mixed again.
 */
namespace Dusmere.ContentBuilder;

using System;
using System.Collections.Generic;

/// <summary>Turns layers and notes into samples.</summary>
internal sealed class Synthesiser(IReadOnlyDictionary<string, SoundLayer[]> instruments, int rate)
{
    /// <summary>
    /// The arrays are handed out again as they are, so nobody may change one after it is stored.
    /// </summary>
    private readonly Dictionary<(SoundLayer Layer, float Pitch, float Length, int Take), float[]> played = [];

    /// <summary>Plays a layer into a mix. Without a note the layer's own pitch counts.</summary>
    public void Play(Mix mix, SoundLayer layer, float at, float note = 0, float length = 0, float volume = 1)
    {
        for (int i = 0; i < layer.Times; i++)
        {
            float time = at + layer.At + (i * layer.Every);
            // Semitones as a factor: a Step of 12 doubles the pitch with each repetition.
            float step = MathF.Pow(2, layer.Step * i / 12);
            if (!instruments.TryGetValue(layer.Source, out var parts))
            {
                // Noise gets its own take for each repetition; other waves stay at 0 and can be
                // reused.
                float[] samples = Samples(
                    layer, note * step, step, layer.For > 0 ? layer.For : length, Waves.IsNoise(layer.Source) ? i : 0);
                mix.Add(samples, (int)(time * rate), volume * layer.Volume, layer.Pan);
                continue;
            }

            // An instrument within a sound is a note on it: pitch, length, volume and place come from the layer.
            float pitch = layer.Pitch is { } own ? own.Of(note).From : note;
            foreach (var part in parts)
            {
                // Start and volume of the part are not passed on here, since the inner call
                // applies them itself.
                Play(
                    mix,
                    part with { Pan = part.Pan + layer.Pan },
                    time,
                    pitch * step,
                    layer.For > 0 ? layer.For : length,
                    volume * layer.Volume);
            }
        }
    }

    private float[] Samples(SoundLayer layer, float note, float step, float length, int take)
    {
        // These four are applied in Play while mixing and do not alter the samples, so layers
        // differing only in them share an entry.
        var key = layer with { At = 0, Volume = 1, Pan = 0, Times = 1 };
        if (played.TryGetValue((key, note + step, length, take), out float[]? known))
        {
            return known;
        }

        var pitch = layer.Pitch is { } own ? own.Of(note) : new Glide(note, note, false);
        // A pitch that is not relative takes the step here. Otherwise it has already come in with
        // the note and would count twice.
        pitch = layer.Pitch is { IsRelative: false } ? new Glide(pitch.From * step, pitch.To * step, false) : pitch;
        bool isStruck = layer.Fade > 0;
        float held = length > 0 ? length : isStruck ? layer.Fade : 0.2f;
        // A struck note rings for its whole fade: held 0.25 with Fade 1.5 lasts 1.5 seconds. With
        // For 0.25 and Release 0.05 it is let go and lasts 0.3.
        float whole = isStruck && layer.For <= 0 ? MathF.Max(held, layer.Fade) : held + layer.Release;
        float[] samples = new float[Math.Max(1, (int)(whole * rate))];
        (float vibratoRate, float depth) = layer.Vibrato;
        Waves.Fill(layer.Source, samples, PitchAt, layer.Fade, rate, Seed(layer, samples.Length) + take);
        if (layer.Low is { } low)
        {
            Filter.Low(samples, low.Of(note), rate);
        }

        if (layer.High is { } high)
        {
            Filter.High(samples, high.Of(note), rate);
        }

        if (layer.Band is { } band)
        {
            Filter.Band(samples, band.Of(note), rate);
        }

        // The envelope comes after the filters, so that the soft ends apply to what they put out.
        Shape(samples, layer, whole, held);
        return played[(key, note + step, length, take)] = samples;

        float PitchAt(float part) =>
            depth == 0 ? pitch.At(part) : pitch.At(part) * MathF.Pow(2, MathF.Sin(part * whole * vibratoRate * 2 * MathF.PI) * depth / 12);
    }

    /// <summary>No two rustles are alike: each length and filter has a chance of its own, and each repetition too.</summary>
    private static int Seed(SoundLayer layer, int length)
    {
        // Made only from length and filters, so the same sound comes out the same in each run.
        int seed = length;
        foreach (var filter in (ReadOnlySpan<Glide?>)[layer.Low, layer.High, layer.Band])
        {
            seed = (seed * 31) + (int)(filter?.From + filter?.To ?? 0);
        }

        return seed;
    }

    private void Shape(Span<float> samples, SoundLayer layer, float whole, float held)
    {
        // Waves that die away by themselves need only soft ends.
        bool fadesItself = layer.Source is "pluck" or "bell" or "box" or "wood";
        // Multiplied up over Fade seconds, this factor reaches 0.001, a thousandth of the first
        // strength.
        float keep = layer.Fade > 0 && !fadesItself ? MathF.Pow(0.001f, 1 / (layer.Fade * rate)) : 1;
        float release = MathF.Min(layer.Release, whole);
        float strength = 1;
        for (int i = 0; i < samples.Length; i++)
        {
            float time = (float)i / rate;
            float rise = layer.Attack > 0 ? MathF.Min(1, time / layer.Attack) : 1;
            // Falls in a straight line to the end: with Release 0.05, half is left 0.025 seconds
            // before it.
            float end = MathF.Min(1, (whole - time) / release);
            samples[i] *= rise * end * strength;
            strength *= keep;
        }
    }
}
