/*
 * Holds the targets of the configuration tables and ties each to its file. The constructor passes
 * each target to Register, which records the row type's name and a step that decodes a file's
 * bytes into that target; no file is read yet. StartThreads later queues the recorded tables, and
 * workers or early look-ups fill the targets in place. Reading a property directly neither starts
 * its loading nor waits for it, so until allLoaded is true it may be empty or half filled; the
 * look-up methods run the load step first.
 */
namespace Dusmere.Game;

using System.Collections.Generic;
using Dusmere.ProtoConfig;

/// <summary>The tables. Each keeps its rows in file order; after loading everything here is only read.</summary>
public sealed partial class ConfigureManager
{
    /// <summary>
    /// Each table needs its line here: without one, an early look-up throws because the name is
    /// unknown, and a look-up after loading finds an empty table. The row type's name is the
    /// table's name, so a second table with the same row type would throw on the duplicate.
    /// </summary>
    public ConfigureManager()
    {
        // The order in which the tables are loaded.
        Register(newCardConfig);
        Register(monsterConfig);
        Register(playerConfig);
        Register(runeConfig);
        // The values are dictionaries themselves, which selects the two-key overload: proro_key_1
        // finds or opens the inner table, and proro_key_2 places the row in it.
        Register(achieveConfig);
        Register(dropClassConfig);
        Register(allBuildings);
        Register(AdAwardConfig);
        Register(allPrefabRes);
        Register(allJobs);
        Register(allSecenes);
        Register(dropStaffConfig);
        Register(LevelUpConfig);
        // Selects the overload for a single object. Rows after the first are ignored, and a file
        // without rows leaves the object as it was constructed.
        Register(defaultConfig);
        Register(ExploreSkillConfig);
        Register(LabConfig);
        Register(MedicamentConfig);
        Register(_randomEventConfig);
        Register(_storyBoardConfig);
        Register(_spriteConfig);
        Register(_actionPassCheckConfig);
        Register(_clearningScore);
        Register(_shopItems);
        Register(_newShopItems);
        Register(_allItems);
        Register(_shockScreenParameters);
        Register(_shockScreenCurves);
        Register(_soundEffects);
        Register(_jobStarLevels);
        Register(_allintentions);
        Register(_allFunctions);
        Register(_allBuffs);
        Register(_allSkills);
        Register(_allChapters);
        Register(_allDifficulties);
        Register(_allInitialRewards);
        Register(_allSkins);
        Register(_allChallengeDrops);
        Register(_allTalentConfig);
        Register(_allSoundEffectMaps);
        Register(_allDailyTasks);
    }

    /// <summary>
    /// A repeated key keeps the place of its first row but holds the last one: keys 5, 7, 5 give
    /// two entries, 5 then 7, with 5 taken from the third row.
    /// </summary>
    public OrderedDictionary<int, NewCard> newCardConfig { get; } = [];

    public OrderedDictionary<int, MonsterConfig> monsterConfig { get; } = [];

    public OrderedDictionary<int, PlayerConfig> playerConfig { get; } = [];

    public OrderedDictionary<int, Rune> runeConfig { get; } = [];

    /// <summary>Achievements by kind and id.</summary>
    public OrderedDictionary<int, OrderedDictionary<int, Achievement>> achieveConfig { get; } = [];

    public OrderedDictionary<int, DropClass> dropClassConfig { get; } = [];

    public OrderedDictionary<int, Building> allBuildings { get; } = [];

    public OrderedDictionary<int, AdAward> AdAwardConfig { get; } = [];

    public OrderedDictionary<int, Resource> allPrefabRes { get; } = [];

    public OrderedDictionary<int, Job> allJobs { get; } = [];

    public OrderedDictionary<int, exploreSecene> allSecenes { get; } = [];

    public OrderedDictionary<int, DropStaff> dropStaffConfig { get; } = [];

    /// <summary>
    /// The last entry must carry the highest lv, because GetMaxPlayerLevel takes it from there.
    /// </summary>
    public OrderedDictionary<int, LvUp> LevelUpConfig { get; } = [];

    /// <summary>The global settings: one row that everyone reads directly.</summary>
    public DefaultConfigure defaultConfig { get; } = new();

    public OrderedDictionary<int, ExploreSkill> ExploreSkillConfig { get; } = [];

    public OrderedDictionary<int, Lab> LabConfig { get; } = [];

    public OrderedDictionary<int, Medicament> MedicamentConfig { get; } = [];

    public OrderedDictionary<int, RandomEvent> _randomEventConfig { get; } = [];

    public OrderedDictionary<int, StoryBoard> _storyBoardConfig { get; } = [];

    public OrderedDictionary<int, CardSpriteConfig> _spriteConfig { get; } = [];

    /// <summary>
    /// Keyed by text, which is compared exactly, case included.
    /// </summary>
    public OrderedDictionary<string, ActionPassCheckConfig> _actionPassCheckConfig { get; } = [];

    public OrderedDictionary<int, Score> _clearningScore { get; } = [];

    public OrderedDictionary<int, ShopItem> _shopItems { get; } = [];

    public OrderedDictionary<int, NewShopItem> _newShopItems { get; } = [];

    public OrderedDictionary<int, Item> _allItems { get; } = [];

    public OrderedDictionary<int, ShockScreenParameter> _shockScreenParameters { get; } = [];

    /// <summary>
    /// Row 1 doubles as the fallback in GetShockScreenCurve, so without it levels that lack a row
    /// get null.
    /// </summary>
    public OrderedDictionary<int, ShockScreenCurve> _shockScreenCurves { get; } = [];

    /// <summary>
    /// Keyed by number but searched by soundKey, so row order decides between rows that share one.
    /// </summary>
    public OrderedDictionary<int, SoundEffect> _soundEffects { get; } = [];

    /// <summary>Star levels by level and job.</summary>
    public OrderedDictionary<int, OrderedDictionary<int, JobStarLevel>> _jobStarLevels { get; } = [];

    public OrderedDictionary<string, Intention> _allintentions { get; } = [];

    public OrderedDictionary<string, Function> _allFunctions { get; } = [];

    public OrderedDictionary<int, Buff> _allBuffs { get; } = [];

    public OrderedDictionary<int, Skill> _allSkills { get; } = [];

    public OrderedDictionary<int, ChapterConfig> _allChapters { get; } = [];

    public OrderedDictionary<int, GameDifficulty> _allDifficulties { get; } = [];

    public OrderedDictionary<int, InitialReward> _allInitialRewards { get; } = [];

    public OrderedDictionary<int, Skin> _allSkins { get; } = [];

    public OrderedDictionary<int, ChallengeDrop> _allChallengeDrops { get; } = [];

    public OrderedDictionary<int, TalentConfig> _allTalentConfig { get; } = [];

    /// <summary>
    /// Searched by EffectsName from the whole table; a later row overrides an earlier one with the
    /// same name.
    /// </summary>
    public OrderedDictionary<int, SoundEffectMap> _allSoundEffectMaps { get; } = [];

    public OrderedDictionary<int, DailyTask> _allDailyTasks { get; } = [];
}
