/*
 * Builds a tutorial record in code: a job, its hero, its chapter and a list of stages. Init makes
 * the hero before the chapter, because the chapter step reads the hero's cards and runes to unlock
 * them. CreateHero uses only its two arguments, while the other steps also reach for the game's
 * shared managers.
 */
namespace Dusmere.Guide.Data;

using System.Linq;
using Dusmere.Data;
using Dusmere.Game;
using Dusmere.ProtoConfig;
using Dusmere.QellData;

/// <summary>Makes a tutorial record from the tables alone. The one that is played comes from the layout, and has the same shape.</summary>
public static partial class GuideDataManager
{
    private const int Stages = 4;

    public static GuideData CreateGuideData()
    {
        var data = new GuideData { _job = CreateGuidData() };
        // Select makes a separate object for each entry; Enumerable.Repeat would put the same one
        // in every place.
        data.stages.AddRange(Enumerable.Range(0, Stages).Select(static _ => new QellData.GuideStage()));
        return data;
    }

    public static JobData CreateGuidData()
    {
        var job = new JobData { jobType = (int)Job_Type.Archer, isUnlock = 1, _score = new ScoreData(), increment = new JobIncrement() };
        Init(job);
        return job;
    }

    public static void Init(JobData job)
    {
        CreateGuideHero(job);
        InitGuideChpater(job);
    }

    public static void CreateGuideHero(JobData job)
    {
        var tables = ConfigureManager.Instance;
        // A job type without a row falls back to a new PlayerConfig, whose default values then
        // feed CreateHero.
        var hero = job._hero = CreateHero(tables.GetPlayerConfig(job.jobType) ?? new PlayerConfig(), tables.defaultConfig);
        // Replaces the archer that CreateHero writes in, so the hero matches the job it belongs
        // to.
        hero.job = job.jobType;
        // From here on, values computed for the job replace those of the row. Life and its maximum
        // get the same number, so the hero starts unhurt.
        hero.hp = hero.maxhp = JobDataIncrement.GetJobMaxHpIncrement(job);
        hero.action = JobDataIncrement.GetJobApIncrement(job);
        hero.mp = JobDataIncrement.GetJobMaxManaIncrement(job);
        hero.cardNum = JobDataIncrement.GetJobDrawCardIncrement(job, 0);
        hero.coin = JobDataIncrement.GetGoldIncrement(job);
        hero.maxDizziness = JobDataIncrement.GetJobMaxDizzinessIncrement(job);
        hero.difficulty = 1;
    }

    /// <summary>The hero of a row, before any talent. It needs no game, so that the layout can be built with it.</summary>
    public static HeroData CreateHero(PlayerConfig row, DefaultConfigure settings)
    {
        var hero = new HeroData
        {
            job = (int)Job_Type.Archer,
            maxHandCard = row.maxHandCard,
            StartHandNumber = row.StartHandNumber,
            medcamentBuyNum = 1,
            AtrributeManaNum = 1,
            AtrributeExpNum = 1,
            level = 1,
            view = 1,
            MaxCritalRatio = settings.MaxCriticalRatio,
            MinCritalRatio = settings.MinCriticalRatio,
            refreshCardCost = settings.RefreshCardCost,
            hp = row.initialHp,
            maxhp = row.initialHp,
            action = row.initialAp,
            mp = row.initialMp,
            cardNum = row.initialCardDrawPerTurn,
            coin = row.gold,
            maxDizziness = row.initialMaxDizziness,
            ElementsNum = new Elements(),
            scoreData = new NewScoreData(),
        };
        // The row holds the starting cards as one text split at '|': "3|5|8" adds the ids 3, 5 and
        // 8.
        hero.cards.AddRange(row.cardSlot.ToIntList('|'));
        return hero;
    }

    public static void InitGuideChpater(JobData job)
    {
        // Chapters are made only when none is current. One that exists is kept, and is set up
        // again below.
        if (JobDataChapter.GetCurrentChapter(job) is null)
        {
            JobDataChapter.InitChapters(job);
        }

        ChapterDataExtern.Init(JobDataChapter.GetCurrentChapter(job)!, 1, false);
        job._finishRandom.Clear();
        // This reaches beyond the job: the hero's cards and equipped runes are unlocked for the
        // account. It needs _hero to be set already.
        AccountDataManager.Instance.UnLockCard(job._hero!.cards);
        AccountDataManager.Instance.UnLockRune(job._hero.EquipRunes);
    }
}
