/*
 * Builds one DungGenerateConfig per floor from a chapter row and a difficulty. Draw lays out the
 * floors from the scene column, then ReadMonsters, DrawBuildings and ReadGround fill them in that
 * order, mostly through Spread, which matches a column's entries to floors by position. The floors
 * list is the shared state, and its length is what the other columns are measured against. Draw
 * appends to it without clearing, so an instance serves one call. A column of the wrong length
 * makes Draw return null only in ReadMonsters; later ones are logged and leave their values unset.
 */
namespace Dusmere.Data;

using System;
using System.Collections.Generic;
using System.Linq;
using Dusmere.Difficulty;
using Dusmere.Game;
using Dusmere.ProtoConfig;
using Dusmere.QellData;

/// <summary>
/// Reads a chapter's row, column by column, into the recipes of its floors; above the first difficulty most columns come
/// from the difficulty's row instead. The order of the seeded draws is part of every stored seed.
/// </summary>
internal sealed class FloorRecipes(ChapterConfig chapter, int difficulty)
{
    private const int AnyScene = 0;
    /// <summary>
    /// Marks a boss floor and is also the second argument of the scene draw, so changing it alters
    /// both.
    /// </summary>
    private const int BossScene = 5;

    /// <summary>The houses that are drawn before the stories on the cells; all others follow in the order of their list.</summary>
    private static readonly GridType[] DrawnFirst =
    [
        GridType.Chest, GridType.CardShop, GridType.ArtifactShop, GridType.Anvil,
        GridType.AttributeShop, GridType.Monastery, GridType.HealthPool, GridType.Bandage,
    ];

    /// <summary>
    /// A difficulty without rules gets a new, unfilled object, so the reads below need no null
    /// check.
    /// </summary>
    private readonly GameDiffCulty rules = DiffCultyManager.Instance.GetGameDifficulty(difficulty) ?? new GameDiffCulty();
    private readonly List<DungGenerateConfig> floors = [];

    /// <summary>
    /// Null at Diff 0 or when no row is found; the callers then fall back to the chapter's own
    /// columns.
    /// </summary>
    private GameDifficulty? Harder => rules.Diff == 0 ? null : ConfigureManager.Instance.GetGameDifficulty(rules.Diff);

    /// <summary>None when a column about the monsters has another number of entries than there are floors.</summary>
    public List<DungGenerateConfig>? Draw()
    {
        foreach (int scene in (Harder?.sceneLevel ?? chapter.sceneLevel).ToIntList(';'))
        {
            // Level is worked out before Add, so floors count from 1. With "0;2;5" floor 1 gets a
            // seeded scene, floor 2 gets scene 2, and floor 3 is the boss floor.
            floors.Add(new DungGenerateConfig
            {
                chapterId = chapter.id,
                Level = floors.Count + 1,
                isBoss = scene == BossScene,
                SeceneId = scene == AnyScene ? RandManager.Instance.Range(1, BossScene, isUseSeed: true) : scene,
                ExclisiveBuildingNum = 1,
            });
        }

        if (!ReadMonsters())
        {
            return null;
        }

        DrawBuildings();
        ReadGround();
        return floors;
    }

    /// <summary>
    /// The columns are joined by &amp;&amp;, so the first one of the wrong length stops the rest
    /// and makes Draw give up.
    /// </summary>
    private bool ReadMonsters()
    {
        // Any difficulty other than 1, 2 or 3 reads MonsterControl1.
        string? quotas = difficulty switch
        {
            1 => chapter.MonsterControl2,
            2 => chapter.MonsterControl3,
            3 => chapter.MonsterControl4,
            _ => chapter.MonsterControl1,
        };
        // The rules may replace the number of kills, yet ConditionOfBoss must still hold one entry
        // per floor.
        bool hasOwnKills = rules.OpenChangeDungeonNeedKillMonster == 1;
        return Spread("MonsterControl", quotas.ToParaList('|'), AddQuotas, skipsBoss: true)
            && Spread("ConditionOfBoss", chapter.ConditionOfBoss.ToIntList('|'),
                (floor, kills) => floor.needKillNum = hasOwnKills ? rules.NeedKillNum : kills)
            && Spread("monRng", chapter.monRng.ToParaList('|'), static (floor, range) => floor.LvlRng = range.ToRange(), skipsBoss: true)
            && Spread("MonLv", chapter.MonLv.ToParaList('|'),
                static (floor, range) => floor.TotalLvlRng = range.ToRange(), skipsBoss: true);
    }

    /// <summary>
    /// A cell "1:5;2:3" adds two limits and brings MonsterNum from 0 to 8. A quota that is not two
    /// numbers is logged and skipped, while the others still count.
    /// </summary>
    private void AddQuotas(DungGenerateConfig floor, string quotas)
    {
        foreach (string quota in quotas.ToParaList(';'))
        {
            if (quota.ToIntList(':') is [var level, var count])
            {
                floor.MonsterLimitInfo.Add(new MonLimit(level, count));
                floor.MonsterNum += count;
            }
            else
            {
                Debug.LogErrorFormat("ChapterConfig [{0}] MonsterControl 填写有误", chapter.id);
            }
        }
    }

