/*
 * Raises the boss difficulty by one per entry; from 1, two entries make 3.
 */
namespace Dusmere.Difficulty;

using System.Collections.Generic;

[GameDifficultyEffectAttr("StrengthenBoss", "")]
internal sealed class AddBossDifficulty : GameDiffEffect
{
    public override void ProcessDifficulty(GameDiffCulty diff, List<string> paras) => diff.BossDiffCulty++;
}
