/*
 * Lays out the floors of a chapter's run and moves the run on from floor to floor. Init clears the
 * old data, then fills chapter.dungeons: challenge mode gets a market and a rival's floor, other
 * modes the floors drawn by FloorRecipes and, where the mode or difficulty asks for it, a final
 * boss. AddDungeonLevel4 appends the key floor, and UplevelDung raises chapter.level and tells the
 * listeners. BossFloor builds the floors that have no recipe. Floor levels count from 1.
 */
namespace Dusmere.Data;

using System.Collections.Generic;
using System.Linq;
using Dusmere.Analytics;
using Dusmere.Difficulty;
using Dusmere.Game;
using Dusmere.ProtoConfig;
using Dusmere.QellData;

// The floors of a chapter's run.
public static partial class ChapterDataExtern
{
    /// <summary>The floor that three key cards open.</summary>
    public const int LastPage = 4;

    private const int BossScene = 5;
    private const int ChallengePsionic = 10;
    /// <summary>
    /// The rival's boss when there is no current job to name one.
    /// </summary>
    private const int StandInChallengeBoss = 3100120;

    private static ConfigureManager Tables => ConfigureManager.Instance;

    /// <summary>Draws the floors of a new run.</summary>
    public static void Init(Chapter chapter, int difficulty, bool isBrokenState)
    {
        var job = AccountDataManager.Instance.CurrentJob;
        job?._chapters.ForEach(SetRuntimeDataEmpty);
        // Has to come before the floors are added, since the code below only appends to the list.
        Clear(chapter);
        if (DataCenter.Instance.IsChanllengeMode())
        {
            AddChallengeFloors(chapter, difficulty, job is null ? null : Tables.GetJob(JobDataExtern.JobType(job)));
        }
        else
        {
            chapter.dungeons.AddRange(Recipes(chapter.id, difficulty)
                .Select(recipe => DungeonExtern.CreateDungeon(recipe, difficulty, isBrokenState)));
            // Comes after the drawn floors, because its level is their count plus one.
            AddFinalBossFloor(chapter, difficulty);
        }

        // Raised last, so that listeners receive the chapter with its floors laid out.
        EventCenter.instance.Raise(new StatEventEnterChapter(chapter));
    }

    /// <summary>The recipes of a chapter's floors; none when its row contradicts itself.</summary>
    public static List<DungGenerateConfig>? CreateGenerateConfig(ChapterConfig chapter, int difficulty) =>
        new FloorRecipes(chapter, difficulty).Draw();

    /// <summary>The fixed number of each floor in a column; 0 for an entry that is a range.</summary>
    public static List<int> RandomRangeNoCountLimit(string? itemRanges) =>
        itemRanges.ToParaList('|').ConvertAll(static entry => entry.ToIntList(';') is [var count] ? count : 0);

    public static void AddDungeonLevel4(Chapter data, int difficulty)
    {
        // A difficulty without a row counts as 0, and 0 reads its bosses from the default config
        // instead of a difficulty row.
        int level = DiffCultyManager.Instance.GetGameDifficulty(difficulty)?.Diff ?? 0;
        string? cell = level == 0
            ? Tables.defaultConfig.BrokenHeartModeKeyBossId
            : Tables.GetGameDifficulty(level)?.BrokenHeartModeKeyBossId;
        var bosses = cell.ToIntList(';');
        // A cell of "5;6" gives boss 5 and second boss 6. A missing entry becomes 0.
        data.dungeons.Add(BossFloor(
            LastPage,
            bosses.ElementAtOrDefault(0),
            bosses.ElementAtOrDefault(1),
            DungeonExtern.DrawCurseCard(difficulty)));
    }

