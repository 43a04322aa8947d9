/*
 * Checks that numbered rows run on without a gap: chapters, difficulties, stars, levels and the
 * places on talent paths. Climb does the counting for them all, while Run picks the rows, groups
 * them by job or path and gives the first number due. Apart from the talents, rows are taken in
 * table order, so a row out of its place is an error too.
 */
namespace Dusmere.ContentBuilder;

using System.Collections.Generic;
using System.Linq;
using Dusmere.Game;
using Dusmere.ProtoConfig;

/// <summary>Do the rows that the game counts through follow one another without a gap?</summary>
internal sealed class Ladders : ICheck
{
    public void Run(ContentTables tables, BuildContext context)
    {
        Climb("chapter", 1, tables.Rows<ChapterConfig>().Select(entry => (entry.Row.id, entry.Source)));
        Climb("difficulty", 1, tables.Rows<GameDifficulty>().Select(entry => (entry.Row.level, entry.Source)));
        foreach (var job in tables.Rows<JobStarLevel>().GroupBy(entry => entry.Row.job))
        {
            Climb($"job {job.Key}'s star", 1, job.Select(entry => (entry.Row.level, entry.Source)));
        }

        // The table's last row gives the highest level of all heroes. The tutorial's hero never gets that far.
        int highest = tables.Rows<LvUp>().LastOrDefault().Row?.lv ?? 0;
        foreach (var job in tables.Rows<LvUp>().GroupBy(entry => entry.Row.job))
        {
            Climb($"job {job.Key}'s level", 1, job.Select(entry => (entry.Row.lv, entry.Source)));
            // Catches a job whose levels follow one another but stop too early or too late, which
            // Climb can't see.
            if (job.Last() is var (last, source) && last.lv != highest && job.Key != (int)Job_Type.Archer)
            {
                context.Report.Error(source.Place, $"job {job.Key} ends at level {last.lv}, the table at level {highest}");
            }
        }

        var talents = tables.Rows<TalentConfig>().Select(entry => (entry.Row.jobtype, Path: entry.Row.path.ToIntList('-'), entry.Source));
        // The path "2-0" is place 0 on path 2. A path that isn't made of two numbers is left out.
        foreach (var path in talents
            .Where(talent => talent.Path.Count == 2)
            .GroupBy(talent => (Job: talent.jobtype, Number: talent.Path[0])))
        {
            // Places begin at 0 and are sorted first, so the order of the talents in the table
            // doesn't matter.
            Climb($"path {path.Key.Number}'s place", 0, path.Select(talent => (talent.Path[1], talent.Source)).OrderBy(step => step.Item1));
        }

        // Rows are numbered from 1 and difficulty 0 has none, so three rows make four
        // difficulties.
        int difficulties = tables[nameof(GameDifficulty)].Count + 1;
        foreach (var (settings, source) in tables.Rows<DefaultConfigure>().Where(entry => entry.Row.OpenDifficultyNum != difficulties))
        {
            context.Report.Error(
                source.PlaceOf(nameof(settings.OpenDifficultyNum)),
                $"OpenDifficultyNum: there are {difficulties} difficulties, with the one that has no row");
        }

        void Climb(string what, int next, IEnumerable<(int Number, TableRow Source)> steps)
        {
            foreach (var (number, source) in steps)
            {
                if (number != next)
                {
                    context.Report.Error(source.Place, $"{what} {number} stands where {next} is due");
                }

                // Counting goes on from the number found, so one gap gives one error: of 1, 2, 4,
                // 5 only the 4 is reported.
                next = number + 1;
            }
        }
    }
}
