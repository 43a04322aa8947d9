/*
 * Fills a recipe's monster quotas with ids from the monster table and picks bosses for it, by
 * seeded draws. In the broken state the key monster is drawn first, because the ordinary draw must
 * leave out monsters that share its prefab; it is fitted in among the elites afterwards. The draw
 * leaves its result in KeyMonsterId, which CreateDungeon copies into the floor's record once
 * GenerateMonsterIds has run.
 */
namespace Dusmere.Data;

using System.Collections.Generic;
using System.Linq;
using Dusmere.Game;
using Dusmere.ProtoConfig;

public sealed partial class DungGenerateConfig
{
    private static ConfigureManager Tables => ConfigureManager.Instance;

    /// <summary>Draws the floor's ordinary monsters; <paramref name="diff"/> is the difficulty counted from 1.</summary>
    public List<int> GenerateMonsterIds(int diff, bool isBrokenState)
    {
        if (isBrokenState)
        {
            DrawKeyMonster(diff);
        }

        var key = KeyMonsterId != 0 ? Tables.GetMonster(KeyMonsterId) : null;
        var ids = new List<int>();
        foreach (var quota in MonsterLimitInfo)
        {
            var candidates = Tables.GetAllMonster().Values
                .Where(row => row.type == 0 && row.level == quota.MonLevel && Lives(row, diff, SeceneId)
                    && (key is null || row.prefab != key.prefab))
                .Select(row => row.ID)
                .ToList();
            // A drawn id leaves the candidates, so a quota larger than its candidate list stays
            // short instead of repeating a monster.
            for (int i = 0; i < quota.MonNum && candidates.Count > 0; i++)
            {
                ids.Add(candidates.RandMgrPop(popout: true, isUseSeed: true));
            }
        }

        if (key is not null)
        {
            AddKeyMonster(ids, key);
        }

        // The key monster swaps with an elite or fills a gap, so it never pushes the count above
        // the quotas. A short list is logged and still returned.
        if (ids.Count != MonsterNum)
        {
            Debug.LogError("某个等级的怪物数量不足，请检查章节配置表配置的各等级怪物数量与怪物表，章节Id为" + diff);
        }

        return ids;
    }

    /// <summary>Draws a boss; 0 when there is none. <paramref name="chapterID"/> is the difficulty counted from 1.</summary>
    public int GenerateBossID(int chapterID, int sceneId, int excludeId) => Tables.GetAllMonster().Values
        .Where(row => MonsterConfigExtern.IsBoss(row) && row.ID != excludeId && row.level == bossLevel && Lives(row, chapterID, sceneId))
        .Select(row => row.ID)
        .ToList()
        .RandMgrPop(popout: true, isUseSeed: true);

    private static bool Lives(MonsterConfig row, int diff, int scene) =>
        row.Chapter.ToIntList(';').Contains(diff) && row.map.ToIntList(';').Contains(scene);

    private void DrawKeyMonster(int diff)
    {
        string? pools = diff == 1
            ? Tables.defaultConfig.BrokenHeartModeKeyMonsterPool
            : Tables.GetGameDifficulty(diff - 1)?.BrokenHeartModeKeyMonsterPool;
        // Floors are split by '|' and the ids of one floor by ';': from "11;12|13", Level 2 draws
        // from "13" alone. A floor past the end leaves KeyMonsterId as it was.
        if (pools.ToParaList('|').ElementAtOrDefault(Level - 1) is { } pool)
        {
            KeyMonsterId = pool.ToIntList(';').RandMgrPop(popout: true, isUseSeed: true);
        }
    }

    /// <summary>
    /// The key monster stands in for the first elite, or joins him where its own likeness, kept off the floor, left a gap.
    /// Without elites it stays away.
    /// </summary>
    private void AddKeyMonster(List<int> ids, MonsterConfig key)
    {
        int elite = ids.FindIndex(static id => MonsterConfigExtern.IsMonLvS(Tables.GetMonster(id)));
        if (elite < 0)
        {
            return;
        }

        int level = Tables.GetMonster(ids[elite])!.level;
        // With a quota of 2 at the elite's level, two drawn means one is replaced; only one drawn
        // means the key monster becomes the second.
        if (MonsterLimitInfo.Find(quota => quota.MonLevel == level)!.MonNum == ids.Count(id => Tables.GetMonster(id)!.level == level))
        {
            ids[elite] = key.ID;
        }
        else
        {
            ids.Add(key.ID);
        }
    }
}
