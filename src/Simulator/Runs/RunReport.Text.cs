/*
 * Prints the sums of the report as plain text: three lines about the runs, then tables of
 * monsters, cards, runes and skills in the order of their ids, and the errors last. Numbers go
 * through Line, which formats them the same way in each culture. Seconds and ProcessorSeconds must
 * be set beforehand, as the first line divides by one and shows the other per run.
 */
namespace Dusmere.Simulator;

using System;
using System.IO;
using System.Linq;

public sealed partial class RunReport
{
    public void Write(TextWriter output)
    {
        // These are divisions of doubles, so a zero below the line gives NaN or infinity and
        // throws nothing.
        double speed = Runs / Seconds;
        double work = ProcessorSeconds / Runs;
        double cleared = (double)Cleared / Runs;
        Line($"{Cleared} of {Runs} runs cleared ({cleared:0%}); {speed:0.0} runs a second, {work:0.000} s of processor each");
        Line($"last floor: {string.Join(", ", floors.Select(floor => $"{floor.Key} in {floor.Value} runs"))}; mean {MeanFloor}");
        Line($"at the end: level {Mean(levels)}, {Mean(deckSizes)} cards, {Mean(goldLeft):0} gold left of {Mean(goldEarned):0} earned");

        // The first column is 36 wide to match the rows: 6 for the id, a space, and 29 for the
        // name.
        Heading($"{"monster",-36} {"met",7} {"life lost",9} {"rounds",7} {"ended",7}");
        foreach (var (id, sums) in monsters)
        {
            Line($"{id,6} {sums.Name,-29} {sums.Met,7} {sums.MeanLifeLost,9:0%} {sums.MeanRounds,7:0.0} {sums.Ended,7}");
        }

        Heading($"{"card",-36} {"offered",7} {"taken",7} {"played",7} {"in runs",7} {"cleared",7}");
        foreach (var (id, sums) in cards)
        {
            // A card that was offered or played, but that no run ended with, has no share, and its
            // last column stays blank.
            Line($"{id,6} {sums.Name,-29} {sums.Offered,7} {sums.Taken,7} {sums.Played,7} {sums.Runs,7} {Share(sums),7:0%}");
        }

        Heading($"{"rune",-36} {"taken",7} {"cleared",7}");
        foreach (var (id, sums) in runes)
        {
            Line($"{id,6} {sums.Name,-29} {sums.Runs,7} {Share(sums),7:0%}");
        }

        Heading($"{"skill or potion",-36} {"used",7}");
        foreach (var (id, sums) in skills)
        {
            Line($"{id,6} {sums.Name,-29} {sums.Played,7}");
        }

        Heading($"{Errors} errors");
        ErrorTexts.ToList().ForEach(output.WriteLine);

        // Taking a FormattableString leaves the numbers unformatted until the invariant culture is
        // applied; a plain string parameter would have them formatted in the current culture
        // first.
        void Line(FormattableString text) => output.WriteLine(FormattableString.Invariant(text));

        void Heading(string text) => output.WriteLine(Environment.NewLine + text);

        static double? Share(ThingSums sums) => sums.Runs == 0 ? null : (double)sums.Cleared / sums.Runs;
    }
}
