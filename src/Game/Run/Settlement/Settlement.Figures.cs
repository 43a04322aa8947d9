/*
 * Turns a paid victory into the numbers that its notice shows, chiefly the list of states that the
 * experience bar runs through.
 */
namespace Dusmere.Game;

using System.Collections.Generic;
using Dusmere.QellData;

public sealed partial class Settlement
{
    /// <summary>The figures of a victory whose rewards the hero has by now; his level and experience are those from before.</summary>
    public static BattleClearInfoForUi GetBattleClearUiInfo(BattleResult result, int originLv, int originExp)
    {
        var (tables, hero) = (ConfigureManager.Instance, PlayerData.Instance.Hero);
        bool wasAtTop = originLv >= tables.GetMaxPlayerLevel();
        // Needed reads the row above a level; the top level has none, so its own row gives the
        // length of a bar that is simply full.
        int first = Needed(originLv) ?? tables.GetLevelUp(originLv)?.exp ?? 0;
        List<ExpInfo> bar = first == 0 ? [] : [new(wasAtTop ? first : originExp, first)];
        // From 40 of 100 at level 3 to 10 of 150 at level 4 the bar gets 40/100, 100/100, 0/150
        // and 10/150.
        for (int level = originLv; level < hero.level; level++)
        {
            bar.Add(new(Needed(level)!.Value, Needed(level)!.Value));
            if (Needed(level + 1) is { } next)
            {
                bar.Add(new(0, next));
            }
        }

        if (Needed(hero.level) is { } needed)
        {
            bar.Add(new(hero.exp, needed));
        }

        return new(result.rewardGoldNum, tables.GetMonster(result.rewardMonId)?.MeteorProNum ?? 0, wasAtTop ? 0 : result.rewardExpNum, bar);

        int? Needed(int level) => tables.GetLevelUp(level + 1)?.exp;
    }
}
