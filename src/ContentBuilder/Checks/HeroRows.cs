/*
 * Goes through the Job rows and reports each id that lacks LvUp rows, a first Skin without a
 * condition, or exactly one entry in every reward cell.
 */
namespace Dusmere.ContentBuilder;

using System.Linq;
using Dusmere.Game;
using Dusmere.ProtoConfig;

/// <summary>Has every hero what the other tables owe him: levels, a costume to begin with, and a reward for every difficulty?</summary>
internal sealed class HeroRows : ICheck
{
    public void Run(ContentTables tables, BuildContext context)
    {
        var rewards = tables[nameof(DefaultConfigure)].Select(row => (Row: row, Column: nameof(DefaultConfigure.Diff0PassReward)))
            .Concat(tables[nameof(GameDifficulty)].Select(row => (Row: row, Column: nameof(GameDifficulty.PassRewardItemId)))).ToList();
        foreach (var (job, source) in tables.Rows<Job>())
        {
            if (!tables.Rows<LvUp>().Any(level => level.Row.job == job.id))
            {
                context.Report.Error(source.Place, $"job {job.id} has no rows in LvUp");
            }

            // Without any Skin the default tuple has a null Row and so a null condition, which
            // lets one test catch both a missing Skin and a first one with a condition.
            if (tables.Rows<Skin>().FirstOrDefault(skin => skin.Row.heroSkinType == job.id).Row?.condition is not ("NULL" or "none"))
            {
                context.Report.Error(
                    source.Place, $"the first Skin of job {job.id} is put on by itself: it must be there, with condition: NULL");
            }

            // For job 1 the cell "1-500;2-300" has one match. The hyphen keeps job 1 from matching
            // "11-200", and two entries are as wrong as none.
            foreach (var (row, column) in rewards
                .Where(cell => cell.Row[cell.Column].ToParaList(';').Count(pair => pair.StartsWith($"{job.id}-")) != 1))
            {
                context.Report.Error(row.PlaceOf(column), $"{column}: job {job.id} needs exactly one reward");
            }
        }
    }
}
