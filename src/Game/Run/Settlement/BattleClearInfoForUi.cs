namespace Dusmere.Game;

using System.Collections.Generic;
using Dusmere.QellData;

/// <summary>What a victory has brought.</summary>
/// <param name="AddGold">The gold.</param>
/// <param name="AddMeteor">The meteors that the monster has, whether or not they dropped.</param>
/// <param name="AddExpTotalNum">The experience; none at the top level.</param>
/// <param name="ExpAni">The states that the bar passes: as it was, full and empty for each level gained, and as it is.</param>
public sealed record BattleClearInfoForUi(int AddGold, int AddMeteor, int AddExpTotalNum, IReadOnlyList<ExpInfo> ExpAni)
{
    /// <summary>For the hero as he is after the rewards; he had this level and experience before.</summary>
    public static BattleClearInfoForUi Of(BattleResult result, int originLv, int originExp)
    {
        var (tables, hero) = (ConfigureManager.Instance, PlayerData.Instance.Hero);
        bool wasAtTop = originLv >= tables.GetMaxPlayerLevel();
        int first = Needed(originLv) ?? tables.GetLevelUp(originLv)?.exp ?? 0;
        List<ExpInfo> bar = first == 0 ? [] : [new(wasAtTop ? first : originExp, first)];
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
