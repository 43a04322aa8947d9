namespace Dusmere.Game;

using System.Collections.Generic;
using System.Linq;
using Dusmere.QellData;

/// <summary>The runes a hero wears: those of the job's skill tree, and plain ones.</summary>
public static partial class HeroExtern
{
    /// <summary>The skill-tree runes, in the order in which they were gained.</summary>
    public static List<int> GetAllEquip(HeroData hero) => [.. KnownRunes(hero).Where(id => RuneExtern.IsInSkillTree(id, hero.job))];

    /// <summary>How many plain runes this run has brought.</summary>
    public static int GetGetRuneNum(HeroData hero)
    {
        if (ConfigureManager.Instance.GetPlayerConfig(hero.job) is not { } row)
        {
            return 0;
        }

        var startRunes = row.startRune.ToIntList('|');
        return KnownRunes(hero).Count(id => !startRunes.Contains(id) && !RuneExtern.IsInSkillTree(id, hero.job));
    }

    public static List<int> GetAllEquipOrderLv(HeroData hero, int lv) =>
        GetAllEquip(hero).FindAll(id => ConfigureManager.Instance.GetRune(id)!.level == lv);

    /// <summary>The plain runes: those of the start, then those found.</summary>
    public static List<int> GetRuneWithoutEquip(HeroData hero) =>
        GetAllRuneAndEquip(hero).FindAll(id => !RuneExtern.IsInSkillTree(id, hero.job));

    public static List<int> GetAllRuneAndEquip(HeroData hero) =>
        [.. Run.Job.startRune.Where(id => IsKnownRune(id) && !RuneExtern.IsInSkillTree(id, hero.job)), .. KnownRunes(hero)];

    private static bool IsKnownRune(int id) => ConfigureManager.Instance.GetRuneConfig()?.ContainsKey(id) == true;

    private static IEnumerable<int> KnownRunes(HeroData hero) => hero.EquipRunes.Where(IsKnownRune);
}
