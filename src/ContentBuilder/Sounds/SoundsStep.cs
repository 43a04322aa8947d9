namespace Dusmere.ContentBuilder;

using System;
using System.Collections.Generic;
using System.IO;
using System.Linq;
using System.Text;

/// <summary>
/// Plays the descriptions in content/Sounds into WAV files and an index: name, milliseconds, "loop" or "once", and what it was
/// made from. A sound that the store has is not played again.
/// </summary>
internal sealed class SoundsStep : BuildStep
{
    private const int Rate = 32000;

    // Loudest twentieth of a second of a sound, and average of a piece of music.
    private const float SoundLevel = 0.16f;
    private const float MusicLevel = 0.09f;

    protected override string Code { get; } = Fingerprint.OfCode("Sounds");

    public override IEnumerable<string> Inputs(BuildContext context) => context.Files("Sounds", "*.txt");

    public override void Run(BuildContext context)
    {
        var texts = ReadAll(context);
        var instruments = ReadInstruments(texts, context.Report);
        var sounds = texts.Where(text => text.Kind != "instrument").OrderBy(NameOf, StringComparer.Ordinal).Select(text => (Text: text, Key: KeyOf(text, texts))).ToList();
        var store = new SharedStore();
        store.Fill("sounds played", sounds.Select(sound => (sound.Key, (Func<byte[]>)(() => Play(sound.Text, texts, instruments)))), context.Report);

        var index = new StringBuilder();
        foreach (var (text, key) in sounds.Where(sound => store.Has(sound.Key)))
        {
            byte[] played = store.Read(key);
            context.Write($"Sounds/{NameOf(text)}.wav", played.AsSpan(sizeof(long)));
            index.Append($"{NameOf(text)}\t{BitConverter.ToInt64(played)}\t{(text.Kind == "music" ? "loop" : "once")}\t{key}\n");
        }

        context.Write("Sounds/index.txt", Encoding.UTF8.GetBytes(index.ToString()));
    }

    /// <summary>Prints length and levels (in decibels below full scale) of all sounds whose name contains a text.</summary>
    public static void PrintLevels(BuildContext context, string part)
    {
        var texts = ReadAll(context);
        var instruments = ReadInstruments(texts, context.Report);
        Console.WriteLine("seconds   peak  loudest  average");
        foreach (var text in texts.Where(text => text.Kind != "instrument" && text.Name.Contains(part, StringComparison.OrdinalIgnoreCase)))
        {
            var mix = Render(text, texts, instruments);
            var levels = Levels.Measure(mix, Rate);
            Console.WriteLine(FormattableString.Invariant(
                $"{(float)mix.Length / Rate,7:0.00} {Levels.Decibels(levels.Peak)}   {Levels.Decibels(levels.Loudest)}   {Levels.Decibels(levels.Average)}  {NameOf(text)}"));
        }
    }

    /// <summary>The length in milliseconds, then the WAV file.</summary>
    private static byte[] Play(SoundText text, List<SoundText> texts, Dictionary<string, SoundLayer[]> instruments)
    {
        var mix = Render(text, texts, instruments);
        using var played = new MemoryStream();
        played.Write(BitConverter.GetBytes(mix.Length * 1000L / Rate));
        if (text.Kind is "music" or "tune")
        {
            WaveFile.WritePacked(played, mix, Rate);
        }
        else
        {
            WaveFile.WritePlain(played, mix, Rate);
        }

        return played.ToArray();
    }

    /// <summary>Follows from the sound and from every instrument or piece that it names, however indirectly: a new instrument changes no old sound.</summary>
    private string KeyOf(SoundText sound, List<SoundText> texts)
    {
        List<SoundText> ingredients = [sound];
        for (int i = 0; i < ingredients.Count; i++)
        {
            HashSet<string> words = [.. ingredients[i].Text.Split([' ', '\t', '\r', '\n', ':', '#'])];
            ingredients.AddRange([.. texts.Where(text => text.Kind is "instrument" or "music" && words.Contains(text.Name)).Except(ingredients)]);
        }

        return SharedStore.KeyOf([Code, sound.Kind, sound.Text, .. ingredients.Skip(1).Select(text => $"{text.Kind} {text.Name} {text.Text}")]);
    }

