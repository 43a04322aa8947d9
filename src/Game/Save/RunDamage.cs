namespace Dusmere.Game;

using System.Collections.Generic;
using System.Linq;
using Dusmere.QellData;

/// <summary>What cannot be in a stored run. A record with a flipped bit still decodes, but its tale may have no way on.</summary>
internal static class RunDamage
{
    /// <summary>Several times a map's length; every step of the fog looks that far.</summary>
    private const int FarthestSight = 100;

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
        if (run._chapters.Count > 0 && !run._chapters.Exists(chapter => chapter.id == run._currentChapter))
        {
            return "the run is in no chapter";
        }

        return run._chapters.Exists(static chapter => chapter.dungeons.Count > 0 && chapter.dungeons.ElementAtOrDefault(chapter.level - 1)?.level != chapter.level) ? "the run is on no floor"
            : run._chapters.Exists(static chapter => chapter.mapData is { allGrids.Count: > 0 } map && !IsWhole(map)) ? "the floor has holes"
            : run._chapters.SelectMany(Monsters).Any(static id => id != 0 && !ConfigureManager.Instance.GetAllMonster().ContainsKey(id)) ? "there is no such monster"
            : null;
    }

    /// <summary>All that must be fought to get on, or may be.</summary>
    private static IEnumerable<int> Monsters(Chapter chapter) => chapter.dungeons.SelectMany(static floor => (int[])[floor.boss, floor.boss2])
        .Concat((chapter.mapData?.allGrids.SelectMany(static column => column.datas) ?? []).Append(chapter.mapData?.bossGrid).Select(static cell => cell?.enermy?.monsterID ?? 0));

    private static bool IsWhole(Mapdata map)
    {
        for (int x = 0; x < map.allGrids.Count; x++)
        {
            var column = map.allGrids[x].datas;
            for (int y = 0; y < column.Count; y++)
            {
                if (column[y].x != x || column[y].y != y)
                {
                    return false;
                }
            }
        }

        return map.allGrids.Count == map.width && map.allGrids.TrueForAll(column => column.datas.Count == map.height)
            && map.playerGridx >= 0 && map.playerGridx < map.width && map.playerGridy >= 0 && map.playerGridy < map.height;
    }
}
