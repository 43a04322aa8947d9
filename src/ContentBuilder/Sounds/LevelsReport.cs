namespace Dusmere.ContentBuilder;

using System;
using System.Collections.Generic;
using System.Linq;

/// <summary>Tells how sounds came out, in decibels below full scale.</summary>
internal static class LevelsReport
{
    /// <summary>
    /// Prints length and levels of all sounds whose name contains a text,
    /// and of music its sections and how evenly the room carries its tune.
    /// </summary>
    public static void Print(BuildContext context, string part)
    {
        var texts = SoundsStep.ReadAll(context);
        var instruments = SoundsStep.ReadInstruments(texts, context.Report);
        Console.WriteLine("seconds   peak  loudest  average");
        foreach (var text in texts.Where(text => text.Kind != "instrument" && text.Name.Contains(part, StringComparison.OrdinalIgnoreCase)))
        {
            var played = Performance.Of(text, texts, instruments);
            var levels = Levels.Measure(played.Mix, SoundsStep.Rate);
            string loudness = string.Join("   ", new[] { levels.Peak, levels.Loudest, levels.Average }.Select(Levels.Decibels));
            Console.WriteLine(FormattableString.Invariant(
                $"{(float)played.Mix.Length / SoundsStep.Rate,7:0.00} {loudness}  {SoundsStep.NameOf(text)}"));
            if (played.Score is { } score)
            {
                string sections = string.Concat(Sections(played.Mix, score));
                Console.WriteLine(FormattableString.Invariant(
                    $"        notes of the tune differ by {Spread(score, played.Room):0.0}; sections:{sections}"));
            }
        }
    }

    private static IEnumerable<string> Sections(Mix mix, Score score)
    {
        int sign = 0;
        int signs = score.Order.Sum(score.LengthOf);
        foreach (string section in score.Order)
        {
            int from = (int)((long)mix.Length * sign / signs);
            sign += score.LengthOf(section);
            var cut = mix.Cut(from, (int)((long)mix.Length * sign / signs));
            yield return $" {section}{Levels.Decibels(Levels.Measure(cut, SoundsStep.Rate).Average)}";
        }
    }

    /// <summary>How far the room takes the notes apart: their usual distance from the mean.</summary>
    private static float Spread(Score score, float room)
    {
        float[] gains = [.. score.Tune().Distinct().Select(pitch => Gain(pitch, room))];
        float mean = gains.Average();
        return MathF.Sqrt(gains.Average(gain => (gain - mean) * (gain - mean)));
    }

    /// <summary>What the room adds to a tone that stands, in decibels.</summary>
    private static float Gain(float pitch, float room)
    {
        // Whole turns a second, so that the loop has no seam.
        float[] tone = new float[SoundsStep.Rate];
        Waves.Fill("sine", tone, _ => MathF.Round(pitch), 0, SoundsStep.Rate);
        var mix = new Mix(tone.Length, isLoop: true);
        mix.Add(tone, 0, 1, 0);
        float dry = Levels.Measure(mix, SoundsStep.Rate).Average;
        mix.AddRoom(room, SoundsStep.Rate);
        return 20 * MathF.Log10(Levels.Measure(mix, SoundsStep.Rate).Average / dry);
    }
}