    /// <summary>The names of all sounds ("FX/Button") that the files describe.</summary>
    public static IEnumerable<string> NamesIn(BuildContext context) => ReadAll(context).Where(text => text.Kind != "instrument").Select(NameOf);

    /// <summary>The piece that another one varies, named by its line "use NAME".</summary>
    private static SoundText? UsedBy(SoundText text, List<SoundText> texts)
    {
        SoundText? used = null;
        text.ForEachLine((words, _) =>
        {
            if (words is ["use", var name])
            {
                used = texts.Find(other => other.Kind == "music" && other.Name == name && other != text) ?? throw new FormatException($"there is no other music \"{name}\"");
            }
        });
        return used;
    }

    private static string NameOf(SoundText text) => (text.Kind == "music" ? "BGM/" : "FX/") + text.Name;

    private static List<SoundText> ReadAll(BuildContext context)
    {
        var all = new List<SoundText>();
        var names = new HashSet<string>(StringComparer.OrdinalIgnoreCase);
        foreach (string file in new SoundsStep().Inputs(context))
        {
            foreach (var text in SoundText.Split(file, File.ReadAllText(file), context.Report))
            {
                if (names.Add(text.Kind == "instrument" ? text.Name : NameOf(text)))
                {
                    all.Add(text);
                }
                else
                {
                    context.Report.Error(text.Place, $"there is another {text.Kind} \"{text.Name}\"");
                }
            }
        }

        return all;
    }

    private static Dictionary<string, SoundLayer[]> ReadInstruments(List<SoundText> texts, Report report)
    {
        var instruments = new Dictionary<string, SoundLayer[]>();
        foreach (var text in texts.Where(text => text.Kind == "instrument"))
        {
            var layers = new List<SoundLayer>();
            try
            {
                text.ForEachLine((words, _) => layers.Add(Layer(words, instruments)));
            }
            catch (MistakeException mistake)
            {
                report.Error(mistake.Place, mistake.Message);
            }

            instruments[text.Name] = [.. layers];
        }

        return instruments;
    }

    private static SoundLayer Layer(ReadOnlySpan<string> words, Dictionary<string, SoundLayer[]> instruments) =>
        Waves.IsWave(words[0]) || instruments.ContainsKey(words[0]) ? SoundLayer.Parse(words) : throw new FormatException($"There is no wave or instrument \"{words[0]}\".");

    private static Mix Render(SoundText text, List<SoundText> texts, Dictionary<string, SoundLayer[]> instruments)
    {
        var synthesiser = new Synthesiser(instruments, Rate);
        float level = 1;
        float room = 0;
        Mix mix;
        bool isScore = text.Kind is "music" or "tune";
        if (isScore)
        {
            var score = new Score { IsLoop = text.Kind == "music" };
            UsedBy(text, texts)?.ForEachLine((words, line) => ReadMusicLine(words, line, score));
            text.ForEachLine((words, line) =>
            {
                if (words[0] != "use")
                {
                    ReadMusicLine(words, line, score);
                }
            });
            try
            {
                mix = score.Render(synthesiser, Rate);
            }
            catch (FormatException problem)
            {
                throw new MistakeException(text.Place, problem.Message);
            }
        }
        else
        {
            mix = new Mix(0, isLoop: false);
            text.ForEachLine((words, _) =>
            {
                if (!ReadSetting(words))
                {
                    synthesiser.Play(mix, Layer(words, instruments), 0);
                }
            });
        }

        mix.AddRoom(room, Rate);
        var found = Levels.Measure(mix, Rate);
        float measured = isScore ? found.Average / MusicLevel : found.Loudest / SoundLevel;
        Levels.Scale(mix, measured > 0 ? level / measured : 0);
        if (text.Kind != "music")
        {
            mix.Trim(isScore ? WaveFile.BlockSamples : 1);
        }

        return mix;

        void ReadMusicLine(string[] words, string line, Score score)
        {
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
                score.AddLine(Layer(words, instruments), "");
            }
        }

        bool ReadSetting(string[] words)
        {
            switch (words)
            {
                case ["level", var value]:
                    level = Glide.Parse(value).From;
                    return true;
                case ["room", var value]:
                    room = Glide.Parse(value).From;
                    return true;
                default:
                    return false;
            }
        }
    }
}
