namespace Dusmere.Game;

using System.Collections.Generic;
using Dusmere.QellData;

// The opening that comes with the older skill bar: it knows neither runes nor the buffs of events.
internal static partial class OpeningBuffs
{
    static partial void GiveAsOfOld(BattleDataCenter battle)
    {
        CreateSkill_Passive(battle);
        GiveOwn(battle.BattleDataPlayer);
        if (PlayerData.Instance.JobData?.increment is not { randomBuffNum: > 0 } talents)
        {
            return;
        }

        // No two of the drawn ones are the same buff, or have as many layers.
        List<RandomBuffInfo> pool = [.. talents.randomBuffPool];
        for (int i = 0; i < talents.randomBuffNum && Draw(pool) is { } drawn; i++)
        {
            battle.BattleDataPlayer.AddBuff(drawn.buffId, drawn.layer, isFromRune: true);
            pool.RemoveAll(entry => entry.buffId == drawn.buffId || entry.layer == drawn.layer);
        }
    }
}
