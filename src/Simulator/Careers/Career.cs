/*
 * Plays a whole account's life in a quiet game and writes a line per run with the milestones that
 * are new. Play drives the loop: TellTale picks a hero and plays the counted run, each third run
 * is followed by one through the gate, then the camp spends the gains, and last the calendar
 * moves. The account lives in the game's shared instances, so the steps depend on their order. The
 * public lists are filled along the way and are complete once Play returns.
 */
namespace Dusmere.Simulator;

using System;
using System.Collections.Generic;
using System.IO;
using System.Linq;
using Dusmere.Data;
using Dusmere.Engine;
using Dusmere.Game;
using Dusmere.ProtoConfig;
using Dusmere.QellData;

/// <summary>Run after run on one new account, with the camp in between: after how many runs does each thing come?</summary>
public sealed class Career(Options options, TextWriter output)
{
    private const int RunsADay = 3;
    private const int HardestDifficulty = 3;

    private readonly Calendar calendar = new();
    /// <summary>
    /// Milestones lists what holds now, again and again; adding to this set fails for what is
    /// already known, so a milestone is printed once.
    /// </summary>
    private readonly HashSet<string> reached = [];
    /// <summary>
    /// Counted runs per hero, by which TellTale finds the one who has played least. Runs through
    /// the gate don't enter.
    /// </summary>
    private readonly Dictionary<JobData, int> runsOf = [];

    public List<string> Errors { get; } = [];

    /// <summary>The names of the achievements that were never completed.</summary>
    public List<string> OpenAchievements { get; } = [];

    /// <summary>The names of the tasks that were paid at least once.</summary>
    public HashSet<string> PaidTasks { get; } = [];

    private static List<JobData> Heroes => GameModes.Heroes.ConvertAll(static hero => AccountDataManager.Instance.GetJob(hero)!);

    public void Play()
    {
        using var game = new QuietGame(Errors.Add, diary: options.Diary);
        // The clock and the seed are set before the game starts, so that the start already goes by
        // them.
        GameContext.Current.Set<TimeProvider>(calendar);
        GlobalRandom.Current.Seed(options.Seed);
        HeadlessRun.StartGame();
        for (int run = 1; run <= options.Count; run++)
        {
            AccountDataManager.Instance.ReFreshDayFirstReward();
            string tale = TellTale(run);
            if (run % RunsADay == 0)
            {
                GoThroughGate(run);
            }

            PaidTasks.UnionWith(CampVisit.Spend());
            output.WriteLine($"run {run,3}: {tale,-28} {string.Join(", ", Milestones().Where(reached.Add))}".TrimEnd());
            // Moves only after the camp, so runs 1 to 3 with their visits fall on day 0, and run 4
            // is the first of day 1.
            calendar.Day = run / RunsADay;
        }

        var achievements = AchievementManager.Instance;
        OpenAchievements.AddRange(achievements.GetUnComplete().Concat(achievements.GetFail())
            .Select(static entry => AchiveExtern.GetConfig(entry)!.name!).Order());
        output.WriteLine($"achievements completed: {achievements.GetComplete().Count}; open: {string.Join(' ', OpenAchievements)}");
        output.WriteLine($"tasks paid: {string.Join(' ', PaidTasks.Order())}");
        output.WriteLine($"errors: {Errors.Count}");
        Errors.Distinct().Take(5).ToList().ForEach(output.WriteLine);
    }

    private static IEnumerable<string> Milestones()
    {
        foreach (var job in Heroes)
        {
            var hero = JobDataExtern.JobType(job);
            yield return $"{hero} awake";
            if (job.curCouldChoseMaxDifficultyLv > 0)
            {
                yield return $"{hero} opens difficulty {job.curCouldChoseMaxDifficultyLv}";
            }

            // A hero without a learned talent is kept out first, since TrueForAll also holds for
            // an empty list.
            if (job.TalentId.Count > 0 && JobDataExtern.GetAllTalent(job).TrueForAll(job.TalentId.Contains))
            {
                yield return $"{hero} has all talents";
            }
        }

        if (GameModes.Heroes.TrueForAll(static hero => StarBoxLogicManager.Instance.GetRemaining((int)hero).Count == 0))
        {
            yield return "all boxes are emptied";
        }
    }

    // The first hero stays the favourite: every other run is his, until he has nothing left to gain.
    private string TellTale(int run)
    {
        var heroes = Heroes;
        bool IsDone(JobData job) =>
            job.PassDiffuculty.Contains(HardestDifficulty) && JobDataExtern.GetAllTalent(job).TrueForAll(job.TalentId.Contains);
        // Odd runs go to the first hero until he is done. Otherwise false sorts before true, so
        // unfinished heroes come first, then the least played; ties keep the list's order. Thus
        // run 1 is the first hero's and run 2 the second's. When all are done, the least played
        // goes on.
        var job = run % 2 == 1 && !IsDone(heroes[0])
            ? heroes[0]
            : heroes.OrderBy(IsDone).ThenBy(hero => runsOf.GetValueOrDefault(hero)).First();
        runsOf[job] = runsOf.GetValueOrDefault(job) + 1;
        int difficulty = int.Min(job.curCouldChoseMaxDifficultyLv, HardestDifficulty);
        bool isCleared = PlayRun(run, JobDataExtern.JobType(job), difficulty, GameMode.NormalMode);
        return $"{JobDataExtern.JobType(job)} {difficulty} {(isCleared ? "cleared" : "lost")}";
    }

    // Once a day, the two modes by turns; these runs are not counted.
    private void GoThroughGate(int run) =>
        PlayRun(-run, Job_Type.Warrior, 0, calendar.Day % 2 == 0 ? GameMode.FlipMode : GameMode.ChallengeMode);

    /// <summary>
    /// Plays one run to its end on the current account. TellTale reports whether it was cleared;
    /// the gate ignores that.
    /// </summary>
    private bool PlayRun(int number, Job_Type hero, int difficulty, GameMode mode)
    {
        using var run = new HeadlessRun(new SensibleRunPlayer(options.SeedOfRun(number)));
        RunRoads.Begin(hero, difficulty, mode);
        run.Play();
        return run.IsCleared;
    }
}
