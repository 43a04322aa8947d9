namespace Dusmere.Engine;

using System;
using System.Collections.Generic;
using System.Globalization;

/// <summary>
/// The sounds of the game. "Sounds/index.txt" names them, one a line with tabs between: name, length in milliseconds, "loop" or "once";
/// beside it lies a WAV file for each.
/// </summary>
internal sealed class SoundBank
{
    private const string Prefix = "event:/";

    private Dictionary<string, SoundEvent>? events;

    private Dictionary<string, SoundEvent> Events => events ??= ReadIndex();

    /// <summary>An event by path; an unknown one is silence, logged once unless its name is empty.</summary>
    public SoundEvent Find(string? path)
    {
        string name = path is null ? "" : path.StartsWith(Prefix, StringComparison.OrdinalIgnoreCase) ? path[Prefix.Length..] : path;
        if (!Events.TryGetValue(name, out var sound))
        {
            Events[name] = sound = new SoundEvent(name, 0, IsLoop: false);
            if (name.Length > 0 && !name.EndsWith('/'))
            {
                EngineLog.Warning($"There is no sound \"{name}\".");
            }
        }

        return sound;
    }

    /// <summary>Loads all short sounds in the background, so that the first press of a button is not late.</summary>
    public void Preload()
    {
        foreach (var sound in Events.Values)
        {
            if (!sound.IsLoop)
            {
                Load(sound, static _ => { });
            }
        }
    }

    /// <summary>Hands over the samples: at once when they are loaded, else in a later frame.</summary>
    public void Load(SoundEvent sound, Action<SoundSamples> whenThere)
    {
        if (sound.Samples is { } known)
        {
            whenThere(known);
            return;
        }

        Resources.Current.LoadLater("Sounds/" + sound.Name + ".wav", SoundDevice.Decode, samples =>
        {
            if (samples is not null)
            {
                // Music is large and asked for seldom: it is not kept.
                sound.Samples = sound.IsLoop ? null : samples;
                whenThere(samples);
            }
        });
    }

    private static Dictionary<string, SoundEvent> ReadIndex()
    {
        var found = new Dictionary<string, SoundEvent>(StringComparer.OrdinalIgnoreCase);
        foreach (string line in (Resources.Current.Text("Sounds/index") ?? "").Split('\n', StringSplitOptions.RemoveEmptyEntries))
        {
            string[] cells = line.TrimEnd('\r').Split('\t');
            found[cells[0]] = new SoundEvent(cells[0], int.Parse(cells[1], CultureInfo.InvariantCulture), cells[2] == "loop");
        }

        return found;
    }
}
