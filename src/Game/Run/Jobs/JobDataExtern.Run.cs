/*
 * Starts a run and settles it when it is won or lost. InitNewChapter makes a fresh hero, hands job
 * and hero to PlayerData, prepares the chapter, saves, and only then enters the map. PassAchapter
 * and GameFail move what the hero has earned to the job and the account; both end in CountRun,
 * which saves the two, so changes that are to last must be made before it. Most methods read the
 * game mode or job._hero, so the run's hero must still be in place when an end is settled.
 */
namespace Dusmere.Data;

using System.Collections.Generic;
using System.Linq;
using Dusmere.Analytics;
using Dusmere.Game;
using Dusmere.ProtoConfig;
using Dusmere.QellData;

// The start and the two ends of a run, and what an end leaves to the job and the account.
public static partial class JobDataExtern
{
    private const int DarkTale = 3;

    private static AccountDataManager Accounts => AccountDataManager.Instance;

    private static DefaultConfigure Settings => ConfigureManager.Instance.defaultConfig;

    public static bool isWarrior(JobData? job) => job?.jobType == (int)Job_Type.Warrior;

    public static bool isNecromancer(JobData? job) => job?.jobType == (int)Job_Type.Necromancer;

    public static bool isElementsMage(JobData? job) => job?.jobType == (int)Job_Type.Elementalist;

    public static string GetJobMeteorName(JobData job) => LocalizationManager.Instance.GetString($"UI{JobType(job)}Meteor");

    /// <summary>The start runes and those found.</summary>
    public static List<int> GetAllRunes(JobData job) => [.. job.startRune, .. job._hero?.EquipRunes ?? []];

    /// <summary>
    /// Keeps only the runes whose row has isLootInPlay 1; an id without a row drops out.
    /// </summary>
    public static List<int> GetAllFightingShowRunes(JobData job) =>
        GetAllRunes(job).FindAll(static id => ConfigureManager.Instance.GetRune(id)?.isLootInPlay == 1);

    public static int GetCurrentChapterId(JobData job) => GetChapterIdOfMode(job._currentChapter);

    /// <summary>Begins a run of the current job in its current chapter, and leaves for the map.</summary>
    public static void InitNewChapter(JobData job, int difficulty)
    {
        AnalyticsManager.Instance.RaiseCustomEvent(new AnalyticsStepEnterChapter(difficulty));
        var run = PlayerData.Instance;

        // The floor in play is added to every seed; that of an earlier run must not count.
        run.PointAt(null);
        RandManager.Instance.InitWithNewChapter();
        RandManager.IsBattleCardUseSeed = true;
        // Replaces job._hero, so the run has to be pointed at the new hero before run.Hero is read
        // below.
        CreateHeroData(job, difficulty);
        (run.JobData, run.heroData) = (job, job._hero);
        // A job without a current chapter gets its chapters made here, since the next step can't
        // do without one.
        if (JobDataChapter.GetCurrentChapter(job) is null)
        {
            JobDataChapter.InitChapters(job);
            Debug.LogError("InitNewChapter error no chapter");
        }

        ChapterDataExtern.Init(JobDataChapter.GetCurrentChapter(job)!, difficulty, HeroExtern.IsBrokenHeartState(run.Hero));
        job._finishRandom.Clear();
        // Saved once hero and chapter are both ready, so the record never pairs the new hero with
        // the old chapter state.
        JobDataIO.Save(job, GameMode.NormalMode);
        Accounts.UnLockCard(run.Hero.cards);
        Accounts.UnLockRune(GetAllRunes(job));
        run.SetNormalData();
        DataChangeBroadcast.Instance.RaiseEvent(DataChangeType.NewRound);
        EventCenter.instance.Raise(new AnalyticsEvent(new AnalyticsParamsStartGame()));
        // Comes last, when the run is saved and its listeners have been told.
        RunStage.Current.EnterMap(MapEntry.NewRun);
    }

    /// <summary>The run is won. Star dust is no part of what it pays.</summary>
    public static void PassAchapter(JobData job, bool isPassBrokenState)
    {
        var account = Accounts.AccountData;
        int difficulty = job._hero!.difficulty;
        // A win adds at most one score, and only while the list is shorter than the difficulty
        // allows: at difficulty 2 a list of 2 grows to 3, and a list of 3 stays. A score of 0 is
        // not entered.
        if (account.scoreDifficultyRewards.Count < int.Min(difficulty + 1, Settings.OpenDifficultyNum)
            && (int)ScoreManager.Instance.DiffPowerScore(ScoreType.FirstPassDifficulty0 + difficulty) is not 0 and var score)
        {
            account.scoreDifficultyRewards.Add(score);
        }

        JobDataChapter.SetFirstChapter(job);
        job._lvlups.Clear();
        PassCurrentChapter(job);
        // Flip and challenge mode pay only while their flag is 0 and then set it; with the flag at
        // 1 no case matches and nothing is paid. A normal run is paid at each win.
        switch (DataCenter.Instance.NowGameMode)
        {
            case GameMode.FlipMode when account.HasGetDayFirstReward == 0:
                AccountDataExtern.AddDarkMeteor(account, Settings.FlipModeDayFirstPassRewardNum);
                account.HasGetDayFirstReward = 1;
                break;
            case GameMode.ChallengeMode when account.HasGetChallengeModeDayFirstReward == 0:
                AccountDataExtern.AddSkinStamps(account, Settings.ChallengeModeDayFirstPassRewardNum);
                account.HasGetChallengeModeDayFirstReward = 1;
                break;
            case GameMode.NormalMode:
                PayTale(job, isPassBrokenState);
                break;
        }

        CountRun(job);
    }