    /// <summary>
    /// The seeded draws follow one another here, so swapping these steps or putting a new draw
    /// between them changes what an existing seed yields.
    /// </summary>
    private void DrawBuildings()
    {
        Spread("invisibleMontersNum", ChapterDataExtern.RandomRangeNoCountLimit(chapter.InvisibleMonster),
            static (floor, n) => floor.InvisibleMonsterNum = n, skipsBoss: true);
        DrawHouses(DrawnFirst);
        Draw(
            "RandomEventNum",
            (chapter.RandomEventNum, chapter.RandomEventtotal),
            Harder is { } harder ? (harder.RandomEventNum, harder.RandomEventtotal) : null,
            static (floor, n) => floor.RandomNum = n);
        // Except drops the kinds drawn above, so no house is drawn twice.
        DrawHouses(Houses.All.Select(static house => house.Kind).Except(DrawnFirst));
    }

    private void DrawHouses(IEnumerable<GridType> kinds)
    {
        // A kind without columns is passed over without a draw; one without columns for the
        // difficulty uses the chapter's, even on a harder run.
        foreach (var house in kinds.Select(Houses.Of))
        {
            if (house?.Columns is { } columns)
            {
                var ofDifficulty = Harder is { } harder ? columns.OfDifficulty?.Invoke(harder) : null;
                Draw(columns.Name, columns.OfChapter(chapter), ofDifficulty, (floor, n) => Plan(floor, house.Kind, n), columns.SkipsBoss);
            }
        }
    }

    private void Plan(DungGenerateConfig floor, GridType house, int count)
    {
        floor.Houses[house] = count;
        if (house == GridType.AttributeShop)
        {
            Debug.LogFormat("chapterID[{0}] attribute num [{1}]", chapter.id, count);
        }
    }

    private void ReadGround()
    {
        var fog = chapter.FogLot.ToParaList('|');
        Spread("bosslv", chapter.bosslv.ToIntList('|'), static (floor, level) => floor.bossLevel = level);
        Spread("FogLot", fog, (floor, entry) =>
        {
            if (entry.ToParaList(';') is [var min, var max, ..])
            {
                (floor.MinFogIndex, floor.MaxFogIdnex) = (min.ToFloat(), max.ToFloat());
            }
            else
            {
                Debug.LogErrorFormat("ChapterConfig [{0}] FogLot needs two numbers for floor {1}", chapter.id, floor.Level);
            }
        });
        // Wall densities do not go through Spread: the shortest of floors, densities and fog
        // entries decides. With 4 floors, 4 densities and 3 fog entries, the first 3 floors are
        // filled and nothing is logged.
        foreach (var (floor, density) in floors.Zip(chapter.WallDen.ToParaList(';')).Take(fog.Count))
        {
            floor.wallDen = density.ToFloat();
        }

        var psionic = ConfigureManager.Instance.defaultConfig.PerDungeonPsionicNum.ToIntList('|');
        // Surplus entries are ignored, but one too few leaves rewardPsionicNum unset on every
        // floor.
        if (psionic.Count < floors.Count)
        {
            Debug.LogError("默认配置表的PerDungeonPsionicNum数据数量比层数少");
            return;
        }

        floors.ForEach(floor => floor.rewardPsionicNum = psionic[floor.Level - 1]);
    }

    private static List<int> Counts((string? Ranges, string? Total) columns) =>
        (columns.Ranges ?? "").RandMgrRange(columns.Total ?? "", isUseSeed: true);

    private void Draw(
        string column, (string?, string?) ofChapter, (string?, string?)? ofDifficulty,
        Action<DungGenerateConfig, int> set, bool skipsBoss = false)
    {
        // Counts runs before Spread compares the lengths, so even a column that is then rejected
        // has been drawn.
        if (ofDifficulty is { } harder)
        {
            Spread(column, Counts(harder), set, skipsBoss, $"{(column == "ChestNum" ? 'D' : 'd')}iffConfig [{difficulty}]");
        }
        else
        {
            Spread(column, Counts(ofChapter), set, skipsBoss);
        }
    }

    /// <summary>Gives each floor its entry; a column with another number of entries is logged and gives nothing.</summary>
    private bool Spread<T>(string column, List<T> entries, Action<DungGenerateConfig, T> set, bool skipsBoss = false, string? row = null)
    {
        if (entries.Count != floors.Count)
        {
            Debug.LogError($"{row ?? $"ChapterConfig [{chapter.id}]"} {column} 拆开的数量根levels 拆开的数量不一样");
            return false;
        }

        // A skipped boss floor still needs an entry to hold its place: for three floors with the
        // boss last, the third entry is counted but not used.
        foreach (var (floor, entry) in floors.Zip(entries).Where(pair => !(skipsBoss && pair.First.isBoss)))
        {
            set(floor, entry);
        }

        return true;
    }
}
