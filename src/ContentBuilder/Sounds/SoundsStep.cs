/*
 * Reads the descriptions, gives each sound a key made from what goes into it, and lets the store
 * fill in the ones it lacks. Run then copies the stored results into WAV files and writes the
 * index beside them. A stored entry is the length as eight bytes followed by the file, as Play
 * writes it and Run takes it apart. Instruments are no sounds of their own, but they are part of
 * the key of the sounds that name them.
 */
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
    public const int Rate = 32000;

    protected override string Code { get; } = Fingerprint.OfCode("Sounds");

    public override IEnumerable<string> Inputs(BuildContext context) => context.Files("Sounds", "*.txt");

    public override void Run(BuildContext context)
    {
        var texts = ReadAll(context);
        var instruments = ReadInstruments(texts, context.Report);
        // Ordinal order keeps the index the same whatever the order of the files. The list is made
        // at once because it is gone through twice, and the keys need working out only once.
        var sounds = texts.Where(text => text.Kind != "instrument").OrderBy(NameOf, StringComparer.Ordinal)
            .Select(text => (Text: text, Key: KeyOf(text, texts))).ToList();
        var store = new SharedStore();
        var performances = sounds.Select(sound => (sound.Key, (Func<byte[]>)(() => Play(sound.Text, texts, instruments))));
        store.Fill("sounds played", performances, context.Report);

        var index = new StringBuilder();
        // A sound that did not get into the store is left out of both the files and the index.
        foreach (var (text, key) in sounds.Where(sound => store.Has(sound.Key)))
        {
            byte[] played = store.Read(key);
            context.Write($"Sounds/{NameOf(text)}.wav", played.AsSpan(sizeof(long)));
            index.Append($"{NameOf(text)}\t{BitConverter.ToInt64(played)}\t{(text.Kind == "music" ? "loop" : "once")}\t{key}\n");
        }

        context.Write("Sounds/index.txt", Encoding.UTF8.GetBytes(index.ToString()));
    }

    /// <summary>The names of all sounds ("FX/Button") that the files describe.</summary>
    public static IEnumerable<string> NamesIn(BuildContext context) =>
        ReadAll(context).Where(text => text.Kind != "instrument").Select(NameOf);

    public static string NameOf(SoundText text) => (text.Kind == "music" ? "BGM/" : "FX/") + text.Name;

    public static List<SoundText> ReadAll(BuildContext context)
    {
        var all = new List<SoundText>();
        var names = new HashSet<string>(StringComparer.OrdinalIgnoreCase);
        foreach (string file in new SoundsStep().Inputs(context))
        {
            foreach (var text in SoundText.Split(file, File.ReadAllText(file), context.Report))
            {
                // Upper and lower case count as the same, and the first description wins. A sound
                // and a tune share "FX/" and so clash, while an instrument goes by its bare name
                // and may be called like a sound.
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

    /// <summary>
    /// An instrument is entered only after its lines are read, so it can name those above it but
    /// not itself. That keeps the Synthesiser's recursion through instruments finite.
    /// </summary>
    public static Dictionary<string, SoundLayer[]> ReadInstruments(List<SoundText> texts, Report report)
    {
        var instruments = new Dictionary<string, SoundLayer[]>();
        foreach (var text in texts.Where(text => text.Kind == "instrument"))
        {
            var layers = new List<SoundLayer>();
            try
            {
                text.ForEachLine((words, _) => layers.Add(Performance.Layer(words, instruments)));
            }
            catch (MistakeException mistake)
            {
                report.Error(mistake.Place, mistake.Message);
            }

            // Entered even after a mistake, with the layers read so far, so that sounds naming it
            // do not fail as well.
            instruments[text.Name] = [.. layers];
        }

        return instruments;
    }

    /// <summary>The length in milliseconds, then the WAV file.</summary>
    private static byte[] Play(SoundText text, List<SoundText> texts, Dictionary<string, SoundLayer[]> instruments)
    {
        var mix = Performance.Of(text, texts, instruments).Mix;
        using var played = new MemoryStream();
        // 48000 samples at 32000 a second give 1500. The long factor matters: in an int the
        // product would overflow after about 67 seconds.
        played.Write(BitConverter.GetBytes(mix.Length * 1000L / Rate));
        if (text.Kind is "music" or "tune")
        {
            WaveFile.WritePacked(played, mix, Rate);
        }
        else
        {
            WaveFile.WritePlain(played, mix, Rate);
        }

        // The writer has closed the stream by now, but ToArray still works on a closed
        // MemoryStream.
        return played.ToArray();
    }

    /// <summary>
    /// Follows from the sound and from every instrument or piece that it names, however indirectly: a new instrument changes no old sound.
    /// </summary>
    private string KeyOf(SoundText sound, List<SoundText> texts)
    {
        List<SoundText> ingredients = [sound];
        // The list grows while it is walked, so ingredients of ingredients are found too; Except
        // keeps out those already there, which ends circles.
        for (int i = 0; i < ingredients.Count; i++)
        {
            // Words in comments count as well. That can only add an ingredient too many, never
            // miss one.
            HashSet<string> words = [.. ingredients[i].Text.Split([' ', '\t', '\r', '\n', ':', '#'])];
            var further = texts.Where(text => text.Kind is "instrument" or "music" && words.Contains(text.Name)).Except(ingredients);
            ingredients.AddRange([.. further]);
        }

        // The sound's own name is left out, so renaming it keeps the key. Its kind is in because
        // it decides how the samples are made and packed.
        return SharedStore.KeyOf(
        [
            Code,
            sound.Kind,
            sound.Text,
            .. ingredients.Skip(1).Select(text => $"{text.Kind} {text.Name} {text.Text}"),
        ]);
    }
}
