/*
 * Finds, selects and repairs the chapters in a job's _chapters list. _currentChapter serves as an
 * id in GetChapter and as a list index in GetNextLevelChapter, so the ids must run 1, 2, 3 in list
 * order. InitChapters sets this state up, SetChapter moves it, and CheckData mends a loaded job,
 * saving at most once at its end.
 */
namespace Dusmere.Game;

using System.Linq;
using Dusmere.Data;
using Dusmere.QellData;

/// <summary>A job's chapters, and the repair of its run after loading.</summary>
public static partial class JobDataChapter
{
    private const int LevelsOfAnOldMaster = 10;

    public static void InitChapters(JobData job)
    {
        Debug.LogErrorFormat("Init chapter {0}", JobDataRes.GetName(job));
        var rows = ConfigureManager.Instance.GetAllChapters();
        if (rows.Count == 0)
        {
            Debug.LogError("error no chapter");
        }

        // Chapters already held keep their progress, as only rows with an unknown id are added.
        // The spread below finishes the query before the list grows.
        var missing = rows.Where(row => !job._chapters.Exists(held => held.id == row.id));
        job._chapters.AddRange([.. missing.Select(ChapterDataExtern.CreateChapter)]);
        job._currentChapter = 1;
        if (job._chapters.Count > 0)
        {
            job._chapters[0].isUnLocked = 1;
        }
    }

    /// <summary>
    /// An id above the number of chapters is turned away before the search; 0 passes the check but
    /// still gives null unless a chapter has that id.
    /// </summary>
    public static Chapter? GetChapter(JobData job, int ChapterID) =>
        ChapterID < 0 || ChapterID > job._chapters.Count ? null : job._chapters.Find(chapter => chapter.id == ChapterID);

    public static Chapter? GetCurrentChapter(JobData? job) => job is null ? null : GetChapter(job, job._currentChapter);

    public static Dungeon? GetCurrentDungeon(JobData? job) =>
        GetCurrentChapter(job) is { } chapter ? ChapterDataExtern.GetCurrentDungeon(chapter) : null;

    /// <summary>
    /// The id counts from 1 and the index from 0, so the current id points at the following
    /// chapter: 1 gives the second entry, and the last id gives null.
    /// </summary>
    public static Chapter? GetNextLevelChapter(JobData job) => job._chapters.ElementAtOrDefault(job._currentChapter);

    /// <summary>
    /// An id out of range leaves the current chapter as it was, without a log.
    /// </summary>
    public static void SetChapter(JobData job, int ChapterID)
    {
        if (job._chapters.Count > 0 && ChapterID >= 0 && ChapterID <= job._chapters.Count)
        {
            job._currentChapter = ChapterID;
        }
    }

    /// <summary>Notes the highest chapter that the job has passed.</summary>
    public static void SetFirstChapter(JobData job) => job.firstChapter = int.Max(job.firstChapter, job._currentChapter);

    /// <summary>The run stands on its chapter's last floor, and no further boss is due there.</summary>
    public static bool CheckNextLevelChapter()
    {
        var run = PlayerData.Instance;
        // With the two-boss rule open, one kill is needed when boss2 is 0 and two otherwise, so
        // one kill with boss2 set still leaves a boss due.
        bool isBossDue = DifficultyExtern.IsTwoBossOpen(run.Rules) && run.Floor.killBossNum < (run.Floor.boss2 == 0 ? 1 : 2);
        return !isBossDue && ChapterDataExtern.IsLastLevel(run.currentChapter);
    }

    /// <summary>Repairs a loaded run: a dead hero begins anew, and what later releases need is added. Saves what it changed.</summary>
    public static void CheckData(JobData? job)
    {
        if (job?._hero is not { } hero)
        {
            return;
        }

        var settings = ConfigureManager.Instance.defaultConfig;
        bool isRepaired = false;
        if (hero.hp < 1)
        {
            ChapterDataExtern.Clear(GetCurrentChapter(job));
            JobDataExtern.CreateHeroData(job, 0);
            // The hero is read again so that the difficulty check below looks at the new one.
            hero = job._hero;
            isRepaired = true;
        }

        if (job.increment is null)
        {
            job.increment = new JobIncrement();
            isRepaired = true;
        }

        // Difficulties count from 0, so a setting of 3 raises the highest choice to at least 2.
        if (job.curCouldChoseMaxDifficultyLv < settings.StartUnlockDifficulty - 1)
        {
            job.curCouldChoseMaxDifficultyLv = settings.StartUnlockDifficulty - 1;
            isRepaired = true;
        }

        if (hero.difficulty >= settings.OpenDifficultyNum)
        {
            ChapterDataExtern.Clear(GetCurrentChapter(job));
            isRepaired = true;
        }

        // Except adds only the missing ones of 0, 1 and 2, so repeated loads make no duplicates.
        if (AccountDataManager.Instance.HighestAchievedDifficulty(job.jobType) >= LevelsOfAnOldMaster)
        {
            job.PassDiffuculty.AddRange(new[] { 0, 1, 2 }.Except(job.PassDiffuculty).ToList());
            job.curCouldChoseMaxDifficultyLv = settings.OpenDifficultyNum - 1;
            isRepaired = true;
        }

        if (isRepaired)
        {
            JobDataIO.Save(job, GameMode.NormalMode);
        }
    }
}