    public static void UplevelDung(Chapter chapter)
    {
        // Read before the level goes up, so the event carries the floor just passed.
        if (GetCurrentDungeon(chapter) is { } passed)
        {
            EventCenter.instance.Raise(new StatEventPassDungon(passed));
        }

        // Told while the floor's map still stands: achievements look for chests on it.
        DataChangeBroadcast.Instance.RaiseEvent(DataChangeType.PassLayer, chapter.level);
        // The two events carry different levels: leaving floor 2 sends PassLayer with 2 and
        // OnEnterNewLayer with 3. The map manager is told in between, before listeners hear of the
        // new floor.
        chapter.level++;
        MapDataManager.Instance.OnEnterNewLayer();
        DataChangeBroadcast.Instance.RaiseEvent(DataChangeType.OnEnterNewLayer, chapter.level);
    }

    /// <summary>How many healing houses a run of the current mode may find.</summary>
    public static int GetTotalRefreshAdBuildNum() =>
        Tables.GetChapterConfig(JobDataExtern.GetChapterIdOfMode(1))?.totalAdBuildRecoverHpNum ?? 0;

    /// <summary>
    /// A missing row and a failed draw both become an empty list, so callers need no null check.
    /// </summary>
    private static List<DungGenerateConfig> Recipes(int chapterId, int difficulty) =>
        (Tables.GetChapterConfig(chapterId) is { } row ? CreateGenerateConfig(row, difficulty) : null) ?? [];

    // A market whose door stands open from the start, then one floor with the hero's own rival.
    private static void AddChallengeFloors(Chapter chapter, int difficulty, Job? job)
    {
        var market = BossFloor(1, 0, 0, curse: 0);
        // Replaces the amount that BossFloor read from the config for level 1.
        market.rewardPsionicNum = ChallengePsionic;
        market.killBossNum = 2;
        chapter.dungeons.Add(market);
        // Only the first recipe is used. Without one, the run has the market alone.
        if (Recipes(Tables.defaultConfig.ChallengeModeChapterId, difficulty) is [var recipe, ..])
        {
            var floor = DungeonExtern.CreateDungeon(recipe, difficulty, isBrokenState: false);
            // Overrides the recipe's level, as the market already holds level 1.
            floor.level = 2;
            floor.secene = job?.ChallengeSceneId ?? 1;
            floor.boss = job?.ChallengeBossId ?? StandInChallengeBoss;
            chapter.dungeons.Add(floor);
        }
    }

    private static void AddFinalBossFloor(Chapter chapter, int difficulty)
    {
        var rules = DiffCultyManager.Instance.GetGameDifficulty(difficulty) ?? new GameDiffCulty();
        // Drawn before the test, so a draw is made even when no floor is added. Moving it inside
        // would change how many draws a run makes.
        int curse = DungeonExtern.DrawCurseCard(difficulty);
        bool isFlip = DataCenter.Instance.IsFlipMode();
        if (isFlip || rules.ReplaceEndBoss > 0)
        {
            // Flip mode wins over the difficulty's own replacement, but the second boss comes from
            // the difficulty either way. After three drawn floors this one gets level 4.
            int boss = isFlip ? Tables.defaultConfig.FlipModelFinalBossId : rules.ReplaceEndBoss;
            chapter.dungeons.Add(BossFloor(chapter.dungeons.Count + 1, boss, rules.ReplaceEndBoss2, curse));
        }
    }

    /// <summary>
    /// The reward column is read by level, counted from 1: "10|20|30" gives 20 on level 2, and a
    /// level past its end gives 0.
    /// </summary>
    private static Dungeon BossFloor(int level, int boss, int secondBoss, int curse) => new()
    {
        level = level,
        secene = BossScene,
        isBoss = 1,
        boss = boss,
        boss2 = secondBoss,
        gridWidth = DungeonExtern.GridWidth,
        gridHeight = DungeonExtern.GridHeight,
        curseCardId = curse,
        rewardPsionicNum = Tables.defaultConfig.PerDungeonPsionicNum.ToIntList('|').ElementAtOrDefault(level - 1),
    };
}
