/*
 * Keeps a floor's progress in its record and leads the hero off it. Kill counts and the pools of
 * waiting monsters change here, while FloorBoss reads the kills and sets the flag that says the
 * boss is awake. NextLevel is reached from Exploration.Leave, after the visit has been closed, and
 * ends either on the next map or at home.
 */
namespace Dusmere.Data;

using System;
using System.Linq;
using Dusmere.Game;
using Dusmere.QellData;

/// <summary>One floor of a run: its kills, its waiting monsters and the way out.</summary>
public static partial class DungeonExtern
{
    private static ConfigureManager Tables => ConfigureManager.Instance;

    /// <summary>
    /// Kept between 0 and needKillNum; addNum may be negative. With 10 needed, 9 plus 3 gives 10,
    /// and 1 minus 2 gives 0.
    /// </summary>
    public static void AddDungeonMonsterKillNum(Dungeon data, int addNum) =>
        data.DungkillMonsterNum = Math.Min(Math.Max(0, data.DungkillMonsterNum + addNum), data.needKillNum);

    /// <summary>
    /// Drops the first entry, and does nothing on an empty pool. The cell keeps the monster it was
    /// given, so meeting it again takes no second entry.
    /// </summary>
    public static void RemoveInvisibleMonFromPool(Dungeon dung) =>
        dung.InvisibleMonstersPool.RemoveRange(0, Math.Min(1, dung.InvisibleMonstersPool.Count));

    public static void RemoveChestMonFromPool(Dungeon dung) =>
        dung.ChestMonstersPool.RemoveRange(0, Math.Min(1, dung.ChestMonstersPool.Count));

    public static bool HasBossAwakeLogic(Dungeon dung) => dung.isBossHasAppear == 1;

    /// <summary>How many healing houses may appear on the floor after hard fights.</summary>
    public static int GetDungeonTotalRefreshAdRecoverBuildNum(Dungeon dung)
    {
        int chapter = DataCenter.Instance.NowGameMode switch
        {
            GameMode.ChallengeMode => Tables.defaultConfig.ChallengeModeChapterId,
            GameMode.FlipMode => Tables.defaultConfig.FlipModeChapterId,
            _ => 1,
        };
        // One number per floor, split by ';': "1;2" gives 2 on floor 2 and 0 on floor 3.
        return (Tables.GetChapterConfig(chapter)?.dungenAdBuildRecoverHpNum).ToIntList(';').ElementAtOrDefault(dung.level - 1);
    }

    /// <summary>Leaves the floor: for the next one, or for home when the chapter is won.</summary>
    public static void NextLevel(Dungeon dung)
    {
        var run = PlayerData.Instance;
        run.Hero.AutoTriggerMonster = 0;
        HeroExtern.ResetHeroMoveBleed(run.Hero);
        // The job's chapter check comes first and can send the hero home with floors left.
        // Otherwise, of 5 floors, level 4 goes on and level 5 ends the chapter.
        if (!JobDataChapter.CheckNextLevelChapter() && run.currentChapter is { } chapter && dung.level < chapter.dungeons.Count)
        {
            // The chapter must move up before the map is entered, because opening a map reads the
            // run's current floor.
            ChapterDataExtern.UplevelDung(chapter);
            run.PointAt(run.Job);
            RunStage.Current.EnterMap(MapEntry.NextFloor);
            return;
        }

        JobDataExtern.PassAchapter(run.Job, isPassBrokenState: false);
        RunRoads.GoHome();
    }

    /// <summary>The floor in one line, for the log.</summary>
    public static string ToStr(Dungeon dung)
    {
        // Ids missing from the tables count as level 0, so a stale record can still be logged.
        var levels = dung.monsters.ConvertAll(id => Tables.GetMonster(id)?.level ?? 0);
        string monsters = string.Concat(dung.monsters.Zip(levels, (id, level) => $"(id[{id}] lv[{level}]) "));
        return $" level[{dung.level}] monsters[{monsters}] chestNum[{GetChestNum(dung)}] cardShopNum[{dung.cardShopNum}]"
            + $" blackSmithNum[{dung.blackSmithNum}] attributeNum[{dung.attributeNum}] MonasteryNum[{dung.MonasteryNum}]"
            + $" healthPoolNum[{dung.healthPoolNum}] bandageNum[{dung.bandageNum}] secene[{dung.secene}] grids[{dung.gridHeight}]"
            + $" boss[{dung.boss}] levelTotal{levels.Sum()} randomNum{dung.randItemNum} InvisibleMonsterNum{dung.invisbleMonsterNum}";
    }
}
