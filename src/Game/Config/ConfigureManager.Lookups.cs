/*
 * Answers questions about the configuration tables by key, by a scan for a field, or with a whole
 * table. Nearly all go through Row, First, Filled or Table, which call BreakConfigLoad before they
 * touch the rows, so a look-up made before loading has ended parses the table on the caller's
 * thread or waits for the worker that is parsing it. The two-level tables call BreakConfigLoad
 * themselves. A row that is not there comes back as null, and some look-ups log it too. Whole
 * tables are the live shared objects, while methods that return a List build a new one on each
 * call.
 */
namespace Dusmere.Game;

using System;
using System.Collections.Generic;
using System.Linq;
using Dusmere.ProtoConfig;

/// <summary>What everyone else reads the tables through. Rows and tables are shared: read them, never write to them.</summary>
public sealed partial class ConfigureManager
{
    /// <summary>
    /// The complaint is a format string: on a miss Row logs it with the key in place of {0}, so
    /// card 12 gives "NewCard [12] can not found!", and returns null.
    /// </summary>
    public NewCard? GetNewCard(int cardID) => Row(newCardConfig, cardID, "NewCard [{0}] can not found!");

    /// <summary>
    /// An empty table becomes null here, not an empty dictionary, so callers must test for null.
    /// </summary>
    public OrderedDictionary<int, NewCard>? GetAllCard() =>
        Filled(newCardConfig) ?? Missing<OrderedDictionary<int, NewCard>>("CardConfig number is 0");

    /// <summary>
    /// The first card in table order, or null without a log line when there is none.
    /// </summary>
    public NewCard? GetACard() => Table(newCardConfig).Values.FirstOrDefault();

    public MonsterConfig? GetMonster(int monsterID) => Row(monsterConfig, monsterID, "Can not found the monster ID:[{0}]");

    public OrderedDictionary<int, MonsterConfig> GetAllMonster() => Table(monsterConfig);

    /// <summary>
    /// No complaint is passed, so an unknown job gives null without a log line.
    /// </summary>
    public PlayerConfig? GetPlayerConfig(int jobType) => Row(playerConfig, jobType);

    public PlayerConfig? GetPlayerConfig(Job_Type jobType) => GetPlayerConfig((int)jobType);

    public Rune? GetRune(int runeId) => Row(runeConfig, runeId, "Rune [{0}] can not find!");

    public OrderedDictionary<int, Rune>? GetRuneConfig() => Filled(runeConfig);

    public OrderedDictionary<int, OrderedDictionary<int, Achievement>> GetAchieveConfig()
    {
        // Table and Row need a dictionary whose values are rows. Here the values are inner
        // dictionaries, so the load step is called by hand with the row type named.
        BreakConfigLoad<Achievement>();
        if (achieveConfig.Count == 0)
        {
            // An empty table is logged but still returned, so callers get an empty dictionary and
            // not null.
            Debug.LogError("achieve is empty!");
        }

        return achieveConfig;
    }

    /// <summary>
    /// Looks through the achievements of each kind, since the id alone does not give the outer key.
    /// The first match in table order wins; no match gives null.
    /// </summary>
    public Achievement? GetAchive(int id)
    {
        BreakConfigLoad<Achievement>();
        return achieveConfig.Values.SelectMany(kind => kind.Values).FirstOrDefault(row => row.ID == id);
    }

    public DropClass? GetDropClassConfig(int id) => Row(dropClassConfig, id);

    /// <summary>
    /// The enum's number is the row key: Altar asks for row 7.
    /// </summary>
    public Building? GetBuild(BuildingType type) => Row(allBuildings, (int)type);

    public AdAward? GetAdAwardConfig(int id) => Row(AdAwardConfig, id, "[AdAward][{0}] not found !");

    public Job? GetJob(Job_Type jobType) => Row(allJobs, (int)jobType);

    public OrderedDictionary<int, Job> GetAllJob() => Table(allJobs);

    public exploreSecene? GetExploreSecene(int seceneid) => Row(allSecenes, seceneid);

    public DropStaff? GetDropStaffConfig(int id) => Row(dropStaffConfig, id, "[DropStaff][{0}] not found !");

    public OrderedDictionary<int, DropStaff>? GetDropStaffConfig() => Filled(dropStaffConfig);

    /// <summary>The row of a level for the current run's hero.</summary>
    public LvUp? GetLevelUp(int level)
    {
        // Without a hero the job counts as 0, so the search still runs and gives null unless the
        // table has a row for job 0.
        int job = PlayerData.Instance.heroData?.job ?? 0;
        // Jobs share this table, so the level alone does not single out a row; the scan needs both
        // fields to fit.
        return First(LevelUpConfig, row => row.job == job && row.lv == level);
    }

