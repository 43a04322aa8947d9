namespace Dusmere.Game;

using System.Collections.Generic;
using System.Linq;
using Dusmere.ProtoConfig;

public sealed partial class RuneManager
{
    /// <summary>As a count: the whole pool.</summary>
    public const int WholePool = -1;

    private const int EveryJob = 0;
    private const int NoPool = -1;

    // The kinds of a shop's goods that are runes.
    private static readonly int[] RuneGoods = [59, 69];

    /// <summary>The runes that can be had only once and were already on offer on this floor. The map keeps them.</summary>
    public List<int> ThisLevelShowedRunes => PlayerData.Instance.CurrentMap?.allShowedRune ?? [];

    /// <summary>So many runes drawn from a pool; none when the pool is empty.</summary>
    /// <param name="job">For whom.</param>
    /// <param name="dropLoot">The pool, a <see cref="DropLoot"/>.</param>
    /// <param name="count">How many, or <see cref="WholePool"/>.</param>
    /// <param name="needCheck">Leave out what this floor has offered.</param>
    /// <param name="needRemoveFromPool">Those drawn count as offered on this floor.</param>
    /// <param name="ridList">Further runes to leave out.</param>
    public List<int>? GetConditionRunes(int job, int dropLoot, int count, bool needCheck, bool needRemoveFromPool, List<int>? ridList)
    {
        CheckThisFloorRuneData();
        var owned = PlayerData.Instance.JobData is { } run ? JobDataRune.GetAllRunes(run) : [];
        List<int> pool =
        [
            .. (ConfigureManager.Instance.GetRuneConfig()?.Values ?? Enumerable.Empty<Rune>())
                .Where(rune => IsInPool(rune, job, dropLoot) && rune.CanDrop() && ridList?.Contains(rune.ID) != true
                    && !(needCheck && ThisLevelShowedRunes.Contains(rune.ID))
                    && !(rune.IsRepetition == 0 && owned.Contains(rune.ID))
                    && WhyUseless(rune) is null)
                .Select(static rune => rune.ID),
        ];
        if (pool.Count == 0)
        {
            Debug.LogErrorFormat("宝箱无法随机到符合条件的符文  职业{0}  dropLoot{1} ", job, dropLoot);
            Debug.LogErrorFormat("已装备的{0}", Listed(owned));
            Debug.LogErrorFormat("本层已出现的{0}", Listed(ThisLevelShowedRunes));
            return null;
        }

        if (count == WholePool)
        {
            return pool;
        }

        List<int> drawn =
        [
            .. Enumerable.Range(0, int.Clamp(count, 0, pool.Count)).Select(_ => pool.RandMgrPop(popout: true, isUseSeed: true)),
        ];
        if (needRemoveFromPool)
        {
            drawn.ForEach(NoteAsShown);
        }

        return drawn;
    }

    /// <summary>Notes what the floor's shops have on sale, which maps of earlier versions have not.</summary>
    public void CheckThisFloorRuneData()
    {
        if (PlayerData.Instance.CurrentMap is not { } map)
        {
            return;
        }

        foreach (var good in MapDataExtern.GetAllArtifactShop(map).SelectMany(static shop => shop.artifactShopData?.data ?? []))
        {
            if (RuneGoods.Contains(good.func))
            {
                NoteAsShown(good.ShopID);
            }
        }

        foreach (var shop in MapDataExtern.GetAllRuneShop(map))
        {
            NoteAsShown(shop.runeShopData?.resultRuneId ?? 0);
        }
    }

    /// <summary>Runes from the boss pool of a floor, by their weights.</summary>
    public List<int> GetStartShowRune(int level, Job_Type job, int needNum)
    {
        var pool = level switch { 1 => DropLoot.LevelOne, 2 => DropLoot.LevelTwo, _ => DropLoot.LevelThree };
        var candidates = GetConditionRunes((int)job, (int)pool, WholePool, needCheck: true, needRemoveFromPool: true, null) ?? [];
        if (candidates.Count < needNum)
        {
            Debug.LogError("本层BOSS掉落符文奖励数量不足,请检查符文表,层数为：" + level);
        }

        var drawn = new List<int>();
        while (drawn.Count < needNum && candidates.RandomPop(candidates.ConvertAll(Weight), popout: true) is not 0 and var rune)
        {
            drawn.Add(rune);
        }

        return drawn;

        static int Weight(int rune) => ConfigureManager.Instance.GetRune(rune)!.weight;
    }

    private static bool IsInPool(Rune rune, int job, int dropLoot) =>
        rune.loot.ToIntList(';') is var pools && pools.Contains(dropLoot) && !pools.Contains(NoPool)
        && rune.profession.ToIntList('|').Exists(allowed => allowed == EveryJob || allowed == job);

    private static string Listed(List<int> runes) => string.Concat(runes.Select(static id => "  " + id));

    private void NoteAsShown(int id)
    {
        if (!ThisLevelShowedRunes.Contains(id)
            && ConfigureManager.Instance.GetRuneConfig()?.GetValueOrDefault(id) is { } rune
            && !rune.CanRepeat())
        {
            ThisLevelShowedRunes.Add(id);
        }
    }
}
