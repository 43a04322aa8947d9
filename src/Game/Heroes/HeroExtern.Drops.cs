namespace Dusmere.Game;

using System.Collections.Generic;
using System.Linq;
using Dusmere.QellData;

// What the hero brings to the draws of a monster's loot, and what his deck holds.
public static partial class HeroExtern
{
    /// <summary>A card that a rune has promised, ever more surely as its battles run out; -1 when none drops now.</summary>
    public static int DoFixedCardDrop(HeroData hero, List<int> ridList)
    {
        var won = hero.cardDrops.Find(drop =>
            drop.isGet != 1 && !ridList.Contains(drop.card) && GlobalRandom.Current.Range(0, drop.battleChance + 1) == 0);
        won?.isGet = 1;
        return won?.card ?? -1;
    }

    /// <summary>One of the job's card classes by weight; -1 for a job without any.</summary>
    public static int RandomDropCardClass(HeroData hero, IReadOnlyCollection<int> exceptClasses)
    {
        if (ConfigureManager.Instance.GetDropClassConfig(hero.job) is not { } row)
        {
            return -1;
        }

        var listed = row.MonsterLootFunc.ToIntList('|');
        var weights = row.MonsterCardWeight.ToIntList('|');
        List<int> classes = [.. listed.Distinct()];
        return classes.RandMgrPop(classes.ConvertAll(Weight), popout: false, isUseSeed: true);

        int Weight(int cardClass) => exceptClasses.Contains(cardClass)
            ? 0
            : weights.ElementAtOrDefault(listed.LastIndexOf(cardClass))
                + hero.classDropAdditions.Where(extra => extra.cardClass == cardClass).Sum(static extra => extra.addition);
    }

    public static void AddKillDropIncrement(HeroData hero, perKillMonsterDrop info) => hero.killDropIncrement.Add(info);

    /// <summary>A buff for some battles to come; the same buff with the same layers lasts longer instead.</summary>
    public static void AddBuffCount(HeroData hero, CombatBuffCount buffCount)
    {
        if (hero.buffCounts.Find(held => held.buff?.buff == buffCount.buff?.buff && held.buff?.layer == buffCount.buff?.layer) is { } same)
        {
            same.count += buffCount.count;
        }
        else
        {
            hero.buffCounts.Add(buffCount);
        }
    }

    public static bool IsHaveCardCanUpgrade(HeroData hero) =>
        hero.cards.Exists(static card => ConfigureManager.Instance.GetNewCard(card).IsCanUpGrade());

    public static List<int> GetAllArcaneCard(HeroData hero) =>
        hero.cards.FindAll(static card => ConfigureManager.Instance.GetNewCard(card)?.IsArcaneCard() == true);
}