    /// <summary>The table ends with the highest level, whatever the job of its last row.</summary>
    public int GetMaxPlayerLevel()
    {
        var levels = Table(LevelUpConfig);
        if (levels.Count > 0)
        {
            // Reads the last entry instead of comparing levels, so the order of the file matters:
            // a table that ends with lv 29, 30 gives 30, one that ends with 30, 29 gives 29.
            return levels.GetAt(levels.Count - 1).Value.lv;
        }

        // With no rows the index above would be -1 and GetAt would throw, so the empty case ends
        // here with 0.
        Debug.LogError("LvUp number is 0");
        return 0;
    }

    public Lab? GetLab(int id) => Row(LabConfig, id, "can not found the Lab of ID:{0}");

    public Medicament? GetMedicament(int id) => Row(MedicamentConfig, id, "can not found the Medicament of ID:{0}");

    public OrderedDictionary<int, Medicament> GetAllMedicaments() => Table(MedicamentConfig);

    public RandomEvent? GetRandomEvent(int id) => Row(_randomEventConfig, id, "can not found the random event ID:[{0}]");

    public OrderedDictionary<int, RandomEvent> GetAllRandomEvents() => Table(_randomEventConfig);

    public StoryBoard? GetStoryBoard(int id) => Row(_storyBoardConfig, id);

    public OrderedDictionary<int, StoryBoard> GetAllStoryBoard() => Table(_storyBoardConfig);

    public Score? GetScoreConfig(ScoreType type) => Row(_clearningScore, (int)type);

    public OrderedDictionary<int, Score> GetScoreConfig() => Table(_clearningScore);

    public NewShopItem? GetNewShopItem(int itemID) => Row(_newShopItems, itemID);

    /// <summary>
    /// The table is keyed by number, so this scans androidId. The comparison is exact, case
    /// included, and the first match wins.
    /// </summary>
    public NewShopItem? GetNewShopItem(string productid) => First(_newShopItems, row => row.androidId == productid);

    public OrderedDictionary<int, NewShopItem> GetNewShopItems() => Table(_newShopItems);

    public Item? GetItem(int itemID) => Row(_allItems, itemID, "can not found the item [{0}]");

    public OrderedDictionary<int, Item> GetItems() => Table(_allItems);

    public ShockScreenParameter? GetShockScreenParameter(int id) => Row(_shockScreenParameters, id);

    /// <summary>The shake zones of a hero level; levels without a row have those of level 1.</summary>
    public List<string>? GetShockScreenCurve(int id) =>
        SolveString((Row(_shockScreenCurves, id) ?? Row(_shockScreenCurves, 1))?.ShockScreenZone);

    /// <summary>The sound event behind a sound key; the first row counts.</summary>
    public string GetSoundEffects(string key)
    {
        if (First(_soundEffects, row => row.soundKey == key) is { } effect)
        {
            // A row without a resource gives the same empty string as a key without a row, but
            // only the missing row is logged.
            return effect.soundResource ?? "";
        }

        Debug.LogErrorFormat("soundEffect ID:[{0}] not found", key);
        return "";
    }

    /// <summary>The sound that goes with a visual effect; the last row counts.</summary>
    public string GetSoundEffectMapByEffect(string effectName) =>
        Table(_allSoundEffectMaps).Values.LastOrDefault(row => row.EffectsName == effectName)?.SoundName ?? StringExtend.EmptyCell;

    public JobStarLevel? GetJobStarLevel(int job, int starLevel)
    {
        BreakConfigLoad<JobStarLevel>();
        // The outer key is the star level and the inner one the job, the reverse of the parameter
        // order. A missing level and a missing job within a level both give null.
        return _jobStarLevels.TryGetValue(starLevel, out var jobs) ? jobs.GetValueOrDefault(job) : null;
    }

    /// <summary>
    /// Counts the distinct star levels, which equals the highest one as long as they run from 1
    /// without a gap: levels 1, 2, 3 give 3.
    /// </summary>
    public int GetJobStarLevelMax()
    {
        BreakConfigLoad<JobStarLevel>();
        return _jobStarLevels.Count;
    }

    public List<JobStarLevel> GetJobAllStarLevels(int job)
    {
        BreakConfigLoad<JobStarLevel>();
        // A level without a row for the job yields null, which OfType drops, so the list can be
        // shorter than the number of levels.
        return [.. _jobStarLevels.Values.Select(jobs => jobs.GetValueOrDefault(job)).OfType<JobStarLevel>()];
    }

    public Intention? GetIntention(string nameKey) => Row(_allintentions, nameKey, "[Intention Config] ID:{0} not found!");

