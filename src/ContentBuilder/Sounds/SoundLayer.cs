namespace Dusmere.ContentBuilder;

using System;
using System.Globalization;

/// <summary>One voice of a sound: a wave or an instrument, with its envelope and filters.</summary>
internal sealed record SoundLayer(string Source)
{
    public float At { get; init; }

    /// <summary>Seconds until it is let go; 0 lets the note or the fading decide.</summary>
    public float For { get; init; }

    public float Attack { get; init; } = 0.003f;

    /// <summary>Seconds in which a struck sound dies away; 0 keeps it up until it is let go.</summary>
    public float Fade { get; init; }

    public float Release { get; init; } = 0.05f;

    public float Volume { get; init; } = 1;

    /// <summary>-1 left to 1 right.</summary>
    public float Pan { get; init; }

    public Glide? Pitch { get; init; }

    public Glide? Low { get; init; }

    public Glide? High { get; init; }

    public Glide? Band { get; init; }

    /// <summary>Trembling: times a second, and semitones.</summary>
    public (float Rate, float Depth) Vibrato { get; init; }

    public int Times { get; init; } = 1;

    public float Every { get; init; } = 0.1f;

    /// <summary>Semitones from one repetition to the next.</summary>
    public float Step { get; init; }

    /// <summary>Reads "SOURCE key value key value ...".</summary>
    public static SoundLayer Parse(ReadOnlySpan<string> words)
    {
        var layer = new SoundLayer(words[0]);
        if (words.Length % 2 == 0)
        {
            throw new FormatException($"\"{words[^1]}\" has no value.");
        }

        for (int i = 1; i < words.Length; i += 2)
        {
            layer = layer.With(words[i], words[i + 1]);
        }

        return layer;
    }

    private SoundLayer With(string key, string text) => key switch
    {
        "at" => this with { At = Number(text) },
        "for" => this with { For = Number(text) },
        "attack" => this with { Attack = Number(text) },
        "fade" => this with { Fade = Number(text) },
        "release" => this with { Release = Number(text) },
        "vol" => this with { Volume = Number(text) },
        "pan" => this with { Pan = Number(text) },
        "pitch" => this with { Pitch = Glide.Parse(text) },
        "low" => this with { Low = Glide.Parse(text) },
        "high" => this with { High = Glide.Parse(text) },
        "band" => this with { Band = Glide.Parse(text) },
        "vibrato" => this with { Vibrato = (Number(text.Split(',')[0]), Number(text.Split(',')[^1])) },
        "times" => this with { Times = (int)Number(text) },
        "every" => this with { Every = Number(text) },
        "step" => this with { Step = Number(text) },
        _ => throw new FormatException($"A sound has no \"{key}\"."),
    };

    private static float Number(string text) =>
        float.TryParse(text, NumberStyles.Float, CultureInfo.InvariantCulture, out float value)
            ? value
            : throw new FormatException($"\"{text}\" is no number.");
}
