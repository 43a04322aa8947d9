/*
 * Raises the monster difficulty by one per entry, counting up from 0 across levels.
 */
namespace Dusmere.Difficulty;

using System.Collections.Generic;

[GameDifficultyEffectAttr("StrengthenMonster", "")]
internal sealed class AddMonstersPower : GameDiffEffect
{
    public override void ProcessDifficulty(GameDiffCulty diff, List<string> paras) => diff.MonsterDiffulty++;
}