    public Buff? Getbuff(int buffID) => Row(_allBuffs, buffID, "[Buff Config] ID:{0} not found!");

    public OrderedDictionary<int, Buff>? GetAllBuff() =>
        Filled(_allBuffs) ?? Missing<OrderedDictionary<int, Buff>>("BuffConfig number is 0");

    public Skill? GetSkill(int aSkillId) => Row(_allSkills, aSkillId, "[Skill Config] ID:{0} not found!");

    public ChapterConfig? GetChapterConfig(int aChapterId) => Row(_allChapters, aChapterId, "[Chapter Config] ID:{0} not found!");

    /// <summary>
    /// Copies the chapters in table order. Callers may reorder the list, but the rows in it are
    /// still the shared ones.
    /// </summary>
    public List<ChapterConfig> GetAllChapters() => [.. Table(_allChapters).Values];

    public GameDifficulty? GetGameDifficulty(int level) => Row(_allDifficulties, level);

    public OrderedDictionary<int, GameDifficulty> GetAllGameDifficulties() => Table(_allDifficulties);

    public InitialReward? GetInitialReward(int id) => Row(_allInitialRewards, id);

    public OrderedDictionary<int, InitialReward> GetAllInitialRewards() => Table(_allInitialRewards);

    public OrderedDictionary<int, Skin> GetAllSkins() => Table(_allSkins);

    /// <summary>The skins that the job's wardrobe lists.</summary>
    public List<Skin> GetSkinsByJob(Job job) =>
        [.. GetAllSkins().Values.Where(row => row.heroSkinType == job.id && row.isNeedShow != 0)];

    /// <summary>All skins of a job, the hidden ones too.</summary>
    public List<Skin> GetSkinsByJob(Job_Type jobType) =>
        [.. GetAllSkins().Values.Where(row => row.heroSkinType == (int)jobType)];

    public ChallengeDrop? GetChallengeDrop(int id) => Row(_allChallengeDrops, id);

    /// <summary>
    /// Row gets no complaint here, so a miss is logged once, by Missing.
    /// </summary>
    public TalentConfig? GetTalentConfig(int id) => Row(_allTalentConfig, id) ?? Missing<TalentConfig>("Cant find this talent : " + id);

    public OrderedDictionary<int, TalentConfig> GetAllTalentConfig() => Table(_allTalentConfig);

    public DailyTask? GetDailyTaskById(int id) => Row(_allDailyTasks, id) ?? Missing<DailyTask>("Cant find this task : " + id);

    public OrderedDictionary<int, DailyTask> GetAllDailyTask() => Table(_allDailyTasks);

    // Unlike the other complaints, these reach the crash report while logging is off.
    private static T? Missing<T>(string complaint)
        where T : class
    {
        Debug.LogError(complaint);
        // The typed null lets a call stand to the right of ?? in an expression body.
        return null;
    }

    /// <summary>
    /// The row type follows from the dictionary's own type, and BreakConfigLoad finds the table by
    /// that type's name. Loading fills this same object in place, so the reference passed in
    /// beforehand is still the right one to return.
    /// </summary>
    private OrderedDictionary<TKey, TRow> Table<TKey, TRow>(OrderedDictionary<TKey, TRow> table)
        where TKey : notnull
        where TRow : class, IRow
    {
        // Must come before the return; without it an early caller could read a table that is empty
        // or half filled.
        BreakConfigLoad<TRow>();
        return table;
    }

    /// <summary>
    /// Counts only after the load step, or a table not yet read would pass for an empty one.
    /// </summary>
    private OrderedDictionary<int, TRow>? Filled<TRow>(OrderedDictionary<int, TRow> table)
        where TRow : class, IRow => Table(table).Count > 0 ? table : null;

    /// <summary>
    /// Finds a row by its key and turns a miss into null, logged only when the caller supplies a
    /// complaint.
    /// </summary>
    private TRow? Row<TKey, TRow>(OrderedDictionary<TKey, TRow> table, TKey key, string? complaint = null)
        where TKey : notnull
        where TRow : class, IRow
    {
        if (Table(table).TryGetValue(key, out var row))
        {
            return row;
        }

        if (complaint != null)
        {
            Debug.LogErrorFormat(complaint, key);
        }

        return null;
    }

    /// <summary>
    /// For searches by something other than the key. It walks the table in order, so the earliest
    /// fitting row wins and the cost grows with the number of rows.
    /// </summary>
    private TRow? First<TRow>(OrderedDictionary<int, TRow> table, Predicate<TRow> fits)
        where TRow : class, IRow
    {
        foreach (var (_, row) in Table(table))
        {
            if (fits(row))
            {
                return row;
            }
        }

        return null;
    }
}
