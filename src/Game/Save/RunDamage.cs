namespace Dusmere.Game;

using System.Collections.Generic;
using System.Linq;
using Dusmere.Data;
using Dusmere.QellData;

/// <summary>What cannot be in a stored run. A record with a flipped bit still decodes, but its tale may have no way on.</summary>
internal static class RunDamage
{
    /// <summary>Several times a map's length; every step of the fog looks that far.</summary>
    private const int FarthestSight = 100;
    private const int LongestSide = 50;

    /// <summary>None for a sound run.</summary>
    public static string? Find(JobData run)
    {
        // It names its job twice, early and late, and so gives away that its end is missing.
        if (run._hero is not { } hero || hero.job != run.jobType)
        {
            return "the run has no hero of its job";
        }

        if (hero.view is < 1 or > FarthestSight)
        {
            return "the hero sees nothing, or without end";
        }

        // An older version's run may not have been given its chapters yet.
        return run._chapters.Count > 0 && JobDataChapter.GetCurrentChapter(run) is null ? "the run is in no chapter"
            : run._chapters.Select(FindIn).FirstOrDefault(static damage => damage is not null);
    }

    /// <summary>Ends a damaged tale, so that its hero keeps all that lasts; false when he is damaged himself.</summary>
    public static bool EndTale(JobData run)
    {
        if (run._hero?.job != run.jobType)
        {
            return false;
        }

        run._chapters.ForEach(ChapterDataExtern.Clear);
        run._currentChapter = 1;
        if (JobDataChapter.GetCurrentChapter(run) is null)
        {
            JobDataChapter.InitChapters(run);
        }

        JobDataExtern.CreateHeroData(run, 0);
        return true;
    }

    private static string? FindIn(Chapter chapter) => chapter switch
    {
        { dungeons.Count: > 0 } when chapter.level < 1 || chapter.level > chapter.dungeons.Count => "the run is on no floor",
        _ when chapter.dungeons.Index().Any(static floor => floor.Item.level != floor.Index + 1
            || floor.Item is { gridWidth: < 1 or > LongestSide } or { gridHeight: < 1 or > LongestSide }) => "there is no such floor",
        { mapData: { allGrids.Count: > 0 } map } when !IsWhole(map) => "the map has holes",
        _ => Monsters(chapter).Any(static id => id != 0 && !ConfigureManager.Instance.GetAllMonster().ContainsKey(id))
            ? "there is no such monster"
            : null,
    };

    /// <summary>All that must be fought to get on, or may be.</summary>
    private static IEnumerable<int> Monsters(Chapter chapter) => chapter.dungeons
        .SelectMany(static floor => (int[])[floor.boss, floor.boss2])
        .Concat((chapter.mapData?.allGrids.SelectMany(static column => column.datas) ?? []).Append(chapter.mapData?.bossGrid)
            .Select(static cell => cell?.enermy?.monsterID ?? 0));

    private static bool IsWhole(Mapdata map) => map.allGrids.Count == map.width
        && map.allGrids.Index().All(column => column.Item.datas.Count == map.height
            && column.Item.datas.Index().All(cell => cell.Item.x == column.Index && cell.Item.y == cell.Index))
        && map.playerGridx >= 0 && map.playerGridx < map.width && map.playerGridy >= 0 && map.playerGridy < map.height;
}
