/*
 * Draws cards, medicines and awards with the seeded random source. The methods first filter the
 * DropStaff table by pool, job, level, floor or use, and then draw by weight, through DrawOne for
 * a single entry or DrawSome and ExcuteRandom for several different ones. Since the draws share
 * the seeded source, adding, dropping or reordering one can change the results of those after it.
 */
namespace Dusmere.Game;

using System.Collections.Generic;
using System.Linq;
using Dusmere.ProtoConfig;

// The draws of rewards, all from the run's seed.
public sealed partial class PlayerData
{
    private const int MostRepeats = 100;
    private const int AnyLevel = -1;

    private static IEnumerable<DropStaff> Staff => Tables.GetDropStaffConfig()?.Values ?? Enumerable.Empty<DropStaff>();

    /// <summary>So many different places of the deck, as their cards.</summary>
    public List<int> GetRandomCardFromPlayer(int num)
    {
        // A copy, because popping takes the cards out of the list. Asking for 5 from a deck of 3
        // gives 3, and a card that is in the deck twice can come twice.
        List<int> deck = [.. Hero.cards];
        return [.. Enumerable.Range(0, int.Clamp(num, 0, deck.Count)).Select(_ => deck.RandMgrPop(popout: true, isUseSeed: true))];
    }

    /// <summary>Up to so many different entries, by their weights.</summary>
    public List<int> ExcuteRandom(List<int> pool, List<int> weigh, int needNum)
    {
        var drawn = new List<int>();
        // Without a positive weight nothing can be drawn.
        if (!weigh.Exists(static weight => weight > 0))
        {
            return drawn;
        }

        // Entries stay in the pool, so that it keeps matching its weights, and repeats are
        // skipped. The limit counts repeats in a row and ends draws that can't be completed: from
        // a pool of 7 and 7, a request for two gives one 7 and stops after 100 repeats.
        for (int repeats = 0; drawn.Count < int.Min(needNum, pool.Count) && repeats < MostRepeats;)
        {
            int entry = pool.RandMgrPop(weigh, popout: false, isUseSeed: true);
            repeats = drawn.Contains(entry) ? repeats + 1 : 0;
            if (repeats == 0)
            {
                drawn.Add(entry);
            }
        }

        return drawn;
    }

    public List<int> GetRandomInitialMedicine(int needNum) =>
        DrawSome([.. Staff.Where(row =>
            row.IsIn(StaffPool.RunStart) && row.type == (int)StaffType.Medicine && row.IsFor(Hero.job))], needNum);

    /// <summary>One attribute entry for a level, or -1.</summary>
    public int DropStaff(int level)
    {
        // The level must be listed exactly, so "3|6" suits 3 and 6 but not 4. A leading -1 suits
        // any level, an empty list none.
        List<DropStaff> rows =
        [
            .. Staff.Where(row => row.IsIn(StaffPool.LevelUp)
                && row.heroLevel.ToIntList('|') is [var first, ..] levels && (first == AnyLevel || levels.Contains(level))),
        ];
        if (rows.Count == 0)
        {
            Debug.LogErrorFormat("找不到这样的DropStaff,heroLevel中包含 [{0}] ", level);
        }

        return DrawOne(rows)?.ID ?? -1;
    }

    /// <summary>Entries that suit the hero now; <paramref name="dataLv"/> is the level they are for, or -1 for any.</summary>
    public List<int> GetDropAwardResult(int needNum, int dataLv, int dropWhere)
    {
        // Comes before the filter, as IsOfUse reads ThisLevelShowedRunes.
        RuneManager.Instance.CheckThisFloorRuneData();
        List<DropStaff> pool =
        [
            .. Staff.Where(row => row.dropWhere == dropWhere && row.IsFor(Hero.job) && IsForThisFloor(row)
                && (dataLv == AnyLevel || row.IsForLevel(dataLv)) && IsOfUse(row)),
        ];

        // Two levels draw freely, and so may offer skills; the others offer one entry of each kind that has some for them.
        if (dataLv is AnyLevel or 2 or 8 || dropWhere != (int)StaffPool.LevelUp)
        {
            return DrawSome(pool, needNum);
        }

        // The number of results follows the kinds listed in LvUpDropControl; needNum plays no part
        // here.
        return
        [
            .. Tables.defaultConfig.LvUpDropControl.ToIntList('|')
                .Select(type => DrawOne(pool.FindAll(row => row.type == type)))
                .OfType<DropStaff>()
                .Select(static row => row.ID),
        ];
    }

    private static DropStaff? DrawOne(List<DropStaff> rows) =>
        rows.RandMgrPop(rows.ConvertAll(static row => row.weight), popout: false, isUseSeed: true);

    private List<int> DrawSome(List<DropStaff> rows, int count) =>
        ExcuteRandom(rows.ConvertAll(static row => row.ID), rows.ConvertAll(static row => row.weight), count);

    /// <summary>
    /// Both ends count: "2|5" covers floors 2 to 5, and "3" covers 3 and above. Any other number of
    /// values sets no limit.
    /// </summary>
    private bool IsForThisFloor(DropStaff row) => row.floor.ToIntList('|') switch
    {
        [var from, var to] => Floor.level >= from && Floor.level <= to,
        [var from] => Floor.level >= from,
        _ => true,
    };

    /// <summary>
    /// Keeps out awards that would do nothing, such as a skill already held or a card removal with
    /// no cards. A rune that can't repeat must be neither owned nor already shown.
    /// </summary>
    private bool IsOfUse(DropStaff row) => (StaffType)row.type switch
    {
        StaffType.Skill => SkillManager.Instance.GetSkill(row.num) is null,
        StaffType.UpgradeCard => HeroExtern.IsHaveCardCanUpgrade(Hero),
        StaffType.DeleteCard or StaffType.CopyCard => Hero.cards.Count > 0,
        StaffType.Rune => Tables.GetRune(row.num) is { } rune && rune.CanDrop() && RuneManager.Instance.WhyUseless(rune) is null
            && (rune.CanRepeat() || !(rune.IsHave() || RuneManager.Instance.ThisLevelShowedRunes.Contains(rune.ID))),
        _ => true,
    };
}
