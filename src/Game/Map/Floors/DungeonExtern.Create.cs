/*
 * Builds the stored record of a floor from its recipe, and can later draw its ordinary monsters
 * anew. CreateDungeon draws the monsters and the boss, adds the houses, then the second boss, the
 * pools of hidden and chest monsters, the curse and last the unsure buildings. Later steps read
 * what earlier ones wrote into the record, and the seeded draws share one sequence, so moving a
 * step can change the floors that a seed gives.
 */
namespace Dusmere.Data;

using System.Collections.Generic;
using System.Linq;
using Dusmere.Difficulty;
using Dusmere.Game;
using Dusmere.ProtoConfig;
using Dusmere.QellData;

// From a recipe to the record of a floor. The order of the seeded draws is part of every stored seed.
public static partial class DungeonExtern
{
    public const int GridWidth = 8;
    public const int GridHeight = 13;

    public static Dungeon CreateDungeon(DungGenerateConfig createConfig, int difficulty, bool isBrokenState)
    {
        var rules = RulesOf(difficulty);
        // Must run before the record is filled, since it may set the KeyMonsterId that is copied
        // below. A boss floor skips these draws and gets no ordinary monsters. Difficulty counts
        // from 0 here and from 1 in the recipe's methods, hence the + 1.
        var monsters = createConfig.isBoss ? [] : createConfig.GenerateMonsterIds(difficulty + 1, isBrokenState);
        var floor = new Dungeon
        {
            level = createConfig.Level,
            gridWidth = GridWidth,
            gridHeight = GridHeight,
            secene = createConfig.SeceneId,
            keyMonsterId = createConfig.KeyMonsterId,
            invisbleMonsterNum = createConfig.InvisibleMonsterNum,
            randItemNum = createConfig.RandomNum,
            isBoss = createConfig.isBoss ? 1 : 0,
            boss = createConfig.GenerateBossID(difficulty + 1, createConfig.SeceneId, 0),
            minIndexPara = createConfig.MinFogIndex,
            maxIndexPara = createConfig.MaxFogIdnex,
            wallDen = createConfig.wallDen,
            needKillNum = createConfig.needKillNum,
            exclisiveBuildingNum = DifficultyExtern.IsRandomMapOpen(rules) ? createConfig.ExclisiveBuildingNum : 0,
            rewardPsionicNum = createConfig.rewardPsionicNum,
        };
        floor.monsters.AddRange(monsters);
        foreach (var house in Houses.All)
        {
            // Count adds the given number to the house's count in the record and returns the
            // total, which is why GetHouseNum can read it by adding 0. Houses that no floor counts
            // have no such delegate.
            house.Count?.Invoke(floor, createConfig.GetNum(house.Kind));
        }

        // The floor is still returned without a boss; FloorBoss draws a replacement on opening
        // when the tables do not know the stored id.
        if (floor.boss == 0)
        {
            Debug.LogError($"No boss of level {createConfig.bossLevel} lives in scene {floor.secene} at difficulty {difficulty}.");
        }

        if (DifficultyExtern.IsTwoBossOpen(rules))
        {
            // The first boss is excluded, so the two differ. A result of 0 reads as a floor with a
            // single boss.
            floor.boss2 = createConfig.GenerateBossID(rules.Diff + 1, floor.secene, floor.boss);
        }

        var special = SpecialMonsterManager.Instance;
        floor.InvisibleMonstersPool.AddRange(special.ExcuteCurDungeonInvisibleMons(createConfig.chapterId, floor.level, floor.secene));
        // Takes the chest count from the record, so the houses must have been added by now.
        floor.ChestMonstersPool.AddRange(
            special.ExcuteCurDungeonChestMons(createConfig.chapterId, floor.level, floor.chestNum, floor.secene));
        floor.curseCardId = DrawCurseCard(difficulty);
        ExcuteRandomBuild(floor, createConfig.chapterId, rules.Diff);
        return floor;
    }

    /// <summary>The curse that passing a floor brings; 0 at difficulties without curses.</summary>
    public static int DrawCurseCard(int difficulty) => !DifficultyExtern.IsPassCurseCardOpen(RulesOf(difficulty))
        ? 0
        : Tables.defaultConfig.CurseCardPool.ToIntList('|').FindAll(id => Tables.GetNewCard(id) is not null).RandomPop();

    /// <summary>Adds the buildings that a floor may or may not have.</summary>
    public static void ExcuteRandomBuild(Dungeon dung, int chapterId, int difficulty)
    {
        // The difficulty's row replaces the chapter's; the chapter is looked up only at difficulty
        // 0 or when the row is missing.
        var row = difficulty != 0 ? Tables.GetGameDifficulty(difficulty) : null;
        var chapter = row is null ? Tables.GetChapterConfig(chapterId) : null;
        // One number per floor: "2|3" gives 3 on floor 2, and 0 on floor 3, which then gets no
        // unsure building.
        int count = (row?.UnsureBuilding ?? chapter?.UnsureBuilding).ToIntList('|').ElementAtOrDefault(dung.level - 1);
        var pool = (row?.UnsureBuildingPool ?? chapter?.UnsureBuildingPool)
            .ToParaList('|').ElementAtOrDefault(dung.level - 1).ToIntList(';');
        // Wishing wells already due, the hero's own included, use up part of the count: 3 with one
        // well leaves 2 draws. The wells are counted once, before the first draw, so a well drawn
        // here does not shorten the loop.
        for (int left = count - GetWishingWellNum(dung); left > 0 && pool.Count > 0; left--)
        {
            AddBuilding(dung, (BuildingType)pool.RandMgrPop(popout: true, isUseSeed: true), chapterId);
        }
    }

    /// <summary>Draws the floor's ordinary monsters anew; the key monster is not among them.</summary>
    public static List<int> ResetDungMonster(Dungeon data, int curChapterId, int difficulty)
    {
        var recipes = Tables.GetChapterConfig(curChapterId) is { } chapter
            ? ChapterDataExtern.CreateGenerateConfig(chapter, difficulty)
            : null;
        var ids = recipes?.ElementAtOrDefault(data.level - 1)?.GenerateMonsterIds(RulesOf(difficulty).Diff + 1, isBrokenState: false) ?? [];
        // This draw does not pick a key monster to keep apart, so its id can turn up among the
        // ordinary ones. Removing it may leave fewer monsters than the quotas ask for.
        ids.RemoveAll(id => id == data.keyMonsterId);
        // The record's list is refilled in place, also with nothing when no recipe is found. The
        // caller gets a separate list.
        data.monsters.Clear();
        data.monsters.AddRange(ids);
        return ids;
    }

    private static GameDiffCulty RulesOf(int difficulty) => DiffCultyManager.Instance.GetGameDifficulty(difficulty) ?? new GameDiffCulty();

    private static void AddBuilding(Dungeon floor, BuildingType kind, int chapterId)
    {
        if (kind == BuildingType.Wall)
        {
            // A maze: walls everywhere but on the ways to the buildings.
            floor.wallDen += 1;
        }
        else if (Houses.All.FirstOrDefault(house => house.Building == kind)?.Count is { } count)
        {
            count(floor, 1);
        }
        else
        {
            // An unknown kind is only logged, yet it has used up one of the floor's draws.
            Debug.LogErrorFormat("第{0}的关卡配置表的不确定建筑随机池填了一个不存在的建筑类型{1}", chapterId, (int)kind);
        }
    }
}
