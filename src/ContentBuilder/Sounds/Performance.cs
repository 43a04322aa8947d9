/*
 * Turns one description into finished samples, all within the constructor. Music and tunes are
 * gathered line by line into a Score, which is then rendered; a mere sound has its layers played
 * straight into a Mix that grows with them. Finish then adds the echo, brings the loudness to its
 * target and trims. The settings level and Room are only collected while reading and take effect
 * in Finish, so their place in the text does not matter.
 */
namespace Dusmere.ContentBuilder;

using System;
using System.Collections.Generic;

/// <summary>A description, read and played.</summary>
internal sealed class Performance
{
    // Loudest tenth of a second of a sound, and average of a piece of music.
    private const float SoundLevel = 0.11f;
    private const float MusicLevel = 0.063f;

    private readonly Dictionary<string, SoundLayer[]> instruments;
    private float level = 1;

    private Performance(SoundText text, List<SoundText> texts, Dictionary<string, SoundLayer[]> instruments)
    {
        this.instruments = instruments;
        var synthesiser = new Synthesiser(instruments, SoundsStep.Rate);
        if (text.Kind is "music" or "tune")
        {
            Score = new Score { IsLoop = text.Kind == "music" };
            // The varied piece is read first, so that the piece's own tempo, step, play and
            // settings replace those values, while a section of the same name gains further lines.
            // A "use" line within the varied piece is not followed: it ends up in Layer, which
            // refuses it.
            UsedBy(text, texts)?.ForEachLine((words, line) => ReadMusicLine(words, line, Score));
            text.ForEachLine((words, line) =>
            {
                if (words[0] != "use")
                {
                    ReadMusicLine(words, line, Score);
                }
            });
            // Rendering comes after the reading, so an error here belongs to no single line and
            // gets the place of the heading.
            try
            {
                Mix = Score.Render(synthesiser, SoundsStep.Rate);
            }
            catch (FormatException problem)
            {
                throw new MistakeException(text.Place, problem.Message);
            }
        }
        else
        {
            Mix = new Mix(0, isLoop: false);
            text.ForEachLine((words, _) =>
            {
                if (!ReadSetting(words))
                {
                    synthesiser.Play(Mix, Layer(words, instruments), 0);
                }
            });
        }

        Finish(text);
    }

    public Mix Mix { get; }

    /// <summary>None of a mere sound.</summary>
    public Score? Score { get; }

    /// <summary>The echo, 0 to 1.</summary>
    public float Room { get; private set; }

    public static Performance Of(SoundText text, List<SoundText> texts, Dictionary<string, SoundLayer[]> instruments) =>
        new(text, texts, instruments);

    /// <summary>
    /// Unknown names are refused here because SoundLayer.Parse takes any first word as the source.
    /// </summary>
    public static SoundLayer Layer(ReadOnlySpan<string> words, Dictionary<string, SoundLayer[]> instruments) =>
        Waves.IsWave(words[0]) || instruments.ContainsKey(words[0])
            ? SoundLayer.Parse(words)
            : throw new FormatException($"There is no wave or instrument \"{words[0]}\".");

    /// <summary>The piece that another one varies, named by its line "use NAME".</summary>
    private static SoundText? UsedBy(SoundText text, List<SoundText> texts)
    {
        // Stays null without a "use" line; of several, the last counts.
        SoundText? used = null;
        text.ForEachLine((words, _) =>
        {
            if (words is ["use", var name])
            {
                used = texts.Find(other => other.Kind == "music" && other.Name == name && other != text)
                    ?? throw new FormatException($"there is no other music \"{name}\"");
            }
        });
        return used;
    }

    /// <summary>Room and loudness.</summary>
    private void Finish(SoundText text)
    {
        // The echo comes before measuring because it adds loudness, and before trimming because it
        // leaves a tail.
        Mix.AddRoom(Room, SoundsStep.Rate);
        var found = Levels.Measure(Mix, SoundsStep.Rate);
        float measured = Score is null ? found.Loudest / SoundLevel : found.Average / MusicLevel;
        // A loudest of 0.22 measures 2, so level 1 gives the factor 0.5. Silence measures 0 and
        // gets the factor 0 instead of a division by zero.
        Levels.Scale(Mix, measured > 0 ? level / measured : 0);
        if (text.Kind != "music")
        {
            // Music keeps its length, on which the loop depends. A tune must stay a multiple of
            // whole blocks for WritePacked.
            Mix.Trim(Score is null ? 1 : WaveFile.BlockSamples);
        }
    }

    private void ReadMusicLine(string[] words, string line, Score score)
    {
        // The colon is looked for before any keyword. "pluck vol 0.5: C4 ." gives a voice of three
        // words and the signs after the colon; a colon at the very beginning adds signs to the
        // line before.
        int colon = line.IndexOf(':', StringComparison.Ordinal);
        if (colon == 0)
        {
            score.ContinueLine(line[1..]);
        }
        else if (colon > 0)
        {
            string[] voice = line[..colon].Split(' ', StringSplitOptions.RemoveEmptyEntries);
            score.AddLine(Layer(voice, instruments), line[(colon + 1)..]);
        }
        else if (words is ["section", var name])
        {
            score.BeginSection(name);
        }
        else if (words[0] == "play")
        {
            score.Order = words[1..];
        }
        else if (words is ["tempo", var tempo])
        {
            score.Tempo = Glide.Parse(tempo).From;
        }
        else if (words is ["step", var step])
        {
            score.Step = Glide.Parse(step).From;
        }
        else if (!ReadSetting(words))
        {
            // A voice without signs opens an empty line, which lines beginning with a colon can
            // fill.
            score.AddLine(Layer(words, instruments), "");
        }
    }

    private bool ReadSetting(string[] words)
    {
        switch (words)
        {
            case ["level", var value]:
                level = Glide.Parse(value).From;
                return true;
            case ["room", var value]:
                Room = Glide.Parse(value).From;
                return true;
            default:
                return false;
        }
    }
}