    /// <summary>The run is lost or given up; the meteors that it found are kept.</summary>
    public static void GameFail(JobData job)
    {
        // Only normal mode has meteors to keep; the limit may cut what is added, but not what the
        // job already holds.
        if (DataCenter.Instance.IsNorMalMode())
        {
            AddMeteor(job, job._hero!.MeteorNum, checkLimit: true);
        }

        // The chapter is cleared before CountRun saves, so the ended run isn't written back as one
        // in progress.
        ChapterDataExtern.Clear(JobDataChapter.GetCurrentChapter(job));
        CountRun(job);
    }

    /// <summary>The stamps for the last page of a tale.</summary>
    public static int GetBrokenHeartStamps(int difficulty) =>
        difficulty == 0
            ? Settings.BrokenHeartModePassSkinReward
            : ConfigureManager.Instance.GetGameDifficulty(difficulty)?.BrokenHeartModePassSkinReward ?? 0;

    public static bool IsDarkTale(int difficulty) => difficulty == DarkTale;

    /// <summary>
    /// Difficulties count from 0, so with 10 open ones the highest is 9.
    /// </summary>
    public static bool IsMaxDifficulty(JobData job) => job.curCouldChoseMaxDifficultyLv + 1 == Settings.OpenDifficultyNum;

    /// <summary>
    /// Never lowers the limit and never passes the last open difficulty. With 10 open and a limit
    /// of 4, a win at 2 leaves 4, a win at 4 gives 5, and a win at 9 gives 9.
    /// </summary>
    public static void UnlockNextDifficulty(JobData job) => job.curCouldChoseMaxDifficultyLv =
        int.Min(int.Max(job.curCouldChoseMaxDifficultyLv, job._hero!.difficulty + 1), Settings.OpenDifficultyNum - 1);

    /// <summary>
    /// Opens every difficulty and also marks each as passed, which CreateHeroData reads for later
    /// heroes. Does nothing when the highest is already open.
    /// </summary>
    public static void UnlockAllDifficulty(JobData job)
    {
        if (!IsMaxDifficulty(job))
        {
            job.curCouldChoseMaxDifficultyLv = Settings.OpenDifficultyNum - 1;
            // Except leaves out those already passed, so the list gets no duplicates; the new
            // entries are gathered in full before the list is changed.
            job.PassDiffuculty.AddRange([.. Enumerable.Range(0, Settings.OpenDifficultyNum).Except(job.PassDiffuculty)]);
            JobDataIO.SaveProgress(job);
        }
    }

    /// <summary>
    /// Challenge and flip mode each have one fixed chapter and ignore the argument; otherwise it is
    /// returned unchanged.
    /// </summary>
    internal static int GetChapterIdOfMode(int ofNormalMode) => DataCenter.Instance.NowGameMode switch
    {
        GameMode.ChallengeMode => Settings.ChallengeModeChapterId,
        GameMode.FlipMode => Settings.FlipModeChapterId,
        _ => ofNormalMode,
    };

    private static void PassCurrentChapter(JobData job)
    {
        var chapter = JobDataChapter.GetCurrentChapter(job)!;
        ChapterDataExtern.SetPass(chapter);
        // The next chapter is unlocked and the event raised only when there is one; after the last
        // chapter just the pass is recorded.
        if (JobDataChapter.GetNextLevelChapter(job) is { } next)
        {
            Debug.Log("解锁下一关!");
            EventCenter.instance.Raise(new StatEventPassChapter(chapter));
            ChapterDataExtern.SetUnlock(next);
        }
        else
        {
            Debug.Log("没有下一关, 清除本关数据!");
        }
    }

    /// <summary>
    /// Pays for a win in normal mode. Meteors, the dark tale's extra and the stamps come with each
    /// win that qualifies, while the two lists of passed difficulties take each number once.
    /// </summary>
    private static void PayTale(JobData job, bool isPassBrokenState)
    {
        var hero = job._hero!;
        UnlockNextDifficulty(job);
        AddMeteor(job, hero.MeteorNum, checkLimit: true);
        if (IsDarkTale(hero.difficulty))
        {
            AccountDataExtern.AddDarkMeteor(Accounts.AccountData, Settings.DarkTalePassExtraRewardNum);
        }

        if (isPassBrokenState)
        {
            AccountDataExtern.AddSkinStamps(Accounts.AccountData, GetBrokenHeartStamps(hero.difficulty));
            if (!job.PassBrokenState.Contains(hero.difficulty))
            {
                job.PassBrokenState.Add(hero.difficulty);
            }
        }

        if (!job.PassDiffuculty.Contains(hero.difficulty))
        {
            job.PassDiffuculty.Add(hero.difficulty);
        }

        // Raised for repeated wins too, after the lists and rewards are up to date.
        DataChangeBroadcast.Instance.RaiseEvent(DataChangeType.OnDailyTaskPassDiff, hero.difficulty);
    }

    /// <summary>
    /// Counts each run that has ended, lost ones as well, then saves the job and the account.
    /// </summary>
    private static void CountRun(JobData job)
    {
        Accounts.AccountData.passAllChapterNum++;
        JobDataIO.Save(job, GameMode.NormalMode);
        Accounts.SaveAccountData();
    }
}
