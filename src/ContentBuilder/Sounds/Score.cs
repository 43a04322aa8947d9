namespace Dusmere.ContentBuilder;

using System;
using System.Collections.Generic;
using System.Linq;
using Dusmere.Engine;

/// <summary>A piece of music: sections of lines that sound together, played in a given order and then from the beginning again.</summary>
internal sealed class Score
{
    private readonly Dictionary<string, List<Line>> sections = [];
    private List<Line>? section;

    /// <summary>Goes round; else it ends when its last note has died away.</summary>
    public bool IsLoop { get; init; }

    /// <summary>Beats a minute.</summary>
    public float Tempo { get; set; } = 80;

    /// <summary>Beats that one sign of a line lasts.</summary>
    public float Step { get; set; } = 0.5f;

    public string[] Order { get; set; } = [];

    /// <summary>The lines that follow belong to this section; one that is there already goes on with further lines.</summary>
    public void BeginSection(string name)
    {
        if (!sections.TryGetValue(name, out section))
        {
            sections[name] = section = [];
        }
    }

    /// <summary>
    /// Adds a line; signs are notes ("E5", softer "e5", together "C4+E4"), "." to hold, "-" for silence and "*4" for four times.
    /// </summary>
    public void AddLine(SoundLayer voice, string signs) =>
        (section ?? throw new FormatException("A line needs a section above it.")).Add(new Line(voice, Read(signs)));

    public void ContinueLine(string signs)
    {
        if (section is not { Count: > 0 })
        {
            throw new FormatException("There is no line to go on with.");
        }

        section[^1] = section[^1] with { Notes = [.. section[^1].Notes, .. Read(signs)] };
    }

    /// <summary>How many signs a section lasts.</summary>
    public int LengthOf(string name) => sections[name].Max(line => line.Notes.Count);

    /// <summary>The pitches that are played above the middle C.</summary>
    public IEnumerable<float> Tune() =>
        Order.Distinct()
            .SelectMany(name => sections[name])
            .SelectMany(line => line.Notes)
            .SelectMany(note => note.Pitches)
            .Where(pitch => pitch > 262);

    public Mix Render(Synthesiser synthesiser, int rate)
    {
        if (Order.FirstOrDefault(name => !sections.ContainsKey(name)) is { } missing)
        {
            throw new FormatException($"There is no section \"{missing}\".");
        }

        // The length is rounded to whole blocks of the packed file, and the tempo with it: so the loop has no gap.
        int signs = Order.Sum(LengthOf);
        double exact = signs * Step * 60.0 / Tempo * rate;
        int length = Math.Max(1, (int)Math.Round(exact / WaveFile.BlockSamples)) * WaveFile.BlockSamples;
        float signTime = (float)length / rate / signs;
        var mix = new Mix(length, IsLoop);
        int start = 0;
        foreach (string name in Order)
        {
            foreach (var line in sections[name])
            {
                Play(line, start, signTime, mix, synthesiser);
            }

            start += LengthOf(name);
        }

        return mix;
    }

    /// <summary>Nobody plays like a clock: each note comes a few thousandths early or late and not quite equally loud.</summary>
    private static void Play(Line line, int start, float signTime, Mix mix, Synthesiser synthesiser)
    {
        for (int i = 0; i < line.Notes.Count; i++)
        {
            (float[] pitches, float volume) = line.Notes[i];
            if (pitches.Length == 0)
            {
                continue;
            }

            int held = 1;
            while (i + held < line.Notes.Count && line.Notes[i + held].Volume < 0)
            {
                held++;
            }

            uint place = (uint)(((start + i) * 31) + (int)pitches[0]);
            float late = 0.008f + (Noise.At(place) * 0.007f);
            float touch = volume * (0.94f + (Noise.At(place + 7) * 0.06f));
            for (int voice = 0; voice < pitches.Length; voice++)
            {
                synthesiser.Play(
                    mix, line.Voice, ((start + i) * signTime) + late + (voice * 0.012f), pitches[voice], held * signTime, touch);
            }
        }
    }

    private static List<(float[] Pitches, float Volume)> Read(string signs)
    {
        var notes = new List<(float[] Pitches, float Volume)>();
        foreach (string sign in signs.Split((char[]?)null, StringSplitOptions.RemoveEmptyEntries))
        {
            if (sign == "|")
            {
                continue;
            }

            if (sign[0] == '*')
            {
                int times = int.Parse(sign.AsSpan(1), System.Globalization.CultureInfo.InvariantCulture);
                notes = [.. Enumerable.Repeat(notes, times).SelectMany(part => part)];
            }
            else
            {
                notes.Add(sign switch
                {
                    "." => ([], -1),
                    "-" => ([], 0),
                    _ => (Array.ConvertAll(sign.Split('+'), Pitch), char.IsLower(sign[0]) ? 0.6f : 1),
                });
            }
        }

        return notes;
    }

    private static float Pitch(string note) =>
        char.ToUpperInvariant(note[0]) is >= 'A' and <= 'G'
            ? Glide.Hertz(char.ToUpperInvariant(note[0]) + note[1..])
            : throw new FormatException($"\"{note}\" is no note.");

    private sealed record Line(SoundLayer Voice, List<(float[] Pitches, float Volume)> Notes);
}
