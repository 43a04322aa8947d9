/*
 * Condenses the runs of a survey into five Markdown tables. Write groups the runs or their fights
 * and hands each group to a method that builds one row, and Table prints the rows. ByHero makes
 * the cells per hero, in the order of the job list that also gives the headings, so the two stay
 * in line. Means and shares pass through Mean, which shows a dash where there is nothing to
 * average. Monster rows are read from the game's tables, so a game must be open before Write is
 * called.
 */
namespace Dusmere.Simulator;

using System;
using System.Collections.Generic;
using System.Globalization;
using System.IO;
using System.Linq;
using Dusmere.Game;
using Dusmere.ProtoConfig;

/// <summary>A survey as Markdown tables. All but the clear rates are those of its first telling.</summary>
internal sealed class SurveyTables(List<SurveyedRun> runs, TextWriter output)
{
    private const int LastPage = 4;
    /// <summary>
    /// The columns of the floor table, in order. The names must match what ClassOf returns; fights
    /// of a class not listed here would show in no column.
    /// </summary>
    private static readonly string[] Classes = ["C", "B", "A", "hidden", "elite", "mimic", "boss"];

    private readonly List<int> jobs = [.. runs.Select(run => run.Job).Distinct()];
    /// <summary>
    /// With no runs at all the predicate is never called, so runs[0] does no harm and the list is
    /// empty.
    /// </summary>
    private readonly List<SurveyedRun> first = runs.FindAll(run => run.Telling == runs[0].Telling);

    private IEnumerable<string> Heroes => jobs.Select(job => $"{(Job_Type)job}");

    public void Write()
    {
        Table(["clears, %", .. Heroes, "all"], runs.GroupBy(run => run.Telling).Select(telling =>
            ByHero(telling.Key.Name, telling, some => Percent(some.Select(run => IsWon(run) ? 1.0 : 0)))));
        // Takes the runs whose record ends on floor 4, cleared or not; "stopped" is the share of
        // them that were not cleared.
        var tellings = runs.Where(run => run.Record.Floor == LastPage).GroupBy(run => run.Telling);
        Table(["stopped by the last page, %", "reached", "stopped"], tellings.Select(telling =>
            new[] { telling.Key.Name, $"{telling.Count()}", Percent(telling.Select(run => IsWon(run) ? 0 : 1.0)) }));
        Table(
            ["life lost, % (rounds)", .. Classes, "whole floor"],
            Fights(first).GroupBy(fight => fight.Floor).OrderBy(floor => floor.Key).Select(LifeOnFloor));
        // AtBoss is keyed by floor, so a run adds one entry for each boss it came to. Later floors
        // are averages of fewer runs.
        Table(["at the boss of", "level", "life", "cards", "upgraded", "runes", "gold earned", "gold left"],
            first.SelectMany(run => run.Record.AtBoss)
                .GroupBy(entry => entry.Key, entry => entry.Value)
                .OrderBy(floor => floor.Key).Select(GrowthOnFloor));
        Table(
            ["life lost, %", .. Heroes, "all", "class", "met", "ended, %"],
            Fights(first).GroupBy(fight => fight.Monster).OrderBy(monster => monster.Key).Select(Monster));
    }

    private static bool IsWon(SurveyedRun run) => run.Record.IsCleared;

    private static IEnumerable<FightRecord> Fights(IEnumerable<SurveyedRun> some) => some.SelectMany(run => run.Record.Fights);

    private static MonsterConfig RowOf(int monster) => ConfigureManager.Instance.GetAllMonster()[monster];

    /// <summary>
    /// The first test that fits decides, so a monster that is both boss and elite counts as a boss.
    /// What passes no test is named by its level.
    /// </summary>
    private static string ClassOf(int monster) => RowOf(monster) switch
    {
        var row when MonsterConfigExtern.IsBoss(row) => "boss",
        var row when MonsterConfigExtern.IsInvisible(row) => "hidden",
        var row when MonsterConfigExtern.IsMimic(row) => "mimic",
        var row when MonsterConfigExtern.IsMonLvS(row) => "elite",
        var row => $"{MonsterConfigExtern.GetMonLvType(row)}",
    };

    /// <summary>
    /// Average throws on an empty sequence, hence the dash. The invariant culture keeps the decimal
    /// point the same on each machine.
    /// </summary>
    private static string Mean(IEnumerable<double> values, string format = "0") =>
        values.ToList() is { Count: > 0 } all ? all.Average().ToString(format, CultureInfo.InvariantCulture) : "-";

    /// <summary>
    /// Takes shares, not percentages: 0 and 1 give "50".
    /// </summary>
    private static string Percent(IEnumerable<double> shares) => Mean(shares.Select(share => 100 * share));

    private static string[] GrowthOnFloor(IGrouping<int, Growth> floor)
    {
        // The order must be that of the headings in Write, from "level" to "gold left"; nothing
        // checks it.
        Func<Growth, double>[] columns =
            [at => at.Level, at => at.MaxLife, at => at.Cards, at => at.Upgraded, at => at.Runes, at => at.GoldEarned, at => at.GoldLeft];
        return [$"floor {floor.Key}", .. columns.Select(column => Mean(floor.Select(column), "0.#"))];
    }

    // The whole floor is that of those who came as far as its boss.
    private string[] LifeOnFloor(IGrouping<int, FightRecord> floor) =>
    [
        $"floor {floor.Key}",
        .. Classes.Select(name => floor.Where(fight => ClassOf(fight.Monster) == name).ToList())
            .Select(fights =>
                $"{Percent(fights.Select(fight => fight.LifeLost))} ({Mean(fights.Select(fight => (double)fight.Rounds), "0.0")})"),
        Percent(first.Where(run => run.Record.AtBoss.ContainsKey(floor.Key))
            .Select(run => run.Record.Fights.Where(fight => fight.Floor == floor.Key).Sum(fight => fight.LifeLost))),
    ];

    /// <summary>
    /// Life lost is averaged over fights, not runs, and "met" counts fights too. A hero who never
    /// fought the monster gets a dash.
    /// </summary>
    private string[] Monster(IGrouping<int, FightRecord> met) =>
    [
        .. ByHero($"{met.Key} {RowOf(met.Key).name}", first, some =>
            Percent(Fights(some).Where(fight => fight.Monster == met.Key).Select(fight => fight.LifeLost))),
        ClassOf(met.Key),
        $"{met.Count()}",
        Percent(met.Select(fight => fight.IsLost ? 1.0 : 0)),
    ];

    /// <summary>
    /// The last cell is worked out from all the runs, not from the cells before it: one hero with 1
    /// win in 1 run and another with 0 in 3 give 100, 0 and 25, not 50.
    /// </summary>
    private string[] ByHero(string name, IEnumerable<SurveyedRun> some, Func<IEnumerable<SurveyedRun>, string> figure) =>
        [name, .. jobs.Select(job => figure(some.Where(run => run.Job == job))), figure(some)];

    private void Table(string[] head, IEnumerable<string[]> rows)
    {
        // The later Prepend comes out first: the heading, then the dashes that Markdown wants
        // beneath it, then the rows.
        foreach (string[] row in rows.Prepend(Array.ConvertAll(head, _ => "---")).Prepend(head))
        {
            output.WriteLine($"| {string.Join(" | ", row)} |");
        }

        // The empty line ends the table; without it the next heading would be read as one more
        // row.
        output.WriteLine();
    }
}
